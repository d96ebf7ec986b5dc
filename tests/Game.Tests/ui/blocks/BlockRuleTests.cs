namespace EmberWilds.Tests;

public sealed class BlockRuleTests
{
    [Theory]
    // The recipe needs wood, iron, wood again and a toolbox, in these amounts. The player has 7 pieces of wood and 5 of iron
    [InlineData("3*0*0", 0, 2)]
    [InlineData("3*5*0", 0, 1)]
    [InlineData("3*6*0", 0, 0)]
    [InlineData("3*6*0", 0.2f, 1)]
    [InlineData("4*0*4", 0, 0)]
    [InlineData("0*0*0", 0, Materials.Unlimited)]
    [InlineData("1*0*0*9", 0, 7)] // the toolbox is neither counted nor used up
    public void Materials_decide_how_often_a_recipe_can_be_made(string amounts, float saving, int makes)
    {
        var held = new Dictionary<string, int> { ["wood"] = 7, ["iron"] = 5 };
        var materials = Materials.Of(["wood", "iron", "wood", ItemKey.Toolbox], amounts, saving);
        Assert.Equal(makes, materials.TimesAffordable(key => held.GetValueOrDefault(key)));
    }

    [Theory]
    [InlineData(1, 99, false, 1, 0.99f)]
    [InlineData(1, 100, false, 2, 0)]
    [InlineData(2, 350, false, 4, 0.5f)]
    [InlineData(1, 350, true, 2, 0.75f)]
    // 101 is the highest level of kits and body tools
    [InlineData(99, 9999999, false, 101, 1)]
    public void Enough_experience_raises_a_tool_by_several_levels(
        int level,
        int exp,
        bool isRed,
        int reached,
        float progress
    )
    {
        var reach = Feed.Climb(level, exp, isRed, Row);
        Assert.Equal((reached, progress), (reach.Row.level, reach.Progress));

        static GDEBodyToolRootData Row(int level) =>
            new()
            {
                level = level,
                exp = 100 * (level - 1),
                next_exp = 100 * level,
                exp_7 = 200 * (level - 1),
                next_exp_7 = 200 * level,
            };
    }

    [Theory]
    [InlineData(14, 15, 15, 60, FeedVerdict.Raises)]
    [InlineData(44, 46, 45, 60, FeedVerdict.NeedsBreak)]
    [InlineData(14, 16, 15, 15, FeedVerdict.Overflows)]
    [InlineData(44, 61, 45, 60, FeedVerdict.Overflows)]
    [InlineData(60, 61, 60, 60, FeedVerdict.AtTop)]
    public void A_tool_stops_at_its_cap_until_the_next_breakthrough(
        int level,
        int reached,
        int stepCap,
        int highest,
        FeedVerdict verdict
    ) => Assert.Equal(verdict, Feed.Judge(level, reached, stepCap, highest));

    [Theory]
    [InlineData(new int[0], null, MergeVerdict.TooFew)]
    [InlineData(new[] { 3, 3, 3, 3 }, null, MergeVerdict.TooFew)]
    [InlineData(new[] { 3, 3, 3, 3, 3 }, null, MergeVerdict.Ready)]
    [InlineData(new[] { 3, 3, 4, 3, 3 }, null, MergeVerdict.Mixed)]
    [InlineData(new[] { 7, 7, 7 }, null, MergeVerdict.Ready)]
    [InlineData(new[] { 2, 2, 2 }, 3, MergeVerdict.Ready)]
    public void A_merge_needs_enough_items_of_one_rarity(int[] rarities, int? need, MergeVerdict verdict) =>
        Assert.Equal(verdict, Merge.Judge(rarities, need));

    [Theory]
    [InlineData(4, false, true, ClaimState.Unearned)]
    [InlineData(5, false, true, ClaimState.Ready)]
    [InlineData(5, false, false, ClaimState.Locked)]
    [InlineData(5, true, true, ClaimState.Claimed)]
    [InlineData(0, true, false, ClaimState.Claimed)]
    public void A_reward_can_be_claimed_only_once_and_only_when_it_was_earned(
        int progress,
        bool isClaimed,
        bool isOpen,
        ClaimState state
    ) => Assert.Equal(state, Claim.StateOf(progress, goal: 5, isClaimed, isOpen));

    [Theory]
    [InlineData(null, 10, 100, OfferState.Open)]
    [InlineData(1, 10, 99, OfferState.TooDear)]
    [InlineData(1, 9, 0, OfferState.Locked)]
    [InlineData(0, 9, 0, OfferState.SoldOut)]
    public void An_offer_says_why_it_cannot_be_bought(int? stock, int level, int money, OfferState state)
    {
        var offer = new Offer(Item: null!, new(100, Currency.Gold)) { Stock = stock, SoldFromLevel = 10 };
        Assert.Equal(state, offer.StateFor(level, money));
    }

    /// <summary>
    /// Players draw cores, one or ten at a time. The third set of ten holds a core of the best kind, and so does every
    /// fourth set after it.
    /// </summary>
    /// <param name="ten">The boxes in which a set of ten cores comes, as KINDxCOUNT: 73 is blue, 74 purple, 78 rare, and 79 holds the best kind.</param>
    [Theory]
    [InlineData(1, BoxKind.BlueCore, "73x6 74x2 78x2")]
    [InlineData(3, BoxKind.BlueCore, "73x8 74x1 79x1")]
    [InlineData(15, BoxKind.PurpleCore, "73x8 74x1 79x1")]
    [InlineData(10, BoxKind.LotteryGoldCore, "73x6 74x2 78x2")]
    [InlineData(80, BoxKind.LotteryOrangeCore, "73x6 74x2 78x2")]
    public void Better_cores_come_at_fixed_numbers_of_draws(int number, int single, string ten)
    {
        var cores = new CoreLottery();
        var boxes = cores.TenBoxes(number).CountBy(box => box).Select(box => $"{box.Key}x{box.Value}");
        Assert.Equal((single, ten), (cores.SingleBox(number), string.Join(' ', boxes)));
    }
}
