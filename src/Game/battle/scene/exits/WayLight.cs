namespace EmberWilds;

/// <summary>The light over a way out that no door shows. On an island it comes on when the elite has fallen, and then shines for the rest of the season.</summary>
public sealed class WayLight : Component
{
    private static bool IsLit => !SurvivalSwitch.IsOnIsland || SurvivalIsland.IsWon(Registry.SurvivalIsland);

    protected override void Start() => Shine();

    protected override void Update() => Shine();

    private void Shine()
    {
        var light = Object.Get<Effect>();
        if (light.Enabled != IsLit)
            light.Enabled = IsLit;
    }
}
