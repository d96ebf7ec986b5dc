namespace EmberWilds;

/// <summary>On a survival island, monsters have only these shares of their usual health and attack.</summary>
public readonly record struct SurvivalStrength(float Health, float Attack)
{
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
