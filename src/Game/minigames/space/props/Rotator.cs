/*
 * Turns all the time while the run isn't paused, and once addBall has given it a ball, fires at
 * the first living star enemy in the list, then waits.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>A turret that spins.</summary>
public sealed class Rotator : Component
{
    private const float DegreesASecond = 400;

    public SceneObject? spawner;

    public bool ball_;
    public int ratio = 4;

    /// <summary>
    /// Another name for ratio, not a copy: writing to either changes both.
    /// </summary>
    public ref int ShotSeconds => ref ratio;

    public bool shot;

    protected override void Start() => spawner = PlaneUtil.getChildFrom("Spawner", Object);

    /// <summary>
    /// Call it after Start, which finds the spawner. As a child of the turret, the ball turns with
    /// it.
    /// </summary>
    public void addBall(SceneObject ball)
    {
        ball_ = true;
        ball.SetParent(Object);
        ball.Position = spawner!.Position;
        ball.Get<Body>().Enabled = false;
        PlaneUtil.setLayer(FieldLayer.Borders, ball);
    }

    public void shooting() => shot = false;

    protected override void Update()
    {
        if (PlaneGameManager.Instance is not { isPause: false } field)
            return;
        Object.Angle += DegreesASecond * Clock.Delta;
        if (!ball_ || shot || field.mainController.enemys.Find(IsStar) is not { } enemy)
            return;
        // Blocks further shots until shooting clears it, 4 seconds later by default.
        shot = true;
        PlaneUtil.CreateSelfDirectedBullet(enemy, spawner!);
        After(ShotSeconds, shooting);
    }

    private static bool IsStar(SceneObject enemy) => enemy is { Exists: true, Name: "EnemyStar" };
}
