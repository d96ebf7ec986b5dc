namespace EmberWilds;

/// <summary>
/// How much of its health and attack a monster keeps in the survival season, and of its dodging as much as of its attack. Monsters are
/// made for heroes with all that they have grown, but on the islands only the gear counts that the islands before have dropped.
/// </summary>
public readonly record struct SurvivalStrength(float Health, float Attack)
{
    /// <summary>From the first island to the tenth.</summary>
    private static readonly SurvivalStrength[] OfIslands =
    [
        new(Health: 0.6f, Attack: 0.5f),
        new(Health: 0.6f, Attack: 0.5f),
        new(Health: 0.17f, Attack: 0.2f),
        new(Health: 0.17f, Attack: 0.2f),
        new(Health: 0.13f, Attack: 0.19f),
        new(Health: 0.13f, Attack: 0.19f),
        new(Health: 0.1f, Attack: 0.15f),
        new(Health: 0.1f, Attack: 0.15f),
        new(Health: 0.045f, Attack: 0.1f),
        new(Health: 0.06f, Attack: 0.1f),
    ];

    public static SurvivalStrength On(int island) => OfIslands[Math.Clamp(island, 1, OfIslands.Length) - 1];
}
