namespace EmberWilds;

/// <summary>Brings a save of an older version of the game up to date, once for each slot.</summary>
public static class Version_Update_Check
{
    private const int LeastLevelToReport = 21;

    public static void checkNowBegin() => check_vision_vv210_add();

    /// <summary>Does nothing yet. Updates that need the loaded player and account belong here.</summary>
    public static void checkNowEnd() { }

    /// <summary>
    /// Makes the update to version 2.1, if this slot hasn't had it. The mark is written first, so that an update that
    /// was cut short isn't made twice.
    /// </summary>
    public static void check_vision_vv210_add()
    {
        const string mark = "version_update_for_v210_2";
        if (SaveUtil.ReadRecord(mark).Length > 0)
            return;
        SaveUtil.WriteRecord(mark, Noted.Yes);
        int level = SaveUtil.getPlayerLevel();
        if (level >= LeastLevelToReport)
            MyHttpUtil.SendProfile("level", level.ToString());
        SaveUtil.clearGetSunMonAbout();
    }
}
