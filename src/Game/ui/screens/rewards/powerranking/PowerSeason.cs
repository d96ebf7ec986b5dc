using System.Text.Json;

namespace EmberWilds;

/// <summary>The seasons of the contest of power, and the mail that pays a season's rewards.</summary>
public static class PowerSeason
{
    /// <summary>The number of ranges of places that have a reward of their own.</summary>
    public const int Bands = 11;

    private const int FirstWithNumber = 2;
    private const int LastTable = 7,
        TablesInTurn = 5,
        PlaceOfUnranked = 5000,
        MailKind = EventRankType.Power;

    /// <summary>Returns the number of a season's table of rewards.</summary>
    public static int getPowerRankRewardId(int season) =>
        season <= LastTable ? season : (season - LastTable - 1) % TablesInTurn + LastTable - TablesInTurn + 1;

    public static string BandsOf(int season) => $"power_{getPowerRankRewardId(season)}_rank_reward_";

    public static string Title(int season) => season < FirstWithNumber ? "战力竞技" : $"战力竞技:第{season}季";

    /// <summary>
    /// Settles the season in which the player took part, once the server has sent a ranking of a later season. Returns
    /// whether the season was settled by this call.
    /// </summary>
    public static bool Settle(int season, JsonElement ranking)
    {
        var account = Registry.Account;
        int last = account.LatestPowerSeason;
        if (season != ClacUtil.CurrentPowerSeason() || season == last)
            return false;
        SaveUtil.AllOrNothing(() =>
        {
            if (ranking.Has("lastMyRankNo") && !account.SettledPowerSeasons.Contains(last))
            {
                sendRankReward(last, LastPlaceIn(ranking));
                Announce.Toast("上期排名奖励已发送至邮箱", seconds: 5);
            }
            account.SettledPowerSeasons.Add(last);
            account.LatestPowerSeason = season;
            // This also saves which seasons were settled
            SaveUtil.SaveIdleRewardAndLikes();
        });
        return true;
    }

    private static int LastPlaceIn(JsonElement ranking) =>
        int.TryParse(ranking.Text("lastMyRankNo"), out int place) && place > 0 ? place : PlaceOfUnranked;

    public static void sendRankReward(int season, int place)
    {
        var row = RankRewards.RowFor(place, BandsOf(season), Bands);
        if (RankRewards.HadEndedBeforeHeCame(ClacUtil.getPowerRankEndDay(season)))
        {
            SaveUtil.saveOneMail(RankRewards.MailToLatecomer(Title(season), row));
            return;
        }
        string name = season < FirstWithNumber ? "" : $"第{season}季";
        var mail = RankRewards.Mail(
            "[72EEFF]战力竞技排名结算！[-]",
            $"恭喜你在战力竞技{name}中获得:\n[72EEFF]第{place}名[-]\n请查收奖励。\n祝你游戏愉快！",
            row
        );
        (mail.RankingPeriod, mail.rank_type) = (season, MailKind);
        SaveUtil.saveOneMail(mail);
    }
}
