/*
 * Checks when a talent can be learnt, how many points there are for the tree, and how points are
 * spent and given back. The tests of the rules need only a TestGame and a fresh TalentListObj,
 * whereas spending and resetting are played in a Session and compared after a restart.
 * TalentRules.Cell finds talents by column and row, both counted from 1, and returns the sides of
 * a pair together. The ratings of the guide are plain lookups without a game.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class TalentWindowTests
{
    /// <summary>
    /// A talent opens when the one above it has five levels. From the third row on, the whole row above must have ten
    /// levels instead. Only one talent of a pair can be learnt.
    /// </summary>
    /// <param name="learnt">"1_2_a=5" are five levels in column 1, row 2, side a of the pair.</param>
    [Theory]
    [InlineData("", "1_1_a", TalentLock.None)]
    [InlineData("1_1_a=4", "1_2_a", TalentLock.Above)]
    [InlineData("1_1_a=5", "1_2_a", TalentLock.None)]
    [InlineData("1_1_a=3 2_1_a=1", "3_2_a", TalentLock.FirstRow)]
    [InlineData("1_1_a=3 2_1_a=2", "3_2_a", TalentLock.None)]
    [InlineData("1_2_a=5 2_2_a=4", "1_3_a", TalentLock.RowTotal)]
    [InlineData("1_2_a=5 2_2_a=4 3_2_a=1", "1_3_b", TalentLock.None)]
    [InlineData("1_2_a=5 2_2_a=5 1_3_a=1", "1_3_b", TalentLock.Rival)]
    [InlineData("1_2_a=5 2_2_a=5 1_3_a=1", "1_3_a", TalentLock.None)]
    [InlineData("1_3_b=5 2_3_a=5", "1_4_a", TalentLock.None)]
    public void A_talent_opens_when_the_row_above_it_has_enough_levels(
        string learnt,
        string talent,
        TalentLock expected
    )
    {
        // Nothing reads the variable; it keeps the game set up until the test ends.
        using var game = new TestGame();
        var tree = new TalentListObj();
        // An empty text must give no entries at all. A plain Split would give one without a level,
        // and entry[1] would fail.
        foreach (
            string[] entry in learnt
                .Split(' ', StringSplitOptions.RemoveEmptyEntries)
                .Select(entry => entry.Split('='))
        )
            Find(entry[0]).curLevel = int.Parse(entry[1]);
        // Rows are added up across columns: 5 + 4 = 9 in row 2 keeps row 3 locked, and one more
        // level opens it. In column 3 the second row asks for five levels in the whole first row,
        // so 3 + 1 is too little and 3 + 2 enough. A level on the other side of the pair locks a
        // talent, but its own level does not.
        Assert.Equal(expected, TalentRules.LockOf(tree, Find(talent)));

        // Reads column and row as single digits from places 0 and 2, so "1_2_a" is column 1, row
        // 2. Single fails on a name that the cell does not have, so a typing error in a case
        // cannot pass unseen.
        TalentObj Find(string name) =>
            TalentRules
                .Cell(tree, name[0] - '0', name[2] - '0')
                .Single(each => each.data_key == "talent" + name);
    }

    /// <summary>The player gets a point with each level from the fifth on, and some more for achievements.</summary>
    [Fact]
    public void The_talent_tree_has_room_for_all_points_that_a_player_can_earn()
    {
        using var game = new TestGame();
        var tree = new TalentListObj();
        // Adds one side for each cell, because the levels of both sides can never be had together.
        // Hidden cells give no room.
        int room = 0;
        for (int row = 1; row <= TalentRules.Rows; row++)
        for (int column = 1; column <= TalentRules.Columns; column++)
            room += TalentRules.IsHidden(column, row)
                ? 0
                : TalentRules.Cell(tree, column, row)[0].Record.max_level;
        // The + 1 counts both ends: from level 5 to level 7 there would be 7 - 5 + 1 = 3 points.
        int points = Consts.TopLevel - TalentRules.PlayerLevelToOpen + 1;
        points += GdeRootUtil
            .getRootDataAll<GDEAchieveRootData>()
            .Count(a => a.reward_str_3.StartsWith(ItemKey.TalentPoint, StringComparison.Ordinal));
        // The lower bound makes the test fail if no points were found; without it, empty data
        // would pass.
        Assert.InRange(points, 1, room);
    }

    [Fact]
    public void A_spent_talent_point_raises_the_rating_and_stays_after_a_restart()
    {
        using var session = new Session(Account.Camp);
        // Taken before any tap, as all points go into one talent and the final level is the old
        // one plus this number. That talent must have room for them.
        var (points, power) = (session.Player.Talents.FreePoints, session.Player.PowerRating);
        int level = Health().curLevel;
        Ways.Find("talents")!.Walk(session);
        // The world stands still while the window is open, and Back has to set the clock going
        // again.
        Assert.Equal(0, session.World.Clock.Scale);

        session.Tap("UI_TalentItem[1]");
        // Runs once more than there are points. With two points, taps 0 and 1 are confirmed, while
        // tap 2 must bring the error text and no question to confirm.
        for (int i = 0; i <= points; i++)
        {
            session.Tap("talent_up_btn");
            if (i < points)
                session.Tap("twiceOkBtn");
        }
        Assert.True(session.IsShown("errTxt"));
        // A higher maximum must also fill the health, or the player would look wounded after
        // learning.
        Assert.Equal(session.Player.maxHp, session.Player.Health);
        session.Back();
        Assert.Equal(1, session.World.Clock.Scale);

        session.Restart();
        Assert.Equal((0, level + points), (session.Player.Talents.FreePoints, Health().curLevel));
        Assert.True(session.Player.PowerRating > power);

        TalentObj Health() => TalentRules.Cell(session.Player.Talents, column: 2, row: 1)[0];
    }

    [Fact]
    public void A_ticket_gives_back_every_talent_point_and_is_used_up()
    {
        using var session = new Session(Account.Late);
        var tree = session.Player.Talents;
        // Free and learnt points together are what the ticket has to return, however the account
        // has spread them.
        int points = tree.FreePoints + Learnt(tree);
        Ways.HoldExactly(1, ItemKey.TalentReset);
        session.Tap("UI_B");
        // The bag must be open by now, since the item is tapped through its cell.
        session.Tap(session.Player.Bag.getItem(ItemKey.TalentReset)!.Cell!);
        int held = Purse.Held(ItemKey.TalentReset);
        session.Tap("itemInfoUseBtn");
        session.Tap("twiceOkBtn");

        session.Restart();
        // The restart loads another player, so the tree from before would still show the old
        // levels.
        tree = session.Player.Talents;
        Assert.Equal((points, 0, held - 1), (tree.FreePoints, Learnt(tree), Purse.Held(ItemKey.TalentReset)));

        // Takes both sides of each pair in every column, so no learnt level is missed wherever it
        // is.
        static int Learnt(TalentListObj tree) =>
            Enumerable
                .Range(1, TalentRules.Columns)
                .SelectMany(column => TalentRules.Column(tree, column).Values)
                .Sum(cell => cell.Sum(talent => talent.curLevel));
    }

    /// <summary>
    /// The two scales run differently: rating 8 is already the top word by rarity, but only 史诗+ by
    /// steps, which reaches that word at 13. By rarity, 13 and 15 get the same text as 0.
    /// </summary>
    [Theory]
    [InlineData(0, "当前急需提升", "当前评价:急需提升")]
    [InlineData(2, "当前评价:良好", "当前评价:良好+")]
    [InlineData(8, "当前评价:终极大神", "当前评价:史诗+")]
    [InlineData(13, "当前急需提升", "当前评价:终极大神")]
    [InlineData(15, "当前急需提升", "")]
    public void The_guide_has_a_word_for_each_rating(int rating, string byRarity, string bySteps) =>
        Assert.Equal((byRarity, bySteps), (GuideTexts.getRTxt(rating), GuideTexts.getRTxtType2(rating)));
}
