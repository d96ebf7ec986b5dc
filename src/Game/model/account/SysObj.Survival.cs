namespace EmberWilds;

// The survival mode: seasons of twenty days, entered with keys
public partial class SysObj
{
    private const int KeysADay = 4;

    public int curLiveKeyCount,
        curLiveMaxChapter,
        curLiveQuestGetRewardIdx = 1,
        curLiveSeasonNo,
        curLiveRewardDay;

    public ref int SurvivalGiftDay => ref curLiveRewardDay;

    public ref int NextSurvivalMilestone => ref curLiveQuestGetRewardIdx;

    public ref int SurvivalSeason => ref curLiveSeasonNo;

    public ref int SurvivalKeys => ref curLiveKeyCount;

    public ref int FurthestIslandWon => ref curLiveMaxChapter;

    public string lastLiveKeyGetTime = "";

    /// <summary>For each island of the survival mode, 1 once it was won this season.</summary>
    public int[] liveChapterCanRush = new int[10];

    /// <inheritdoc cref="liveChapterCanRush"/>
    public ref int[] IslandsWon => ref liveChapterCanRush;

    public void initLive()
    {
        var saved = new SavedRecord("survival mode", SaveUtil.loadLiveAbout());
        SurvivalKeys = saved.Amount(0);
        lastLiveKeyGetTime = ClacUtil.DateText(saved.Time(1, Registry.LastServerTime));
        FurthestIslandWon = saved.Amount(2);
        NextSurvivalMilestone = saved.Amount(3, otherwise: 1);
        SurvivalSeason = saved.Amount(4);
        var sweeps = saved.Group(5, separator: ',');
        for (int i = 0; i < IslandsWon.Length; i++)
            IslandsWon[i] = sweeps.Amount(i);
        SurvivalGiftDay = saved.Amount(6);
        if (SavedWaits.CutToLatest(ref SurvivalGiftDay, latest: Registry.PlayerDay))
            SaveUtil.SaveSurvival();
        BeginSurvivalSeasonIfDue();
    }

    /// <summary>
    /// Begins a new season if one is due, and returns whether it did. The keys and the bag of the last season are lost.
    /// </summary>
    public bool checkSkipLiveSeason()
    {
        var now = Registry.LastServerTime;
        int day = SurvivalCalendar.Day(Registry.SurvivalCalendarStart, now);
        int season = SurvivalCalendar.Season(day);
        if (season == SurvivalSeason)
            return false;

        MailForgottenMilestones();
        SaveUtil.clearLiveAbout();
        EmptySurvivalBag();
        SurvivalSeason = season;
        SurvivalKeys = KeysADay * SurvivalCalendar.DayOfSeason(day);
        NextSurvivalMilestone = 1;
        FurthestIslandWon = 0;
        lastLiveKeyGetTime = ClacUtil.DateText(now);
        Array.Clear(IslandsWon);
        SaveUtil.SaveSurvival();
        if (Registry.IsInSurvival)
            Announce.To(SurvivalSwitch.BeginSeason);
        return true;
    }

    /// <inheritdoc cref="checkSkipLiveSeason"/>
    public bool BeginSurvivalSeasonIfDue() => checkSkipLiveSeason();

    private static void MailForgottenMilestones() =>
        ForgottenRewards.Mail(
            "生存区任务奖励补发",
            "上赛季的生存区任务还有奖励没有领取，现补发给你，请查收。",
            MilestoneGiver
                .Quests(GiverKind.Survival)
                .Where(quest => quest is { IsReached: true, RewardTaken: 0 })
                .Select(quest => new CollectObj(quest.item1, quest.item1Count))
        );

    private static void EmptySurvivalBag()
    {
        Registry.Player.SurvivalBag = new PlayerLiveItemListObj();
        Registry.Player.SurvivalGear = new LiveEquipListObj();
        Registry.Player.SurvivalWeapons = new LiveWeaponListObj();
    }

    /// <summary>
    /// Begins a new season if one is due, or else gives the keys for the days that have passed. On an island no season
    /// begins, since that would empty the player's bag of the survival mode.
    /// </summary>
    private void GiveSurvivalKeys()
    {
        if (!SurvivalSwitch.IsOnIsland && BeginSurvivalSeasonIfDue())
            return;
        int day = SurvivalCalendar.Day(Registry.SurvivalCalendarStart, Registry.LastServerTime),
            days = Math.Min(
                DaysSinceKeys(Registry.LastServerTime),
                SurvivalCalendar.DayOfSeason(day) - 1 // the date can be years old if the computer's clock was wrong on the account's first days
            );
        if (days <= 0)
            return;
        SurvivalKeys += KeysADay * days;
        lastLiveKeyGetTime = ClacUtil.DateText(Registry.LastServerTime);
        SaveUtil.SaveSurvival();
    }

    private int DaysSinceKeys(DateTime now) => (now.Date - ClacUtil.strToTime(lastLiveKeyGetTime).Date).Days;
}

public static class SurvivalCalendar
{
    private const int SeasonDays = 20;

    /// <summary>Returns the number of a day: 0 for the start date.</summary>
    public static int Day(DateTime start, DateTime now) => Math.Max(0, (now.Date - start.Date).Days);

    public static int Season(int day) => (day + SeasonDays - 1) / SeasonDays;

    /// <summary>From 1 to 20.</summary>
    public static int DayOfSeason(int day) => day % SeasonDays == 0 ? SeasonDays : day % SeasonDays;

    /// <summary>0 on the season's last day.</summary>
    public static int DaysLeft(int day) => SeasonDays - DayOfSeason(day);
}
