namespace EmberWilds;

// The activity that the server sets up
public static partial class MyGameGolbal
{
    /// <summary>The twenty stages are open.</summary>
    public static bool activity_update_open_status;

    /// <summary>The id of their round.</summary>
    public static string activity_update_id = "";

    /// <summary>Their start, whole seconds since 1970 as text.</summary>
    public static string activity_update_start_time = "1566385808";

    /// <summary>Their end, likewise; the defaults lie two days apart.</summary>
    public static string activity_update_stop_time = "1566558608";

    /// <summary>Their model.</summary>
    public static HolidayUpdateListObj? updateActivityObj;

    /// <summary>Their window, set when it starts.</summary>
    public static V_Activity_Update_UI? v_Activity_Update_UI;

    /// <summary>Records of a fetched save that wait until the model which they belong to is there.</summary>
    public static Dictionary<string, string>? downloadRrecord;

    /// <summary>The player can still find a guild boss today.</summary>
    public static bool operate_can_find_boss_today;

    /// <summary>The guild has a boss that he can fight.</summary>
    public static bool operate_have_boss_can_challenge;
}
