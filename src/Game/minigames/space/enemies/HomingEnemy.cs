/*
 * Flies an enemy towards the place where it last saw the ship, not towards the ship itself. Each
 * frame Act turns it to face the ship, calls the subclass's Hunt and takes a step to pos. Hunt is
 * expected to call LookAgainAfter, whose timer runs GoActive to refresh pos.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>What shell enemies and small enemies have in common.</summary>
public abstract class HomingEnemy : SmallEnemyBase
{
    private const float SlowestStep = 0.015f,
        FastestStep = 0.04f;

    public Vector2 pos;

    public bool go;

    /// <summary>In units per 1/35 of a second.</summary>
    public float speed;

    protected void Prepare(string name, int points)
    {
        Object.Name = name;
        score = points;
        speed = Util.rndFloat(SlowestStep, FastestStep);
    }

    public void GoActive()
    {
        go = false;
        if (player != null)
            pos = player.Position;
    }

    protected void LookAgainAfter(float seconds)
    {
        // go is true while a look is pending, so calls in each frame start just one timer.
        if (go)
            return;
        go = true;
        After(seconds, GoActive);
    }

    protected override void Act(SceneObject ship)
    {
        PlaneUtil.LookAt2D(Object, ship);
        Hunt();
        Position = PlaneUtil.StepTowards(Position, pos, speed * Clock.ThirtyFifthsPassed);
        // enemies that fly lower are drawn in front
        PlaneUtil.setThisZ(Object, furtherUp: 0);
    }

    protected abstract void Hunt();

    protected void Smoke()
    {
        if (backSpawner != null)
            PlaneUtil.CreateFire(backSpawner);
    }
}
