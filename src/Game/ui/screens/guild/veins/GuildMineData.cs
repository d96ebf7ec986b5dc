using System.Text.Json;

namespace EmberWilds;

/// <summary>The player's day at the guild's ore vein.</summary>
public sealed class GuildMineData
{
    private const int Monday = 1;

    /// <summary>The guild's place by its ore of the day; below 1 = none.</summary>
    public int rank;

    /// <summary>The guild's ore of the day.</summary>
    public int mineral;

    /// <summary>When the server told of all this.</summary>
    public DateTime curTime;

    /// <summary>What helps and burdens the guild today.</summary>
    public List<GuildMineBuff> addBuffs = [];

    /// <inheritdoc cref="addBuffs"/>
    public ref List<GuildMineBuff> HelpsAndBurdens => ref addBuffs;

    /// <summary>The log of the day.</summary>
    public List<GuildMineLog> logbuffs = [];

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

    /// <summary>Damage ends the reading: what was read before it stays.</summary>
    public void SetMineBuff(JsonElement reply)
    {
        HelpsAndBurdens = [];
        curTime = Registry.LastServerTime;
        GuildRows.ReadUntilBadField(() =>
        {
            ReadStanding(reply);
            foreach (var buff in reply.GetProperty("mine").GetProperty("buff").EnumerateArray())
                if (MathF.Round(buff.RequiredNumber("level"), 3) is not 0 and var value)
                    HelpsAndBurdens.Add(new(buff.RequiredInteger("name"), value));
            curTime = ClacUtil.intToTime(reply.Number("time"));
        });
    }

    /// <inheritdoc cref="SetMineBuff"/>
    public void ReadContest(JsonElement reply) => SetMineBuff(reply);

    /// <summary>The others dig at the same time. What helps and burdens the player stays as it was when he went in.</summary>
    public void SetStanding(JsonElement reply) => GuildRows.ReadUntilBadField(() => ReadStanding(reply));

    public void SetMineLog(JsonElement reply) => logbuffs = GuildRows.Of(reply, "logs", GuildMineLog.Read);

    private void ReadStanding(JsonElement reply)
    {
        var mine = reply.GetProperty("mine");
        rank = mine.IntegerOrZero("rank");
        mineral = mine.IntegerOrZero("mineral");
    }

    public bool CanChallengeToday() => IsContestDay(Registry.ServerNow);

    /// <summary>The guilds dig against each other on this day of the week.</summary>
    public bool IsContestToday() => CanChallengeToday();

    /// <summary>Tuesday, Thursday and Saturday.</summary>
    public static bool IsContestDay(DateTime day) => ClacUtil.getDayOfWeek(day) is 2 or 4 or 6;

    /// <summary>Between the days of fighting, and on Monday also without a place.</summary>
    public bool CanGetReward()
    {
        int weekday = ClacUtil.getDayOfWeek(Registry.LastServerTime);
        return PlaceRewardTaken == 0 && weekday % 2 == 1 && (rank > 0 || weekday == Monday);
    }
}
