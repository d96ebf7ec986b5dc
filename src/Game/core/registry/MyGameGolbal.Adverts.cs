namespace EmberWilds;

// Adverts. The game itself uses only the first code; the others are for scripts
public static partial class MyGameGolbal
{
    /// <summary>
    /// The server's code for the advert after a death; every rewarded advert is loaded with it. The fields
    /// below are numbered like <see cref="AdvertKind"/>.
    /// </summary>
    public static string? ad1_code_dead;

    /// <inheritdoc cref="ad1_code_dead"/>
    public static ref string? AdvertCode => ref ad1_code_dead;

    /// <summary>The server's code for adverts about survivors' missions.</summary>
    public static string? ad2_code_survior_quest;

    /// <summary>The server's code for adverts about special quests.</summary>
    public static string? ad3_code_s_quest;

    /// <summary>The server's code for adverts about the shelter.</summary>
    public static string? ad6_code_base_city;

    /// <summary>
    /// The server's code for adverts that allow another sweep of a chapter, which brings its rewards without playing.
    /// </summary>
    public static string? ad7_code_chapter_rush;

    /// <summary>The server's code for adverts on the player's own television.</summary>
    public static string? ad8_code_tv;

    /// <summary>The server's code for adverts that bring gifts.</summary>
    public static string? ad9_code_gift;

    /// <summary>The server's code for adverts on the television of a shelter that the player visits.</summary>
    public static string? ad11_code_visit_tv;

    /// <summary>The server's code for adverts about the graveyard.</summary>
    public static string? ad12_code_mu_di;

    /// <summary>The server's code for adverts about the fight against the day's mutant.</summary>
    public static string? ad13_code_core_battle;

    /// <summary>The server's code for adverts about the forest.</summary>
    public static string? ad14_code_frost;

    /// <summary>The server's code for adverts about the guild.</summary>
    public static string? ad15_code_guild;

    /// <summary>Name of the advert that is being played.</summary>
    public static string cur_play_ad_name = "";

    /// <inheritdoc cref="cur_play_ad_name"/>
    public static ref string PlayingAdvert => ref cur_play_ad_name;

    /// <summary>
    /// True for 5 seconds after an advert. No sound can be stopped then, so that all sounds that the advert has
    /// paused come back.
    /// </summary>
    public static bool is_ad_call_back;

    /// <inheritdoc cref="is_ad_call_back"/>
    public static ref bool IsAdvertJustOver => ref is_ad_call_back;
}
