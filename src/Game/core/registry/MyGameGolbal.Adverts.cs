/*
 * Holds the server's codes for adverts, one field for each place that offers one, and the state of
 * the advert being played. The codes are null until they are set, so check them before use. The
 * flag for a finished advert is a plain bool without a timer: its 5 seconds end only when code
 * sets it to false.
 */
namespace EmberWilds;

public static partial class MyGameGolbal
{
    /// <summary>The server's code for the advert after a death.</summary>
    public static string? ad1_code_dead;

    /// <inheritdoc cref="ad1_code_dead"/>
    public static ref string? AdvertCode => ref ad1_code_dead;

    /// <summary>
    /// This code and those below it have no second name as a property, unlike ad1_code_dead, so
    /// they are reached by field name only.
    /// </summary>
    public static string? ad2_code_survior_quest;

    public static string? ad3_code_s_quest;

    public static string? ad6_code_base_city;

    public static string? ad7_code_chapter_rush;

    public static string? ad8_code_tv;

    public static string? ad9_code_gift;

    public static string? ad11_code_visit_tv;

    public static string? ad12_code_mu_di;

    public static string? ad13_code_core_battle;

    public static string? ad14_code_frost;

    public static string? ad15_code_guild;

    public static string cur_play_ad_name = "";

    public static ref string PlayingAdvert => ref cur_play_ad_name;

    /// <summary>True for 5 seconds after an advert.</summary>
    public static bool is_ad_call_back;

    /// <inheritdoc cref="is_ad_call_back"/>
    public static ref bool IsAdvertJustOver => ref is_ad_call_back;
}
