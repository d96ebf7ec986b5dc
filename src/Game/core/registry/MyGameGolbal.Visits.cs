namespace EmberWilds;

// Another player's shelter
public static partial class MyGameGolbal
{
    /// <summary>The looks in the shelter that the player visits: the number of each, by its <see cref="SkinGroup"/>.</summary>
    public static Dictionary<int, int> other_player_skin_info_dict = [];

    /// <summary>Data keys of the pets that are shown in the shelter that the player visits.</summary>
    public static List<string> other_player_show_pet_key_list = [];

    /// <inheritdoc cref="HostsSpecialSurvivorNames"/>
    public static string other_player_s_survivor_info_str = "";

    /// <inheritdoc cref="SpecialSurvivorNames"/>
    public static string my_s_survivor_info_str = "";

    /// <summary>Name of the player whose shelter is visited, as a label shows it.</summary>
    public static string other_player_base_city_name = "";

    /// <summary>The player is in another player's shelter.</summary>
    public static bool is_in_other_baseCity;
}
