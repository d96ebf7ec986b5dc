/*
 * Checks the rules of the jewel board without a window or a session. Saved turns a drawn layout
 * into the text that JewelBoard.Read takes, and Board builds a board from it with a seeded Chance,
 * so each run sees the same jewels. The tests then follow the stages of a move: find the line,
 * pick the power, strike, drop, spawn and save.
 */
using Engine;

namespace EmberWilds.Tests;

/// <summary>Boards are written as they look: five rows of kinds, the uppermost first. Places count from the lower left corner: "02" is x 0, y 2.</summary>
public class JewelBoardTests
{
    /// <summary>
    /// Turns the picture upside down, since y counts from below: place (0, 0) reads the first digit
    /// of the last row. A 3 there becomes "30|", which is kind 3 without a power.
    /// </summary>
    private static string Saved(string rows)
    {
        const int tens = 10; // the last digit is a jewel's power
        string[] lines = rows.Split(' ');
        return string.Concat(JewelBoard.Places.Select(p => $"{(lines[4 - p.Y][p.X] - '0') * tens}|"));
    }

    /// <summary>
    /// Zeros in the map become plain cells, so a test sets just the special ones; a map that is
    /// passed in is changed in place. Some tests use layouts that Read refuses, such as one without
    /// a move, and rely on the jewels being placed all the same.
    /// </summary>
    private static JewelBoard Board(string rows, int[,]? map = null, int seed = 1)
    {
        map ??= new int[5, 5];
        foreach (var (x, y) in JewelBoard.Places)
            map[x, y] = map[x, y] == 0 ? Cell.Plain : map[x, y];
        var board = new JewelBoard(map, new Chance(seed));
        board.Read(Saved(rows));
        return board;
    }

    /// <summary>Four in a line make a power that strikes across the line. Five in a line make a magic jewel, and two lines that cross make a blast.</summary>
    [Theory]
    [InlineData("01234 12340 00311 23401 34012", 2, 2, 3, 2, 1, Jewel.Power.None)]
    [InlineData("12340 00300 12034 23412 34123", 2, 2, 2, 3, 5, Jewel.Power.MAGIC)]
    [InlineData("12340 00301 12034 23412 34123", 2, 2, 2, 3, 4, Jewel.Power.COLLUMN_LIGHTING)]
    [InlineData("12034 23012 00341 12043 23412", 1, 2, 2, 2, 4, Jewel.Power.ROW_LIGHTING)]
    [InlineData("12034 23012 34100 12043 23412", 3, 2, 2, 2, 4, Jewel.Power.ROW_LIGHTING)]
    [InlineData("12034 23012 10300 02413 23412", 1, 2, 2, 2, 5, Jewel.Power.BOOM)]
    public void A_line_of_more_than_three_jewels_makes_a_jewel_with_a_power(
        string rows,
        int x,
        int y,
        int toX,
        int toY,
        int breaks,
        Jewel.Power power
    )
    {
        var board = Board(rows);
        Jewel moved = board[x, y]!,
            partner = board[toX, toY]!;
        // The line is looked up before the swap, as if the jewel already lay at its target. In the
        // first row no line forms, so the list holds one jewel, the moved one. The last row joins
        // three across and three down at a shared corner, 3 + 3 - 1 = 5. That equals the count for
        // a magic jewel, so the shape decides and not the count.
        var line = board.getList(moved, partner.JewelPosition);
        board.SwapJewelPosition(moved, partner);
        Assert.Equal((breaks, power), (line.Count, JewelBoard.PowerOf(line)));
        // After the swap the same search, now from the jewel's real place, must find the same
        // jewels. Sets are compared because the order is of no concern.
        Assert.Equal(line.ToHashSet(), board.getList(moved).ToHashSet());
    }

