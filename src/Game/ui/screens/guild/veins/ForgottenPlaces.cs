using System.Text.Json;

namespace EmberWilds;

/// <summary>Mails the player rewards that he has forgotten to claim.</summary>
public static class ForgottenPlaces
{
    public static void NoteTaken() => SaveUtil.SaveRewardedContest(LastContest(Registry.LastServerTime));

    /// <param name="standing">The server's reply about the vein, with the guild's places in the last contests.</param>
    public static void Mail(JsonElement standing)
    {
        if (SaveUtil.LoadRewardedContest() is not { } rewarded)
        {
            // An older save doesn't tell which rewards were claimed. All contests before the last one then count as
            // rewarded
            SaveUtil.SaveRewardedContest(LastContest(LastContest(Registry.LastServerTime).AddDays(-1)));
            return;
        }
        foreach (var place in standing.List<Place>("earlier"))
        {
            var day = ClacUtil.intToTime(place.time).Date;
            if (day <= rewarded)
                continue;
            SaveUtil.AllOrNothing(() =>
            {
                SaveUtil.SaveRewardedContest(day);
                ForgottenRewards.Mail(
                    "矿脉排名奖励补发",
                    $"{day.Month}月{day.Day}日的矿脉争夺中，你的联盟获得第{place.rank}名。奖励还没有领取，现补发给你，请查收。",
                    Milestone.RewardsOf(OreReward.Of(place.rank))
                );
            });
        }
    }

    private static DateTime LastContest(DateTime day) =>
        GuildMineData.IsContestDay(day) ? day.Date : LastContest(day.AddDays(-1));

    private sealed record Place(long time, int rank);
}
