using System.Globalization;

namespace EmberWilds;

/// <summary>
/// Corrects the saved times at which features open again. A time that was saved while the machine's clock was wrong
/// can lie much too far ahead, and would keep its feature shut until then.
/// </summary>
public static class SavedWaits
{
    private const int Day = 24 * 3600,
        LongestWork = 7 * Day;

    private static ShopService Shop => Registry.Account.ShelterShop;

    /// <summary>The times that are records of their own, each with the most seconds that it can lie ahead.</summary>
    private static (string Saved, Action<DateTime> Save, int MostSeconds)[] Records() =>
        [
            (SaveUtil.getPlayerHealTime(), SaveUtil.SaveNextStamina, Consts.StaminaStepSeconds),
            (SaveUtil.getNextLoginRewardGetTime(), SaveUtil.saveNextLoginRewardGetTime, Day),
            (SaveUtil.getNextNewBieRewardGetTime(), SaveUtil.saveNextNewBieRewardGetTime, Day),
            (
                SaveUtil.loadSurviorQuestRefreshTime(),
                SaveUtil.saveSurviorQuestRefreshTime,
                Consts.const_survior_quest_refresh_time_long
            ),
            (Shop.getRefreshTime(), Shop.saveRefreshTime, Consts.const_shop_refresh_time_long),
            (SaveUtil.getTripShopTime(), SaveUtil.saveTripShopTime, Consts.const_trip_shop_time_long),
            (SaveUtil.getMonsterWaveTimeInfo(), SaveUtil.saveMonsterWaveTimeInfo, RaidSchedule.PeriodSeconds),
            (SaveUtil.NextFreePetDraw(), AsText(SaveUtil.SaveNextFreePetDraw), Day),
            (SaveUtil.NextFreeStoneDraw(), AsText(SaveUtil.SaveNextFreeStoneDraw), Day),
            (SaveUtil.NextFreeCoreDraw(), AsText(SaveUtil.SaveNextFreeCoreDraw), Day),
            (SaveUtil.getBaseCityLevelUpEndTime(), SaveUtil.saveBaseCityLevelUpEndTime, LongestWork),
            (SaveUtil.getZuanJingLevelUpEndTime(), SaveUtil.saveZuanJingLevelUpEndTime, LongestWork),
            (SaveUtil.getFaMuJiLevelUpEndTime(), SaveUtil.saveFaMuJiLevelUpEndTime, LongestWork),
            (SaveUtil.getWorkScience().Split('|')[^1], SaveUtil.saveWorkScienceTime, LongestWork),
            (SaveUtil.loadGuildSalaryRefreshTime(), AsText(SaveUtil.saveGuildSalaryRefreshTime), 0),
            (SaveUtil.LoadLastMineVisit(), SaveUtil.SaveLastMineVisit, 0),
            (SaveUtil.LoadLastLumberVisit(), SaveUtil.SaveLastLumberVisit, 0),
            (
                SaveUtil.LoadNextFirstAidOfMechPreview(),
                SaveUtil.SaveNextFirstAidOfMechPreview,
                V_Gameing_UI_MAP.DaysBetweenFirstAidKits * Day
            ),
            (SaveUtil.loadJiJiaBattleStartTimeAbout(), SaveMechBattlesStart, 0),
            .. SaveUtil.getCampFoodInfo().Split('|').Select(Harvest),
        ];

    /// <summary>Corrects all saved times. This has to run before anything reads them.</summary>
    public static void CutToLatest()
    {
        foreach (var (saved, save, mostSeconds) in Records())
        {
            bool isTime = DateTime.TryParse(saved, CultureInfo.InvariantCulture, out var time);
            if (isTime && CutToLatest(ref time, Registry.LastServerTime.AddSeconds(mostSeconds)))
                save(time);
        }
    }

    /// <summary>
    /// Sets a time back if it lies beyond the latest possible one. If this returns true, the caller has to save the
    /// new time, or the wait begins anew with each start.
    /// </summary>
    public static bool CutToLatest(ref DateTime time, DateTime latest)
    {
        if (time <= latest)
            return false;
        time = latest;
        return true;
    }

    /// <summary>
    /// Sets a day back if it lies beyond the latest possible one. If this returns true, the caller has to save the
    /// new day, or the wait begins anew with each start.
    /// </summary>
    public static bool CutToLatest(ref int day, int latest)
    {
        if (day <= latest)
            return false;
        day = latest;
        return true;
    }

    private static void SaveMechBattlesStart(DateTime time)
    {
        Registry.MechBattleFirstOpenedOn = ClacUtil.timeToStr(time.Date);
        SaveUtil.SaveMechBattleFirstOpenedOn();
    }

    private static (string Saved, Action<DateTime> Save, int MostSeconds) Harvest(string saved, int spot) =>
        (saved, time => SaveUtil.SaveHarvest(spot, time), 0);

    private static Action<DateTime> AsText(Action<string> save) => time => save(ClacUtil.timeToStr(time));
}
