namespace EmberWilds;

// Adverts
public static partial class MyGameGolbal
{
    /// <summary>Placement codes, numbered by <see cref="AdvertKind"/>; every rewarded advert is loaded with the first.</summary>
    public static string? ad1_code_dead;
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

    /// <summary>Name of the advert being played.</summary>
    public static string cur_play_ad_name = "";

    /// <summary>An advert has just come back; sounds are not stopped for 5 seconds.</summary>
    public static bool is_ad_call_back;
}
