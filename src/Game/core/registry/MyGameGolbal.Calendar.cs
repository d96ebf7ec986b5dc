namespace EmberWilds;

// The server's calendar
public static partial class MyGameGolbal
{
    /// <summary>Midnight before the player registered on the server.</summary>
    public static DateTime reg_time = DateTime.MinValue;

    /// <summary>Midnight before the server opened.</summary>
    public static DateTime server_open_time = DateTime.MinValue;

    /// <summary>The moment at which the server opened.</summary>
    public static DateTime server_open_time_base = DateTime.MinValue;

    /// <summary>Day of the server: 1 on the day on which it opened.</summary>
    public static int server_open_days;

    /// <summary>Day of the server's region: 1 on the day on which the region opened.</summary>
    public static int server_region_open_days;

    /// <summary>Day of the player: 1 on the day on which he registered.</summary>
    public static int reg_days;

    /// <summary>The server's clock, as the server last told it.</summary>
    public static DateTime gb_server_time = DateTime.MinValue;

    /// <summary>The server's clock, as it runs on here.</summary>
    public static DateTime gb_server_time_front = DateTime.MinValue;

    /// <summary>For scripts; the game itself has no use for it.</summary>
    public static int gb_server_diff;

    /// <summary>When the first server of the region opened: a region is a group of servers whose contests keep one calendar.</summary>
    public static DateTime gb_region_time = DateTime.MinValue;

    /// <summary>Title of the holiday event.</summary>
    public static string holiday_txt = "";

    /// <summary>From then on the camp is dressed for a holiday, and somebody there plays dice.</summary>
    public static DateTime holiday_start_time = DateTime.MinValue;

    /// <summary>Until then the camp is dressed for a holiday.</summary>
    public static DateTime holiday_end_time = DateTime.MinValue;

    /// <summary>The server has ordered the new year's people and finery for this player outside the event's days, too. The event itself goes by its dates.</summary>
    public static bool isOpenNewYearTmp;

    /// <summary>When the new-year event begins.</summary>
    public static DateTime newYearActiveStart = DateTime.MinValue;

    /// <summary>When the new-year event ends.</summary>
    public static DateTime newYearActiveEnd = DateTime.MinValue;

    /// <summary>The new-year event's name, as players read it.</summary>
    public static string? newYearActiveStr;

    /// <summary>When the survival mode's islands began to take turns.</summary>
    public static DateTime live_chapter_start_time = DateTime.MinValue;

    /// <summary>The day on which he first opened the mech's battle, as a text. Its chapters count from it.</summary>
    public static string jijia_battle_open_time = "";

    /// <summary>Shown on the login screen until the server opens.</summary>
    public static string open_ready_txt = "1月21日10:00开放，敬请期待！";

    /// <summary>Shown on the login screen during maintenance.</summary>
    public static string close_server_txt = "服务器维护中，请查看公告说明，稍后再尝试登录";

    /// <summary>Address of a forced update, from a reply of the request layer.</summary>
    public static string? upldateUrl;

    /// <summary>The server is considered unreachable: the network-wait veil sets it when it opens; the request layer clears it when a request finishes.</summary>
    public static bool is_http_timed_out;

    /// <summary>How often the player may still fetch his save from the server this week.</summary>
    public static int download_last_count = 1;

    /// <summary>Unread mail is waiting.</summary>
    public static bool is_has_new_email;

    /// <summary>The current season.</summary>
    public static SeasonResultData? curSeasonResultData;

    /// <summary>The season after the current one.</summary>
    public static SeasonResultData? nextSeasonResultData;

    /// <summary>The highest level of gear that falls, by difficulty.</summary>
    public static int[]? difficult_drop_equip_max_level_arr;
}
