namespace EmberWilds;

/// <summary>The special survivors who live in the shelter in which the player is.</summary>
public static class ShelterSurvivors
{
    public static bool Has(string name) =>
        (Registry.IsVisiting ? Registry.HostsSpecialSurvivorNames : Registry.SpecialSurvivorNames).Contains(
            name
        );
}
