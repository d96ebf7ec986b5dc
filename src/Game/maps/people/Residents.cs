namespace EmberWilds;

/// <summary>The rare survivors who have moved into the shelter that the player stands in.</summary>
public static class Residents
{
    public static bool Has(string name) =>
        (Registry.IsVisiting ? Registry.other_player_s_survivor_info_str : Registry.my_s_survivor_info_str).Contains(
            name
        );
}
