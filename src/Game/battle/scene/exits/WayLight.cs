namespace EmberWilds;

/// <summary>The light over a way out that no door shows. On an island it comes on when the elite has fallen, and then shines for the rest of the season.</summary>
[Children("light")]
public sealed class WayLight : Component
{
    private static bool IsLit => !SurvivalSwitch.IsOnIsland || SurvivalIsland.IsWon(Registry.SurvivalIsland);

    protected override void Start() => Shine();

    protected override void Update() => Shine();

    private void Shine()
    {
        var ring = Object.Get<Effect>();
        if (ring.Enabled == IsLit)
            return;
        ring.Enabled = IsLit;
        Object.Child("light")!.Active = IsLit;
    }
}
