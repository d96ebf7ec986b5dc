namespace EmberWilds;

// The season and its pass
public partial class SysObj
{
    private const int DaysOfWeek = 7;

    /// <summary>The season that the pass belongs to.</summary>
    public int curSeasonNo;

    /// <inheritdoc cref="curSeasonNo"/>
    public ref int SeasonNumber => ref curSeasonNo;

    /// <summary>As the server tells them; never saved. With curSeasonQuestEndTime the season is over, and the pause after it lasts until curSeasonEndTime.</summary>
    public DateTime curSeasonStartTime,
        curSeasonEndTime,
        curSeasonQuestEndTime;

    /// <summary>From 1.</summary>
    public int curSeasonWeek;

    /// <inheritdoc cref="curSeasonWeek"/>
    public ref int SeasonWeek => ref curSeasonWeek;

    /// <summary>The pass: its level, experience and points to spend.</summary>
    public int curSeasonlevel,
        curSeasonExp,
        curSeasonPoint;

    /// <summary>The level of <see cref="SeasonLevel"/> now: lost experience lowers it.</summary>
    public ref int SeasonLevelReached => ref curSeasonlevel;

    /// <inheritdoc cref="curSeasonExp"/>
    public ref int SeasonExperience => ref curSeasonExp;

    /// <summary>To spend.</summary>
    public ref int SeasonPoints => ref curSeasonPoint;

    /// <summary>A <see cref="PassKind"/>.</summary>
    public int curPassIsElite;

    /// <inheritdoc cref="curPassIsElite"/>
    public ref int PassOwned => ref curPassIsElite;

    /// <summary>1 once the season's ticket was taken.</summary>
    public int curSeasonIsGetQuan;

    /// <summary>1 once it was.</summary>
    public ref int SeasonTicketTaken => ref curSeasonIsGetQuan;

    /// <summary>Rewards of the last season lay on its road, and went into the bag when this one began.</summary>
    public bool HasReceivedLeftRewards;

    /// <summary>A new season has begun since login.</summary>
    public bool curSeasonResetNow;

    public PassRewardListObj passRewardListObj;

    /// <summary>Level rewards and exchange of the season pass.</summary>
    public ref PassRewardListObj SeasonRewards => ref passRewardListObj;

    public PassQuestListObj passQuestListObj;

    /// <summary>The quests of the season pass; the server's events hear from them what happens, too.</summary>
    public ref PassQuestListObj SeasonQuests => ref passQuestListObj;

    public WeekBonusService weekBonusService;

    /// <summary>Tracks of seven days, one for each theme, whose rewards his cards open.</summary>
    public ref WeekBonusService WeekCards => ref weekBonusService;

    /// <summary>0 while the server has told of none.</summary>
    public static int ServerSeason => (Registry.Season?.seasonNo).ToWhole();

    public SeasonLevel SeasonLevel
    {
        get => new(SeasonLevelReached, SeasonExperience);
        set => (SeasonLevelReached, SeasonExperience) = value;
    }

    /// <summary>This season's ordinary or advanced pass was bought.</summary>
    public bool HasSeasonPass => PassOwned > PassKind.Free;

    /// <summary>The quest weeks are over; the next season hasn't begun.</summary>
    public bool IsBetweenSeasons => SeasonWeek > Consts.WeeksInSeason;

    public void initSeason()
    {
        SeasonNumber = ReadSeason().Amount(4);
        updateSeasonInfo();
        SeasonRewards = new PassRewardListObj();
        SeasonQuests = new PassQuestListObj();
        WeekCards = new WeekBonusService();
        SaveUtil.saveSeasonInfo();
    }

    private SavedRecord ReadSeason()
    {
        var saved = new SavedRecord("season", SaveUtil.LoadSeasonInfo());
        SeasonLevelReached = saved.Amount(0, otherwise: 1);
        SeasonExperience = saved.Amount(1);
        PassOwned = saved.Text(2) switch
        {
            "1" => PassKind.Ordinary,
            "2" => PassKind.Advanced,
            _ => PassKind.Free,
        };
        SeasonPoints = saved.Amount(3);
        SeasonTicketTaken = saved.Amount(5);
        return saved;
    }

    /// <summary>Takes over the week and the dates from what the server has told.</summary>
    public void updateSeasonInfo()
    {
        if (Registry.Season is not { } season)
            return;
        SeasonWeek = season.curWeek;
        curSeasonStartTime = ClacUtil.intToTime(season.seasonST);
        curSeasonEndTime = ClacUtil.intToTime(season.seasonET);
        curSeasonQuestEndTime = ClacUtil.intToTime(season.seasonET_T);
    }

    /// <summary>Midnight can begin another week, the pause or the next season, while nobody asks the server.</summary>
    private void CountWeeks()
    {
        var now = Registry.LastServerTime;
        if (Registry.NextSeason is { seasonST: > 0 } next && now >= ClacUtil.intToTime(next.seasonST))
        {
            (Registry.Season, Registry.NextSeason) = (next, null);
            updateSeasonInfo();
        }
        if (Registry.Season is { seasonST: > 0, curWeek: > 0 })
            SeasonWeek = (now - curSeasonStartTime).Days / DaysOfWeek + 1;
    }

    /// <summary>Begins the season anew when the server has another one; the caller takes over its number.</summary>
    public bool checkSeasonReset()
    {
        if (ServerSeason == 0 || SeasonNumber == ServerSeason)
            return false;
        if (SeasonNumber == 0)
            return true; // his first one: what he has done so far belongs to it
        SaveUtil.AllOrNothing(() =>
        {
            int reached = SeasonQuests.AddForgotten(SeasonLevel, HasSeasonPass).Level;
            HasReceivedLeftRewards = SeasonRewards.TakeAll(reached, HasSeasonPass);
            SaveUtil.clearSeason();
        });
        curSeasonResetNow = true;
        ReadSeason();
        return true;
    }
}
