namespace EmberWilds;

// Adverts
public static partial class MyGameGolbal
{
    /// <summary>The server's code for the advert after a death; every rewarded advert is loaded with it. The others are numbered by <see cref="AdvertKind"/>, too.</summary>
    public static string? ad1_code_dead;

    /// <summary>For missions.</summary>
    public static string? ad2_code_survior_quest;

    /// <summary>For special quests.</summary>
    public static string? ad3_code_s_quest;

    /// <summary>For the shelter.</summary>
    public static string? ad6_code_base_city;

    /// <summary>For the sweep of a chapter.</summary>
    public static string? ad7_code_chapter_rush;

    /// <summary>For the television.</summary>
    public static string? ad8_code_tv;

    /// <summary>For gifts.</summary>
    public static string? ad9_code_gift;

    /// <summary>For the television of a shelter that he visits.</summary>
    public static string? ad11_code_visit_tv;

    /// <summary>For the graveyard.</summary>
    public static string? ad12_code_mu_di;

    /// <summary>For the fight against the day's mutant.</summary>
    public static string? ad13_code_core_battle;

    /// <summary>For the forest.</summary>
    public static string? ad14_code_frost;

    /// <summary>For the guild.</summary>
    public static string? ad15_code_guild;

    /// <summary>Name of the advert being played.</summary>
    public static string cur_play_ad_name = "";

    /// <summary>An advert has just come back; sounds are not stopped for 5 seconds.</summary>
    public static bool is_ad_call_back;
}
