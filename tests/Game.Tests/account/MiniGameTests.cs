namespace EmberWilds.Tests;

public class MiniGameTests : AccountGame
{
    /// <summary>Each digit tells whether one of four rewards was claimed. The last digit belongs to reward 0.</summary>
    [Theory]
    [InlineData(10, 1, 10)]
    [InlineData(5, 1, 15)]
    [InlineData(0, 3, 1000)]
    [InlineData(0, 4, 0)]
    public void Each_digit_of_the_record_is_one_claimed_reward(int claims, int reward, int expected) =>
        Assert.Equal(expected, ClaimDigits.Set(claims, reward));

    [Fact]
    public void The_jewel_game_keeps_its_five_prizes_all_day()
    {
        string picks = Account.JewelGame.PrizePicks;
        Assert.Equal(5, picks.Split('|').Distinct().Count());
        Restart();
        Assert.Equal(picks, Account.JewelGame.PrizePicks);

        // moves left _ score _ claimed rewards _ score that the ranking has heard _ bought moves _ the five prizes
        Save("game_jewel_data", "12_300_11_400_5_8|0|3|4|5");
        Restart();
        var game = Account.JewelGame;
        Assert.Equivalent(
            new
            {
                curStep = 12,
                curScore = 300,
                curStatus = 11,
                curHighestScore = 400,
                curBuyCount = 5,
            },
            game
        );
        Assert.Equal(
            (ItemKey.RainWater, 1),
            (game.getKeyByJewelType(jewelKind: 0), game.getValueByJewelType(jewelKind: 0))
        );
        Assert.Equal(
            (ItemKey.Bandage, 2),
            (game.getKeyByJewelType(jewelKind: 1), game.getValueByJewelType(jewelKind: 1))
        );
        Assert.Equal(-1, game.getValueByJewelType(jewelKind: 5));
        Assert.Equal(
            GdeRootUtil.getRootData<GDEItemRootData>(ItemKey.RainWater)!.imgId.ToString(),
            JewelDataObj.JEWELS[0]
        );
    }

    /// <summary>The third reward comes at 1800 points; 11 says that the first two are claimed.</summary>
    [Theory]
    [InlineData(1, 0, 0, true)]
    [InlineData(0, 1799, 11, false)]
    [InlineData(0, 1800, 11, true)]
    public void The_jewel_game_has_a_dot_while_moves_or_rewards_are_left(
        int steps,
        int score,
        int claimed,
        bool calls
    ) =>
        Assert.Equal(
            calls,
            new GameJewelObj(
                steps,
                score,
                claimed,
                reportedScore: 0,
                buyCount: 0,
                prizePicks: ""
            ).WaitsForPlayer
        );

    /// <summary>The first two difficult maps open on the day when the last simple map does.</summary>
    [Theory]
    [InlineData(1, 2, 0)]
    [InlineData(2, 4, 0)]
    [InlineData(22, 44, 0)]
    [InlineData(23, 45, 2)]
    [InlineData(45, 45, 45)]
    public void Two_adventure_maps_open_every_day(int day, int simple, int difficult)
    {
        Registry.PlayerDay = day;
        var maps = new GameAdventureObj().Levels;
        Assert.Equal(
            (simple, difficult),
            (
                maps.Count(m => m.simpleState == AdventureObj.Open),
                maps.Count(m => m.difficultState == AdventureObj.Open)
            )
        );
    }

    [Fact]
    public void Stars_of_the_adventure_are_counted_for_each_difficulty()
    {
        // furthest page # chapter # the maps
        // Each map: number _ stars _ state _ stars _ state _ four claims. The simple track comes before the difficult one
        // The second map's record is too short to be read
        Save("game_adventure_data", "3#1#1_3_1_2_1_2_1_1_0|2_1_1_0_0|3_2_1_0_0_1_0");
        var game = new GameAdventureObj();
        var stars = new
        {
            Simple = game.getStarByType(GameAdventureObj.SimpleStars),
            Difficult = game.getStarByType(GameAdventureObj.DifficultStars),
            Both = game.getStarByType(GameAdventureObj.AllStars),
        };
        Assert.Equal(
            new
            {
                Simple = 5,
                Difficult = 2,
                Both = 7,
            },
            stars
        );
        Assert.Equal(0, game.getStarByType(stars: 5));
        Account.AdventureGame = game;
        SaveUtil.saveGameAdventureData();
        Assert.StartsWith(
            "3#1#1_3_1_2_1_2_1_1_0|2_0_1_0_0_0_0_0_0|3_2_1_0_0_1_0_0_0|",
            Saved("game_adventure_data")
        );
    }

