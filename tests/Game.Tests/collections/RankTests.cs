/*
 * Checks how the player rises through the ranks: which conditions count, how deeds are tallied,
 * and what a restart keeps. Tests overwrite steps of the rank list with made-up ones from Step,
 * then trigger a check directly, by counting a deed or by opening a chapter. The list starts at 0
 * and ranks at 1, so the step at index n holds the conditions and the bonus of rank n + 1.
 */
namespace EmberWilds.Tests;

public sealed class RankTests : AccountGame
{
    private PlayerStepListObj Rank => Player.OwnRank;

    /// <summary>
    /// A step has two conditions, and the second is left at 0 unless a test needs it.
    /// </summary>
    private static GDETitleRootData Step(int kind, int value, int kind2 = 0, int value2 = 0, int health = 0) =>
        new()
        {
            type = kind,
            relu_value = value,
            type2 = kind2,
            rule_value2 = value2,
            effect_type = StatKind.Health,
            effect_value = health,
            name = "师傅",
        };

    private static CollectObj Item(int kind, int rarity, int count = 1) =>
        new(ItemKey.Biscuit, count, withoutAffixes: true)
        {
            Record = new GDEItemRootData { type = kind, rarity = rarity },
        };

    [Fact]
    public void A_rank_is_reached_when_both_of_its_conditions_hold()
    {
        Assert.Equal((1, 0, "player_step_1"), (Rank.Number, Rank.RewardsTaken, Rank.curPlayerStepRoot.Key));
        Player.curLevel = 10;
        // Brings the stats up to date with level 10, so that the promotion's 100 health is the
        // only difference measured afterwards.
        Player.ComputeStats();
        long health = Player.maxHp;
        Rank.allPlayerStepList[1] = Step(RankRule.Level, value: 10, health: 100);
        Rank.allPlayerStepList[2] = Step(RankRule.None, value: 0, RankRule.Visit, value2: 1, health: 20);
        Rank.allPlayerStepList[3] = Step(RankRule.Level, value: 11, RankRule.Camp);
        // Rank 2 asks for level 10 and is reached. Rank 3 also asks for a visit, which is still
        // missing, so the rise ends there.
        Rank.CheckForPromotion();
        Assert.Equal((2, health + 100), (Rank.Number, Player.maxHp));
        // Raises the rank without asking for the missing visit.
        Rank.stepUpNow();
        Assert.Equal(3, Rank.Number);
        (Player.curLevel, Player.KnowsCamp) = (11, true);
        Rank.allPlayerStepList[4] = Step(kind: 1, value: 0);
        // Rank 4 asks for level 11 and the camp, not for a visit, yet it is reached here: counting
        // any deed also looks for a promotion.
        Rank.CountDeed(RankRule.Visit);
        Assert.Equal((4, 1), (Rank.Number, Rank.VisitsDone));
        Restart();
        Assert.Equal((4, 1, "player_step_4"), (Rank.Number, Rank.VisitsDone, Rank.curPlayerStepRoot.Key));
    }

    [Fact]
    public void A_chapter_counts_as_soon_as_it_is_reached()
    {
        Rank.allPlayerStepList[1] = Step(RankRule.Chapter, value: 2);
        // No check is called for here; opening the chapter has to bring the promotion by itself.
        Player.OpenNextChapter(upTo: 2);
        Assert.Equal(2, Rank.Number);
    }

    [Fact]
    public void Progress_for_a_rank_is_counted_only_as_far_as_the_rank_asks()
    {
        int[] deeds =
        [
            RankRule.Archery,
            RankRule.SpecialQuest,
            RankRule.Headquarters,
            RankRule.GuildHall,
            RankRule.Visit,
            RankRule.LimitChallenge,
            RankRule.GuildBoss,
            RankRule.Graveyard,
            RankRule.WorldBoss,
            RankRule.Forest,
            RankRule.MineFloor,
        ];
        foreach (int deed in deeds)
        {
            // 11 is one more than the highest limit below, 10 for the forest, so each tally that
            // is kept runs into its limit.
            for (int i = 0; i < 11; i++)
                Rank.CountDeed(deed);
        }
        Restart();
        Assert.Equal(
            // For the mine the ranks ask for a floor, so its visits aren't counted
            [1, 4, 4, 1, 6, 1, 1, 1, 2, 0, 10],
            [
                Rank.ArcheryDone,
                Rank.SpecialQuestsDone,
                Rank.HeadquartersDone,
                Rank.GuildHallVisits,
                Rank.VisitsDone,
                Rank.LimitChallengesDone,
                Rank.GuildBossesFought,
                Rank.GraveyardDone,
                Rank.WorldBossDone,
                Rank.MineDone,
                Rank.ForestDone,
            ]
        );
        // The tally of visits stops at 6, so a rule that asks for 7 can't be met, however many
        // visits are made.
        Assert.Equal(
            (true, false),
            (
                Rank.check_one_rule(RankRule.Visit, ruleValue: 6),
                Rank.check_one_rule(RankRule.Visit, ruleValue: 7)
            )
        );
    }

    [Fact]
    public void Rare_items_in_the_bag_count_for_a_rank()
    {
        Player.Bag.Items =
        [
            Item(ItemKind.Pet, Rarity.Pink),
            Item(ItemKind.Pet, Rarity.Pink),
            Item(ItemKind.Gem, Rarity.Red, count: 8),
            Item(ItemKind.Stone, Rarity.Orange),
            Item(ItemKind.Stone, Rarity.Pink),
        ];
        Rank.CountDeed(RankRule.BagHasChanged);
        // The second count finds an empty bag, yet the rules must still hold: what was once seen
        // is remembered.
        Player.Bag.Items = [];
        Rank.CountDeed(RankRule.BagHasChanged);
        // The bag had only one stone of red or better, its gems were red and not pink, and it had
        // two pink pets instead of four.
        int[] unseen = [RankRule.TwoRedStones, RankRule.ThreePinkGems, RankRule.FourPinkPets];
        for (int rule = RankRule.TwoOrangePets; rule <= RankRule.FourPinkPets; rule++)
            Assert.Equal((rule, !unseen.Contains(rule)), (rule, Rank.check_one_rule(rule, ruleValue: 1)));
    }

    [Fact]
    public void The_player_can_rise_no_further_than_the_last_rank()
    {
        const int last = 27;
        Rank.Number = last - 1;
        // Index 26 is the step of rank 27, here without a condition. The first check reaches it,
        // and the other two must not go past the end.
        Rank.allPlayerStepList[last - 1] = Step(RankRule.None, value: 0);
        for (int i = 0; i < 3; i++)
            Rank.CheckForPromotion();
        Assert.Equal(last, Rank.Number);
    }
}
