/*
 * Lights the effect and the "open" child while the nearest exit's box isn't shut or, on the
 * island, once the island is won.
 */
namespace EmberWilds;

/// <summary>The light over a way out that has no door.</summary>
[Children("open")]
public sealed class WayLight : Component
{
    private V_Go_Next_Map? _exit;

    private bool IsLit =>
        SurvivalSwitch.IsOnIsland
            ? SurvivalIsland.IsWon(Registry.SurvivalIsland)
            : _exit is not { IsBoxShut: true };

    protected override void Start()
    {
        // Chosen once; if there is no exit this stays null, which counts as lit off the island.
        _exit = Object
            .Parent!.AllBelow<V_Go_Next_Map>()
            .MinBy(exit => Vector2.DistanceSquared(exit.Position, Position));
        Shine();
    }

    protected override void Update() => Shine();

    private void Shine()
    {
        var ring = Object.Get<Effect>();
        // The effect's state stands for both, so the child must start out matching it.
        if (ring.Enabled == IsLit)
            return;
        ring.Enabled = IsLit;
        Object.Child("open")!.Active = IsLit;
    }
}
