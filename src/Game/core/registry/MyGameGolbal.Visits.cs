namespace EmberWilds;

// Another player's shelter
public static partial class MyGameGolbal
{
    /// <summary>The visited player's skins.</summary>
    public static Dictionary<int, int> other_player_skin_info_dict = [];

    /// <summary>Data keys of the visited player's shown pets.</summary>
    public static List<string> other_player_show_pet_key_list = [];

    /// <summary>The visited player's survivors.</summary>
    public static string other_player_s_survivor_info_str = "";

    /// <summary>The player's own survivors, in the same form.</summary>
    public static string my_s_survivor_info_str = "";

    /// <summary>Name of the visited shelter.</summary>
    public static string other_player_base_city_name = "";

    /// <summary>The player is in another player's shelter.</summary>
    public static bool is_in_other_baseCity;
}
