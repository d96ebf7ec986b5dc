/*
 * Drives in a straight line to the x of the left collider, creating puffs at random on the way.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>A truck that drives to the left edge in a trail of exhaust.</summary>
public sealed class TruckController : Component
{
    private const float StepLength = 0.03f,
        PuffsAThirtyFifth = 0.5f;

    public SceneObject? backSpawner;

    public Vector2 pos;

    protected override void Start()
    {
        backSpawner = PlaneUtil.getChildFrom("BackSpawner", Object);
        // Keeps the truck's own height, so the path is level.
        pos = new(PlaneGameManager.Instance!.LeftCollider.Position.X, Position.Y);
    }

    protected override void Update()
    {
        if (PlaneGameManager.Instance is not { isPause: false })
            return;
        // Scaled by the time passed, so the rate doesn't hang on the frame rate: 0.4 thirty-fifths
        // give a chance of 0.2.
        if (backSpawner != null && World.Chance.Next() < PuffsAThirtyFifth * Clock.ThirtyFifthsPassed)
            PlaneUtil.CreateFire(backSpawner);
        Position = PlaneUtil.StepTowards(Position, pos, StepLength * Clock.ThirtyFifthsPassed);
    }
}
