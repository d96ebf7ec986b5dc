namespace EmberWilds;

/// <summary>Brings a save of an older version of the game up to date, once for each slot.</summary>
public static class Version_Update_Check
{
    private const int LeastLevelToReport = 21;

    /// <summary>Done before the player is built from the save.</summary>
    public static void checkNowBegin() => check_vision_vv210_add();

    /// <summary>What needs the player and the account: nothing so far.</summary>
    public static void checkNowEnd() { }

    /// <summary>The mark comes first: a step that was cut short isn't made twice.</summary>
    public static void check_vision_vv210_add()
    {
        const string mark = "version_update_for_v210_2";
        if (SaveUtil.ReadRecord(mark).Length > 0)
            return;
        SaveUtil.WriteRecord(mark, Noted.Yes);
        int level = SaveUtil.getPlayerLevel();
        if (level >= LeastLevelToReport)
            MyHttpUtil.SendProfile("level", level.ToString());
        // the weekend's supplies begin anew
        SaveUtil.clearGetSunMonAbout();
    }
}
