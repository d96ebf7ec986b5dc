/*
 * Moves towards the ship's current position at a constant speed, and looks the ship up by name
 * again whenever it no longer exists.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>A ring that drifts after the ship until it is caught.</summary>
public sealed class Ring_Controller : Component
{
    private const float UnitsASecond = 1;

    public SceneObject? player;

    public Vector2 aux;

    protected override void Start()
    {
        Object.Name = "Ring";
        player = World.Scenes.Find("Player");
    }

    protected override void Update()
    {
        if (PlaneGameManager.Instance is not { isPause: false })
            return;
        // A ship found here is followed from the next frame on, so a failed search only costs this
        // frame's movement.
        if (player is not { Exists: true } ship)
        {
            player = World.Scenes.Find("Player");
            return;
        }
        aux = ship.Position;
        Position = PlaneUtil.StepTowards(Position, aux, UnitsASecond * Clock.Delta);
    }
}
