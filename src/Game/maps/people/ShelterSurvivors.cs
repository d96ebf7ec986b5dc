namespace EmberWilds;

/// <summary>The rare survivors who have moved into the shelter that the player stands in.</summary>
public static class ShelterSurvivors
{
    public static bool Has(string name) =>
        (Registry.IsVisiting ? Registry.HostsSurvivors : Registry.OwnSurvivors).Contains(name);
}
