using System.Globalization;
using System.Text.Json;

namespace EmberWilds;

/// <summary>The rewards for the season's ranking of headquarters floors, and their payment after its end.</summary>
public static class FloorRanking
{
    private const int RewardGroups = 4,
        BandsOfSeason = 11,
        NotRanked = 5000;

    public static List<GDESellRootData> Bands(int season) =>
        [.. GdeRootUtil.Series<GDESellRootData>($"pass_{GroupOf(season)}_rank_reward_", BandsOfSeason)];

    /// <summary>There are four groups of rewards, and the seasons use them in turn.</summary>
    public static int GroupOf(int season) => (season + RewardGroups - 1) % RewardGroups + 1;

    /// <summary>Pays for the last season in which the player took part.</summary>
    public static bool Settle(SysObj account, JsonElement reply)
    {
        int last = account.LatestHeadquartersSeason;
        if (last == account.SeasonNumber)
            return false;
        bool isDue = reply.Has("lastMyRankNo") && !account.SettledHeadquartersSeasons.Contains(last);
        SaveUtil.AllOrNothing(() =>
        {
            account.SettledHeadquartersSeasons.Add(last);
            account.LatestHeadquartersSeason = account.SeasonNumber;
            // the record of the idle reward also holds the seasons that are settled
            SaveUtil.SaveIdleRewardAndLikes();
            if (isDue)
                sendRankReward(last, PlaceOf(reply.Text("lastMyRankNo")));
        });
        return isDue;
    }

    private static int PlaceOf(string text) =>
        int.TryParse(text, CultureInfo.InvariantCulture, out int place) && place > 0 ? place : NotRanked;

    public static void sendRankReward(int rankId, int rankNo)
    {
        var mail = RankRewards.Mail(
            "怪物总部层级排名结算",
            $"恭喜你在第{rankId}赛季怪物总部层级排行榜中获得:\n第{rankNo}名\n请查收奖励。\n祝你游戏愉快！",
            RankRewards.RowFor(rankNo, Bands(rankId))!
        );
        (mail.RankingPeriod, mail.rank_type) = (rankId, EventRankType.Headquarters);
        SaveUtil.saveOneMail(mail);
    }
}