    [Fact]
    public void Only_a_better_score_counts()
    {
        // plays left _ best score _ month of the last fight
        Save("game_space_data", "1_500_3");
        var game = Account.SpaceGame = new GameSpaceObj();
        Assert.True(game.curMonthHasFight);
        game.UpdateScore(500);
        // During a game lastUpdateScore is renewed only when the score has risen by more than 20
        game.UpdateScore(510, isFinal: false);
        Assert.Equal((510, 500), (game.curHighestScore, game.lastUpdateScore));
        game.UpdateScore(521, isFinal: false);
        Assert.Equal((521, "1_521_3"), (game.lastUpdateScore, Saved("game_space_data")));
        Registry.LastServerTime = Registry.LastServerTime.AddMonths(1);
        Assert.False(game.curMonthHasFight);
    }

    /// <summary>
    /// The player has passed 25 floors of the archery and five floors of the mine, and has won the third island.
    /// </summary>
    [Theory]
    [InlineData(GiverKind.Archery, 2, 20, true, ItemKey.PetFood, 20, "通关第20层")]
    [InlineData(GiverKind.Archery, 3, 30, false, ItemKey.PetFood, 30, "通关第30层")]
    [InlineData(GiverKind.Mine, 1, 3, true, ItemKey.BlueAttackGem, 3, "矿洞达到3层")]
    [InlineData(GiverKind.Mine, 2, 6, false, ItemKey.BlueAttackGem, 3, "矿洞达到6层")]
    [InlineData(
        GiverKind.Survival,
        2,
        3,
        true,
        ItemKey.GoldHealthGem,
        1,
        "通关1次生存区[FFEE00]困难[-]关卡（外部奖励）"
    )]
    [InlineData(
        GiverKind.Survival,
        6,
        10,
        false,
        ItemKey.RedGearBox,
        1,
        "通关1次生存区[FF0DB7]首领[-]关卡（外部奖励）"
    )]
    public void A_milestone_is_reached_when_the_player_has_come_far_enough(
        int kind,
        int index,
        int goal,
        bool isDone,
        string reward,
        int count,
        string text
    )
    {
        (Account.BestArcheryFloor, Account.NextMineFloor, Account.FurthestIslandWon, Account.SurvivalSeason) =
            (25, 6, 3, 7);
        var quest = new NpcQuestObj(index, kind);
        Assert.Equivalent(
            new
            {
                questValue1 = goal,
                isOver = isDone,
                hasGet = 0,
                item1 = reward,
                item1Count = count,
                desc = text,
            },
            quest
        );
    }

    [Fact]
    public void A_milestone_of_the_adventure_is_reached_by_playing_its_map()
    {
        var map = new AdventureObj(
            mapKey: 7,
            simpleStar: 3,
            difficultStar: 2,
            simplePassClaim: AdventureObj.PassTaken,
            difficultPassClaim: AdventureObj.PassWaits
        );
        Assert.Equal(
            [(true, 1), (true, 0), (true, 0), (false, 0)],
            new (int Type, int Level)[]
            {
                (GiverKind.Adventure, 1),
                (GiverKind.AdventureStars, 1),
                (GiverKind.Adventure, 2),
                (GiverKind.AdventureStars, 2),
            }
                .Select(q => new NpcQuestObj(map, q.Type, q.Level))
                .Select(q => (q.IsReached, q.RewardTaken))
        );
        Assert.Equal(
            "困难第7关达到3星",
            new NpcQuestObj(map, questType: GiverKind.AdventureStars, gameLevel: 2).desc
        );
    }
}