    [Theory]
    [InlineData(Jewel.Power.ROW_LIGHTING, "02 12 32 42")]
    [InlineData(Jewel.Power.COLLUMN_LIGHTING, "20 21 23 24")]
    [InlineData(Jewel.Power.BOOM, "11 12 13 21 23 31 32 33")]
    public void A_jewel_with_a_power_breaks_others_around_it(Jewel.Power power, string places)
    {
        var board = Board("01234 12340 23401 34012 40123");
        var jewel = board[2, 2]!;
        jewel.JewelPower = power;
        // The text also fixes the order, column by column and each from below. The striking jewel
        // at "22" isn't in its own list.
        Assert.Equal(
            places,
            string.Join(
                ' ',
                board.StruckBy(jewel).Select(struck => $"{struck.JewelPosition.X}{struck.JewelPosition.Y}")
            )
        );
    }

    [Fact]
    public void A_saved_board_comes_back_unless_it_could_not_be_played()
    {
        const string Good = "01230 12340 00311 23401 34012",
            Stuck = "01234 12340 23401 34012 40123";
        string saved = Saved(Good);
        var board = Board(Good);
        Assert.Equal(saved, board.Text);
        // Jewel 88 is magic
        Assert.True(board.Read("88|31|" + saved[(saved.IndexOf('|', 3) + 1)..]));
        Assert.StartsWith("88|31|", board.Text);
        // Refused are a text without fields, one with too few, a layout without a move, and one
        // that already has a line, the three 0s in its top row.
        foreach (string bad in (string[])["", "10|20|", Saved(Stuck), Saved("00034 12340 23401 34012 40123")])
            Assert.False(board.Read(bad), bad);
        foreach (string field in (string[])["990", "70", "80", "35", "x", "-10"]) // there is no such kind, power or number
            Assert.False(board.Read(field + saved[saved.IndexOf('|')..]), field);
    }

    [Fact]
    public void A_board_drawn_anew_has_a_move_and_no_line()
    {
        // The draw is random, so many seeds are tried; a failure prints the board that broke the
        // rule.
        for (int seed = 0; seed < 300; seed++)
        {
            var board = Board("00000 00000 00000 00000 00000", seed: seed);
            board.Respawn();
            Assert.True(board is { IsFull: true, HasLine: false } && board.FindMove() != null, board.Text);
        }
    }

    [Fact]
    public void Jewels_fall_into_gaps_and_new_ones_come_from_above()
    {
        var board = Board("01234 12340 23401 34012 40123");
        // From below, column 2 holds the kinds 1 0 4 3 2. Without the places 0, 1 and 3, the 4 and
        // the 2 remain and fall to y 0 and y 1 in the same order, which leaves three gaps at the
        // top.
        foreach (int y in (int[])[0, 1, 3])
            board.RemoveFromList(board[2, y]!);
        Assert.Equal([(2, 0), (2, 1)], board.Drop().Select(jewel => jewel.JewelPosition));
        Assert.Equal((4, 2), (board[2, 0]!.JewelType, board[2, 1]!.JewelType));
        Assert.Equal([(2, 2), (2, 3), (2, 4)], board.Spawn().Select(jewel => jewel.JewelPosition));
    }

    [Fact]
    public void Covered_jewels_make_no_lines_and_a_locked_one_holds_those_above_it()
    {
        var map = new int[5, 5];
        const int plain = 10 * Cell.Plain; // a cell is two digits: its type and its cover
        (map[1, 0], map[2, 2]) = (plain + Cell.Ice, plain + Cell.Lock);
        // The lowest row starts with three 1s, but the middle one is under ice, so they count as a
        // line only once its cover is gone.
        var board = Board("01234 12340 23401 34012 11123", map);
        Assert.False(board.HasLine);
        Assert.Equal([(1, 0)], board.CoveredBeside((0, 0)));
        board.CellAt(1, 0)!.CellEffect = Cell.NoCover;
        Assert.True(board.HasLine);

        board.RemoveFromList(board[2, 0]!);
        board.RemoveFromList(board[2, 3]!);
        // The lock at (2, 2) splits the column. Below it the jewel from y 1 falls to y 0, and
        // above it the one from y 4 falls to y 3. Nothing can get past the lock to (2, 1), yet the
        // board counts as full with that gap.
        Assert.Equal([(2, 0), (2, 3)], board.Drop().Select(jewel => jewel.JewelPosition));
        Assert.Equal([(2, 4)], board.Spawn().Select(jewel => jewel.JewelPosition));
        Assert.True(board.IsFull);
    }
}
