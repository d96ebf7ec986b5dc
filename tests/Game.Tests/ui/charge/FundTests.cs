namespace EmberWilds.Tests;

/// <summary>A text such as "1 2" lists funds by their numbers in <see cref="FundKind"/>.</summary>
public class FundTests
{
    private static readonly FundProgress Far = new(
        Level: 200,
        Difficulty: 5,
        Chapter: 1,
        NextAbyssFloor: 300,
        NextMineFloor: 300,
        NextNightmareMineFloor: 300,
        NextNightmareAbyssFloor: 300
    );

    [Theory]
    [InlineData(1, 9, 7, 40, "", "1")] // the funds for chapters, the abyss and the mine each need one chapter or floor more
    [InlineData(1, 10, 8, 41, "", "1 2 3 6")]
    [InlineData(4, 6, 7, 40, "2", "1")]
    [InlineData(4, 7, 7, 40, "1 2", "7 4")]
    [InlineData(1, 1, 200, 1, "3", "1 5")]
    [InlineData(1, 1, 200, 1, "3 5", "1 8")]
    public void A_new_fund_is_offered_when_an_old_one_is_used_up(
        int difficulty,
        int chapter,
        int abyss,
        int mine,
        string usedUp,
        string offered
    ) =>
        Assert.Equal(
            offered,
            string.Join(' ', Funds(new(Level: 20, difficulty, chapter, abyss, mine), usedUp).Offered())
        );

    [Theory]
    [InlineData(FundKind.Levels, 0, 5, true)]
    [InlineData(FundKind.Levels, 0, 4, false)]
    [InlineData(FundKind.Abyss, 0, 4, true)] // this fund begins at floor 3, and a floor counts when the player reaches the next one
    [InlineData(FundKind.Abyss, 0, 3, false)]
    public void Each_fund_measures_its_steps_by_level_chapter_or_floor(
        int fund,
        int step,
        int value,
        bool isReached
    ) => Assert.Equal(isReached, FundPlan.Of(fund).IsReached(step, new(value, NextAbyssFloor: value)));

    [Theory]
    [InlineData(FundKind.Chapters, 3, Difficulty.Hard, 5, false, "需通关困难5")]
    [InlineData(FundKind.Chapters, 3, Difficulty.Hard, 6, true, "需通关困难5")]
    [InlineData(FundKind.Chapters, 0, Difficulty.Hard, 1, true, "需通关5章")]
    [InlineData(FundKind.LaterChapters, 0, Difficulty.Cruel, 8, true, "需通关残酷7")]
    public void The_steps_of_a_chapter_fund_continue_on_the_next_difficulty(
        int fund,
        int step,
        int difficulty,
        int chapter,
        bool done,
        string text
    )
    {
        var plan = FundPlan.Of(fund);
        Assert.Equal(
            (done, text),
            (plan.IsReached(step, new(Level: 1, difficulty, chapter)), plan.Demand(step))
        );
    }

    [Theory]
    [InlineData(10_000, "", "1")]
    [InlineData(9_999, "", "")]
    // At most two funds have a dot: the first that the player can buy, and fund 7, which costs 20 000 coins
    [InlineData(20_000, "1", "2 7")]
    public void A_fund_has_a_dot_while_the_player_has_enough_coins_for_it(int coins, string usedUp, string lit)
    {
        GrowthFund[] funds = [.. Enumerable.Range(1, 13).Select(number => new GrowthFund(number))];
        foreach (var (i, fund) in funds.Index())
            fund.Read(GrowthFund.Fresh(i + 1));
        if (usedUp == "1")
            funds[0].CoinTrackBought = 1;
        foreach (int[] pair in funds[0].CoinClaims.Values)
            Array.Fill(pair, usedUp == "1" ? 1 : 0);
        Assert.Equal(lit, string.Join(' ', Funds(Far, usedUp).Lit(funds, coins)));
    }

    private static FundOffers Funds(FundProgress progress, string usedUp) =>
        new(progress, number => usedUp.Split(' ').Contains($"{number}"));
}
