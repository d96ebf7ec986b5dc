namespace EmberWilds;

/// <summary>The special survivors who live in the shelter in which the player is.</summary>
public static class ShelterSurvivors
{
    /// <summary>Whether the survivor with this name lives here.</summary>
    public static bool Has(string name) =>
        // both are texts that contain all names
        (Registry.IsVisiting ? Registry.HostsSpecialSurvivorNames : Registry.SpecialSurvivorNames).Contains(
            name
        );
}
