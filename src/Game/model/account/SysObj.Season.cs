namespace EmberWilds;

public partial class SysObj
{
    private const int DaysOfWeek = 7;

    public int curSeasonNo;

    public ref int SeasonNumber => ref curSeasonNo;

    /// <summary>
    /// The season's times, which the server tells; never saved. The season is over at curSeasonQuestEndTime, and the
    /// pause after it lasts until curSeasonEndTime.
    /// </summary>
    public DateTime curSeasonStartTime,
        curSeasonEndTime,
        curSeasonQuestEndTime;

    public int curSeasonWeek;

    public ref int SeasonWeek => ref curSeasonWeek;

    public int curSeasonlevel,
        curSeasonExp,
        curSeasonPoint;

    public ref int SeasonLevelReached => ref curSeasonlevel;

    public ref int SeasonExperience => ref curSeasonExp;

    public ref int SeasonPoints => ref curSeasonPoint;

    /// <summary>Which season pass the player has: a <see cref="PassKind"/>.</summary>
    public int curPassIsElite;

    /// <inheritdoc cref="curPassIsElite"/>
    public ref int PassOwned => ref curPassIsElite;

    public int curSeasonIsGetQuan;

    public ref int SeasonTicketTaken => ref curSeasonIsGetQuan;

    public bool HasReceivedLeftRewards;

    public bool curSeasonResetNow;

    public PassRewardListObj passRewardListObj;

    public ref PassRewardListObj SeasonRewards => ref passRewardListObj;

    public PassQuestListObj passQuestListObj;

    public ref PassQuestListObj SeasonQuests => ref passQuestListObj;

    public WeekBonusService weekBonusService;

    /// <summary>The week cards: tracks of rewards for seven days, one for each theme.</summary>
    public ref WeekBonusService WeekCards => ref weekBonusService;

    /// <summary>0 until the server has told the season.</summary>
    public static int ServerSeason => (Registry.Season?.seasonNo).ToWhole();

    public SeasonLevel SeasonLevel
    {
        get => new(SeasonLevelReached, SeasonExperience);
        set => (SeasonLevelReached, SeasonExperience) = value;
    }

    public bool HasSeasonPass => PassOwned > PassKind.Free;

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

    public void updateSeasonInfo()
    {
        if (Registry.Season is not { } season)
            return;
        SeasonWeek = season.curWeek;
        curSeasonStartTime = ClacUtil.intToTime(season.seasonST);
        curSeasonEndTime = ClacUtil.intToTime(season.seasonET);
        curSeasonQuestEndTime = ClacUtil.intToTime(season.seasonET_T);
    }

    /// <summary>Moves on to today's week, and to the next season if it has begun, without asking the server.</summary>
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

    /// <summary>
    /// Returns whether the server has another season than the save. If so, this ends the saved season, and the caller must
    /// set <see cref="SeasonNumber"/>.
    /// </summary>
    public bool checkSeasonReset()
    {
        if (ServerSeason == 0 || SeasonNumber == ServerSeason)
            return false;
        if (SeasonNumber == 0)
            return true; // the player's first season: what was done so far belongs to it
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
