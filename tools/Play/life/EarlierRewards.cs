using EmberWilds;

namespace Play;

/// <summary>
/// The rewards that a player gets only once. Whoever has played for weeks took them long ago. If a test player
/// who begins late took them all at once, he would buy red weapons with the gold, and get far ahead of the plan.
/// </summary>
internal static class EarlierRewards
{
    public static void MarkAsTaken(PlayerObj player)
    {
        Array.Fill(Registry.Account.NewcomerDayGiftsTaken, 1);
        SaveUtil.saveNewDayRewardInfo();
        player.OwnRank.RewardsTaken = player.OwnRank.Number;
        SaveUtil.savePlayerStepAbout();
        MarkAchievements(player.Achievements);
        MarkPowerQuests(PowerQuestBoard.OfOwnZone);
        MarkPowerQuests(PowerQuestBoard.OfAllZones);
        foreach (var plan in FundPlan.All)
            MarkFund(plan);
    }

    /// <summary>Marks all levels, since the account's counters begin at 0, and would reach many levels again.</summary>
    private static void MarkAchievements(AchieveListObj achievements)
    {
        foreach (var kind in achievements.curAchieveDict.Values)
            kind.hasGetRewardList = [.. Enumerable.Range(1, kind.Record.max_level)];
        achievements.saveAchieveCurStatus();
    }

    private static void MarkPowerQuests(PowerQuestBoard board)
    {
        foreach (var quest in board.Quests)
            quest.RewardTaken = 1;
        board.Save();
    }

    /// <summary>Marks the rewards of the fund's coin track as taken, as far as the player has reached them.</summary>
    private static void MarkFund(FundPlan plan)
    {
        var fund = Registry.Account.growthFunds[plan.Number - 1];
        foreach (var (step, halves) in fund.CoinClaims)
        {
            if (!plan.IsReached(step, FundProgress.OfPlayer))
                continue;
            fund.CoinTrackBought = 1;
            Array.Fill(halves, 1);
        }
        SaveUtil.SaveFund(plan.Number);
    }
}
