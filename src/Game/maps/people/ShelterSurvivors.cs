namespace EmberWilds;

/// <summary>The rare survivors who have moved into the shelter that the player stands in.</summary>
public static class ShelterSurvivors
{
    /// <summary>The survivor of this name lives here.</summary>
    public static bool Has(string name) =>
        // each is one text with all names
        (Registry.IsVisiting ? Registry.HostsSpecialSurvivorNames : Registry.SpecialSurvivorNames).Contains(
            name
        );
}
