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

    /// <summary>Between the days of fighting, and on Monday also without a place.</summary>
    public bool CanGetReward()
    {
        int weekday = ClacUtil.getDayOfWeek(MyGameGolbal.gb_server_time);
        return getRewardCount == 0 && weekday % 2 == 1 && (rank > 0 || weekday == 1);
    }
}
