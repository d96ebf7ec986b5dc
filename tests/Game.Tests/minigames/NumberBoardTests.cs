/*
 * Checks the sliding, merging, saving and random tiles of the number board, without its window.
 * Boards are read from text with one number and a bar for each field, where 0 is an empty field.
 */
using Engine;

namespace EmberWilds.Tests;

public class NumberBoardTests
{
    [Theory]
    [InlineData("2 2 2 2", "0 0 4 4", 8)]
    [InlineData("2 2 2 0", "0 0 2 4", 4)]
    [InlineData("4 4 8 0", "0 0 8 8", 8)]
    [InlineData("0 2 0 2", "0 0 0 4", 4)]
    [InlineData("8 4 2 4", "8 4 2 4", 0)]
    public void A_line_of_tiles_closes_up_and_each_tile_merges_only_once(
        string before,
        string after,
        int points
    )
    {
        foreach (var way in Enum.GetValues<MoveDirection>())
        {
            // the same line in the third row or column, read in the direction of the move
            int[] line = [.. NumberBoard.LinesTowards(way)[2].Reverse()];
            int[] numbers = new int[NumberBoard.Fields];
            foreach (var (field, number) in line.Zip(before.Split(' ')))
                numbers[field] = int.Parse(number);
            var board = NumberBoard.Read(string.Concat(numbers.Select(number => $"{number}|")));

            var steps = board.Move(way);
            Assert.Equal(after, string.Join(' ', line.Select(field => board[field])));
            Assert.Equal(points, steps.Where(step => step.IsMerge).Sum(step => step.Number));
            // A move that changes nothing returns no steps.
            Assert.Equal(before != after, steps.Count > 0);
        }
    }

    [Theory]
    [InlineData("2|4|2|4|4|2|4|2|2|4|2|4|4|2|4|2|", false)]
    [InlineData("2|4|2|4|4|2|4|2|2|4|2|4|4|2|4|4|", true)]
    [InlineData("2|4|2|4|4|2|4|2|2|4|2|4|4|2|4|0|", true)]
    public void A_full_board_without_equal_neighbours_ends_the_game(string saved, bool canMove)
    {
        // The second text can move because its last two tiles are both 4, the third because its
        // last field is empty.
        var board = NumberBoard.Read(saved);
        Assert.Equal((saved, canMove), (board.GetMapData(), board.CanMove()));
    }

    /// <summary>
    /// One bad field empties the whole board. Besides wrong lengths and letters, numbers that no
    /// tile can have are refused: 6, 1 and -8.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("2|4|8|")]
    [InlineData("2|4|2|4|4|2|4|2|2|4|2|4|4|2|4|x|")]
    [InlineData("2|4|2|4|4|2|4|2|2|4|2|4|4|2|4|6|")]
    [InlineData("2|4|2|4|4|2|4|2|2|4|2|4|4|2|4|1|")]
    [InlineData("2|4|2|4|4|2|4|2|2|4|2|4|4|2|4|-8|")]
    public void A_damaged_save_gives_an_empty_board(string saved) =>
        Assert.Equal(NumberBoard.Fields, NumberBoard.Read(saved).EmptyTiles().Count);

    [Fact]
    public void One_new_tile_in_ten_is_a_four()
    {
        var chance = new Chance(seed: 1);
        int fours = Enumerable
            .Range(0, 4000)
            .Count(_ =>
            {
                var board = new NumberBoard();
                return board[board.Generate(chance)!.Value] == 4;
            });
        // About 400 of 4000 are expected, with a standard deviation of 19, so the range reaches
        // some three deviations to each side.
        Assert.InRange(fours, 340, 460);
    }
}
