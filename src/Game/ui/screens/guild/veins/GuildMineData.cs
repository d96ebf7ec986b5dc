namespace EmberWilds;

/// <summary>What the player and his guild have done at the ore vein today.</summary>
public sealed partial class GuildMineData
{
    /// <summary>1 once the reward for the guild's place was claimed.</summary>
    public int getRewardCount;

    /// <inheritdoc cref="getRewardCount"/>
    public ref int PlaceRewardTaken => ref getRewardCount;

    /// <summary>How often the player has gone in, given a bonus and given a burden today.</summary>
    public int commitMineralCount,
        commitBuffCount,
        commitDebuffCount;

    public ref int BurdensGivenToday => ref commitDebuffCount;

    public ref int HelpsGivenToday => ref commitBuffCount;

    public ref int EntriesToday => ref commitMineralCount;

    public int EntriesLeft => GuildConst.VeinEntriesADay - EntriesToday;

    public int BuffsLeft(BuffType type) =>
        type == BuffType.Add
            ? GuildConst.VeinBuffsADay - HelpsGivenToday
            : GuildConst.VeinHindrancesADay - BurdensGivenToday;

    public string? BuffRefusal(BuffType type) =>
        !IsContestToday() ? "每周二、四、六开启"
        : BuffsLeft(type) > 0 ? null
        : type == BuffType.Add ? "今日增益次数已用完"
        : "今日减益次数已用完";

    public void InitTodayData()
    {
        var saved = new SavedRecord(
            "the day at the ore vein",
            SaveUtil.loadGuildMineDataToday(),
            separator: '_'
        );
        PlaceRewardTaken = saved.Amount(0);
        EntriesToday = saved.Amount(1);
        HelpsGivenToday = saved.Amount(2);
        BurdensGivenToday = saved.Amount(3);
    }

    public void ReadToday() => InitTodayData();
}
