namespace EmberWilds;

/// <summary>The player's day at the guild's ore vein.</summary>
public sealed partial class GuildMineData
{
    /// <summary>1 once the reward for the guild's place was claimed.</summary>
    public int getRewardCount;

    /// <inheritdoc cref="getRewardCount"/>
    public ref int PlaceRewardTaken => ref getRewardCount;

    /// <summary>Of today.</summary>
    public int commitMineralCount,
        commitBuffCount,
        commitDebuffCount;

    /// <summary>How often he has bought another guild a burden.</summary>
    public ref int BurdensGivenToday => ref commitDebuffCount;

    /// <summary>How often he has bought his own guild a bonus.</summary>
    public ref int HelpsGivenToday => ref commitBuffCount;

    /// <summary>How often he has gone into the vein.</summary>
    public ref int EntriesToday => ref commitMineralCount;

    /// <summary>How often the player can still go into the vein today.</summary>
    public int EntriesLeft => GuildConst.VeinEntriesADay - EntriesToday;

    /// <summary>How many bonuses, or burdens, he may still give today.</summary>
    public int BuffsLeft(BuffType type) =>
        type == BuffType.Add
            ? GuildConst.VeinBuffsADay - HelpsGivenToday
            : GuildConst.VeinHindrancesADay - BurdensGivenToday;

    /// <summary>Why he may give none; null while he may.</summary>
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

    /// <summary>What the save keeps of today.</summary>
    public void ReadToday() => InitTodayData();
}
