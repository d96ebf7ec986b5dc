namespace EmberWilds;

// The activity that the server sets up
public static partial class MyGameGolbal
{
    public static bool activity_update_open_status;

    public static string activity_update_id = "";

    /// <summary>Its start, whole seconds since 1970 as text.</summary>
    public static string activity_update_start_time = "1566385808";

    /// <summary>Its end, same form ("material_warehouse_end_time"; the defaults lie 172,800 s apart).</summary>
    public static string activity_update_stop_time = "1566558608";

    /// <summary>Its model.</summary>
    public static HolidayUpdateListObj? updateActivityObj;

    /// <summary>Its window, set when the window starts.</summary>
    public static V_Activity_Update_UI? v_Activity_Update_UI;
    public static Dictionary<string, string>? downloadRrecord;

    /// <summary>Guild-operation boss state of the day.</summary>
    public static bool operate_can_find_boss_today;
    public static bool operate_have_boss_can_challenge;
}
