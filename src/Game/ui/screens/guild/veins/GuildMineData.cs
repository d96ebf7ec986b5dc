namespace EmberWilds;

/// <summary>The player's day at the guild's ore vein.</summary>
public partial class GuildMineData
{
    public int getRewardCount,
        commitMineralCount,
        commitBuffCount,
        commitDebuffCount;

    /// <summary>The guild's ore of the day, and its place by that; below 1 = none.</summary>
    public int mineral,
        rank;

    public void InitTodayData()
    {
        var saved = new SavedRecord("the day at the ore vein", SaveUtil.loadGuildMineDataToday(), '_');
        getRewardCount = saved.Amount(0);
        commitMineralCount = saved.Amount(1);
        commitBuffCount = saved.Amount(2);
        commitDebuffCount = saved.Amount(3);
    }

    /// <summary>On Tuesday, Thursday and Saturday.</summary>
    public bool CanChallengeToday() => ClacUtil.getDayOfWeek(MyGameGolbal.gb_server_time_front) is 2 or 4 or 6;

    /// <summary>Between the days of fighting, and on Monday also without a place.</summary>
    public bool CanGetReward()
    {
        int weekday = ClacUtil.getDayOfWeek(MyGameGolbal.gb_server_time);
        return getRewardCount == 0 && weekday % 2 == 1 && (rank > 0 || weekday == 1);
    }
}
