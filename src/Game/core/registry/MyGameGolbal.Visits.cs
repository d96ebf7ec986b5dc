namespace EmberWilds;

public static partial class MyGameGolbal
{
    /// <summary>
    /// The skin of each facility in the shelter that the player visits: the number of the skin, by <see cref="SkinGroup"/>.
    /// </summary>
    public static Dictionary<int, int> other_player_skin_info_dict = [];

    /// <inheritdoc cref="other_player_skin_info_dict"/>
    public static ref Dictionary<int, int> HostsSkins => ref other_player_skin_info_dict;

    public static List<string> other_player_show_pet_key_list = [];

    public static ref List<string> HostsPets => ref other_player_show_pet_key_list;

    /// <inheritdoc cref="HostsSpecialSurvivorNames"/>
    public static string other_player_s_survivor_info_str = "";

    /// <summary>The rare survivors whom the owner of the visited shelter has met, by the names of their objects.</summary>
    public static ref string HostsSpecialSurvivorNames => ref other_player_s_survivor_info_str;

    /// <inheritdoc cref="SpecialSurvivorNames"/>
    public static string my_s_survivor_info_str = "";

    /// <summary>The rare survivors whom the player has met, by the names of their objects: "people_marlo|people_heng_heng".</summary>
    public static ref string SpecialSurvivorNames => ref my_s_survivor_info_str;

    public static string other_player_base_city_name = "";

    public static ref string HostsName => ref other_player_base_city_name;

    public static bool is_in_other_baseCity;

    public static ref bool IsVisiting => ref is_in_other_baseCity;
}
