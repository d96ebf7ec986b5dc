namespace EmberWilds;

public static partial class MyGameGolbal
{
    /// <summary>True while the stage challenge is open: an event of the server with twenty stages and a few tries a day.</summary>
    public static bool activity_update_open_status;

    /// <inheritdoc cref="activity_update_open_status"/>
    public static ref bool IsStageChallengeOpen => ref activity_update_open_status;

    public static string activity_update_id = "";

    public static ref string StageChallengeId => ref activity_update_id;

    /// <summary>When the stage challenge begins: whole seconds since 1970, as a text.</summary>
    public static string activity_update_start_time = "1566385808";

    /// <inheritdoc cref="activity_update_start_time"/>
    public static ref string StageChallengeStart => ref activity_update_start_time;

    /// <summary>When the stage challenge ends: whole seconds since 1970, as a text.</summary>
    public static string activity_update_stop_time = "1566558608";

    /// <inheritdoc cref="activity_update_stop_time"/>
    public static ref string StageChallengeEnd => ref activity_update_stop_time;

    public static HolidayUpdateListObj? updateActivityObj;

    public static ref HolidayUpdateListObj? StageChallenge => ref updateActivityObj;

    public static V_Activity_Update_UI? v_Activity_Update_UI;

    public static ref V_Activity_Update_UI? StageChallengeWindow => ref v_Activity_Update_UI;

    /// <summary>Ids of server events from a save that was fetched from the server.</summary>
    public static Dictionary<string, string>? downloadRrecord;

    /// <inheritdoc cref="downloadRrecord"/>
    public static ref Dictionary<string, string>? RestoredEvents => ref downloadRrecord;

    public static bool operate_can_find_boss_today;

    public static ref bool CanFindGuildBoss => ref operate_can_find_boss_today;

    public static bool operate_have_boss_can_challenge;

    public static ref bool HasGuildBossToFight => ref operate_have_boss_can_challenge;
}
