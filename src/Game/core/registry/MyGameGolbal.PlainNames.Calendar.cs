namespace EmberWilds;

// Plain names for the server's calendar and its events
public static partial class MyGameGolbal
{
    /// <summary>1 on the day on which the player registered.</summary>
    public static ref int PlayerDay => ref reg_days;

    /// <inheritdoc cref="reg_time"/>
    public static ref DateTime PlayerFirstDay => ref reg_time;

    /// <summary>1 on the day on which the server opened.</summary>
    public static ref int ServerDay => ref server_open_days;

    /// <summary>1 on the day on which the server's region opened.</summary>
    public static ref int RegionDay => ref server_region_open_days;

    /// <summary>Midnight before the server opened.</summary>
    public static ref DateTime ServerFirstDay => ref server_open_time;

    /// <summary>When the first server of the region opened: a region is a group of servers whose contests keep one calendar.</summary>
    public static ref DateTime RegionOpenedAt => ref gb_region_time;

    /// <summary>How often he may still fetch his save from the server this week.</summary>
    public static ref int CloudDownloadsLeft => ref download_last_count;

    /// <summary>When the survival mode's islands began to take turns.</summary>
    public static ref DateTime SurvivalCalendarStart => ref live_chapter_start_time;

    /// <summary>How far the player is in the stage challenge: an event of the server with twenty stages and a few tries a day.</summary>
    public static ref HolidayUpdateListObj? StageChallenge => ref updateActivityObj;

    /// <inheritdoc cref="activity_update_open_status"/>
    public static ref bool IsStageChallengeOpen => ref activity_update_open_status;

    /// <summary>The id of the current round of the stage challenge.</summary>
    public static ref string StageChallengeId => ref activity_update_id;

    /// <summary>When the stage challenge begins: whole seconds since 1970, as a text.</summary>
    public static ref string StageChallengeStart => ref activity_update_start_time;

    /// <summary>When the stage challenge ends: whole seconds since 1970, as a text.</summary>
    public static ref string StageChallengeEnd => ref activity_update_stop_time;

    /// <inheritdoc cref="v_Activity_Update_UI"/>
    public static ref V_Activity_Update_UI? StageChallengeWindow => ref v_Activity_Update_UI;

    /// <summary>The player may still meet a guild boss on an exploration today.</summary>
    public static ref bool CanFindGuildBoss => ref operate_can_find_boss_today;

    /// <inheritdoc cref="operate_have_boss_can_challenge"/>
    public static ref bool HasGuildBossToFight => ref operate_have_boss_can_challenge;

    /// <inheritdoc cref="is_close_change_name"/>
    public static ref bool IsNamingClosed => ref is_close_change_name;

    /// <summary>Ids of the events that a save fetched from the cloud belongs to, by the event's entry, until the event is there.</summary>
    public static ref Dictionary<string, string>? RestoredEvents => ref downloadRrecord;

    /// <summary>What the server calls whoever has no name yet while renaming is closed.</summary>
    public static ref string NameWhileClosed => ref is_close_change_name_default;

    /// <summary>What the server calls new guilds while renaming is closed.</summary>
    public static ref string GuildNameWhileClosed => ref is_close_change_name_guild_default;

    /// <inheritdoc cref="autoSellActivityObj"/>
    public static ref AutoSellActivityObj? VendingMachineEvent => ref autoSellActivityObj;

    /// <inheritdoc cref="holidayActivityObj"/>
    public static ref HolidayActivityObj? HolidayEvent => ref holidayActivityObj;

    /// <inheritdoc cref="blessingActivityObj"/>
    public static ref BlessingActivityObj? BlessingEvent => ref blessingActivityObj;

    /// <summary>The current one.</summary>
    public static ref SeasonResultData? Season => ref curSeasonResultData;

    /// <inheritdoc cref="nextSeasonResultData"/>
    public static ref SeasonResultData? NextSeason => ref nextSeasonResultData;

    /// <inheritdoc cref="newYearActiveStart"/>
    public static ref DateTime NewYearEventStart => ref newYearActiveStart;

    /// <inheritdoc cref="newYearActiveEnd"/>
    public static ref DateTime NewYearEventEnd => ref newYearActiveEnd;

    /// <summary>What players read as the name of the new-year event.</summary>
    public static ref string? NewYearTitle => ref newYearActiveStr;

    /// <summary>From then on the camp is dressed for a holiday, and somebody there plays dice.</summary>
    public static ref DateTime CampDressedFrom => ref holiday_start_time;

    /// <inheritdoc cref="holiday_end_time"/>
    public static ref DateTime CampDressedUntil => ref holiday_end_time;

    /// <inheritdoc cref="holiday_txt"/>
    public static ref string HolidayTitle => ref holiday_txt;

    /// <inheritdoc cref="is_has_new_email"/>
    public static ref bool HasUnreadMail => ref is_has_new_email;

    /// <summary>Cards can be shared through the platform. Here that only lets the back key leave the game without a question.</summary>
    public static ref bool IsSharingOffered => ref share_open_status;

    /// <summary>Shown on the login screen during maintenance.</summary>
    public static ref string MaintenanceNotice => ref close_server_txt;

    /// <inheritdoc cref="isOpenNewYearTmp"/>
    public static ref bool HasServerOpenedNewYear => ref isOpenNewYearTmp;

    /// <inheritdoc cref="server_open_time_base"/>
    public static ref DateTime ServerOpenedAt => ref server_open_time_base;
}
