namespace EmberWilds;

/// <summary>The special survivors who live in the shelter in which the player is.</summary>
public static class ShelterSurvivors
{
    public static bool Has(string name) =>
        // Each of these texts contains the names of all special survivors of a shelter
        (Registry.IsVisiting ? Registry.HostsSpecialSurvivorNames : Registry.SpecialSurvivorNames).Contains(
            name
        );
}
