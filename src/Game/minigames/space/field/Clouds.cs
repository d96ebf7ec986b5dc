/*
 * Drifts a haze band to the End object at a third of a unit a second and, on contact with "end",
 * creates a successor at the spawner and destroys itself.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>A band of haze that drifts to the left.</summary>
public sealed class Clouds : Component
{
    private const float UnitsASecond = 1 / 3f;

    public SceneObject? spawner;

    private static PlaneGameManager Field => PlaneGameManager.Instance!;

    protected override void Start() => spawner = World.Scenes.Find("spawner");

    protected override void Update() =>
        Position = PlaneUtil.StepTowards(Position, Field.End.Position, UnitsASecond * Clock.Delta);

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        // Without a spawner the band stays, as there is no place for a successor.
        if (other.Object.Name != "end" || spawner == null)
            return;
        PlaneUtil.Make("MainMenu/clouds", Field.FoesAndPickups, spawner.Position);
        Object.Destroy();
    }
}
