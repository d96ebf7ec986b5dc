namespace EmberWilds;

public static partial class MyGameGolbal
{
    public static DateTime reg_time = DateTime.MinValue;

    public static ref DateTime PlayerFirstDay => ref reg_time;

    public static DateTime server_open_time = DateTime.MinValue;

    public static ref DateTime ServerFirstDay => ref server_open_time;

    public static DateTime server_open_time_base = DateTime.MinValue;

    public static ref DateTime ServerOpenedAt => ref server_open_time_base;

    /// <summary>Day of the server: 1 on the day on which it opened.</summary>
    public static int server_open_days;

    /// <inheritdoc cref="server_open_days"/>
    public static ref int ServerDay => ref server_open_days;

    /// <summary>Day of the server's region: 1 on the day on which the region opened.</summary>
    public static int server_region_open_days;

    /// <inheritdoc cref="server_region_open_days"/>
    public static ref int RegionDay => ref server_region_open_days;

    /// <summary>Day of the player: 1 on the day on which he registered.</summary>
    public static int reg_days;

    /// <inheritdoc cref="reg_days"/>
    public static ref int PlayerDay => ref reg_days;

    /// <summary>The server's time, as the server sent it last. It doesn't run on; <see cref="ServerNow"/> does.</summary>
    public static DateTime gb_server_time = DateTime.MinValue;

    /// <inheritdoc cref="gb_server_time"/>
    public static ref DateTime LastServerTime => ref gb_server_time;

    public static DateTime gb_server_time_front = DateTime.MinValue;

    public static ref DateTime ServerNow => ref gb_server_time_front;

    public static int gb_server_diff;

    /// <summary>When the first server of the region opened: a region is a group of servers whose contests keep one calendar.</summary>
    public static DateTime gb_region_time = DateTime.MinValue;

    /// <inheritdoc cref="gb_region_time"/>
    public static ref DateTime RegionOpenedAt => ref gb_region_time;

    public static string holiday_txt = "";

    public static ref string HolidayTitle => ref holiday_txt;

    public static DateTime holiday_start_time = DateTime.MinValue;

    public static ref DateTime CampDressedFrom => ref holiday_start_time;

    public static DateTime holiday_end_time = DateTime.MinValue;

    public static ref DateTime CampDressedUntil => ref holiday_end_time;

    /// <summary>True when the server shows this player the people and decorations of the new year outside the event's days, too.</summary>
    public static bool isOpenNewYearTmp;

    /// <inheritdoc cref="isOpenNewYearTmp"/>
    public static ref bool HasServerOpenedNewYear => ref isOpenNewYearTmp;

    public static DateTime newYearActiveStart = DateTime.MinValue;

    public static ref DateTime NewYearEventStart => ref newYearActiveStart;

    public static DateTime newYearActiveEnd = DateTime.MinValue;

    public static ref DateTime NewYearEventEnd => ref newYearActiveEnd;

    public static string? newYearActiveStr;

    public static ref string? NewYearTitle => ref newYearActiveStr;

    public static DateTime live_chapter_start_time = DateTime.MinValue;

    public static ref DateTime SurvivalCalendarStart => ref live_chapter_start_time;

    /// <summary>The day on which the player first opened the window of the mech battle, as a text.</summary>
    public static string jijia_battle_open_time = "";

    /// <inheritdoc cref="jijia_battle_open_time"/>
    public static ref string MechBattleFirstOpenedOn => ref jijia_battle_open_time;

    public static string open_ready_txt = "1月21日10:00开放，敬请期待！";

    public static string close_server_txt = "服务器维护中，请查看公告说明，稍后再尝试登录";

    public static ref string MaintenanceNotice => ref close_server_txt;

    public static string? upldateUrl;

    public static ref string? UpdateAddress => ref upldateUrl;

    public static bool is_http_timed_out;

    public static ref bool IsServerUnreachable => ref is_http_timed_out;

    /// <summary>How often the player can still fetch his save from the server this week.</summary>
    public static int download_last_count = 1;

    /// <inheritdoc cref="download_last_count"/>
    public static ref int CloudDownloadsLeft => ref download_last_count;

    public static bool is_has_new_email;

    public static ref bool HasUnreadMail => ref is_has_new_email;

    public static SeasonResultData? curSeasonResultData;

    public static ref SeasonResultData? Season => ref curSeasonResultData;

    public static SeasonResultData? nextSeasonResultData;

    public static ref SeasonResultData? NextSeason => ref nextSeasonResultData;

    public static int[]? difficult_drop_equip_max_level_arr;

    public static ref int[]? HighestGearLevels => ref difficult_drop_equip_max_level_arr;
}
