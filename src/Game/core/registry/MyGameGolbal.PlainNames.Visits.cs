namespace EmberWilds;

// Plain names for the shelter of another player, whom he visits
public static partial class MyGameGolbal
{
    /// <inheritdoc cref="other_player_base_city_name"/>
    public static ref string HostsName => ref other_player_base_city_name;

    /// <summary>How the things of the shelter look that he visits, by <see cref="SkinGroup"/>.</summary>
    public static ref Dictionary<int, int> HostsSkins => ref other_player_skin_info_dict;

    /// <inheritdoc cref="other_player_show_pet_key_list"/>
    public static ref List<string> HostsPets => ref other_player_show_pet_key_list;

    /// <summary>The rare survivors whom the player has met whose shelter is visited, by the names of their objects.</summary>
    public static ref string HostsSpecialSurvivorNames => ref other_player_s_survivor_info_str;
}
