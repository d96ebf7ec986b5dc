namespace EmberWilds.SpaceShooter;

/// <summary>
/// What shell enemies and small enemies have in common: they turn to the ship, and fly to where it was when they
/// last looked.
/// </summary>
public abstract class HomingEnemy : SmallEnemyBase
{
    private const float SlowestStep = 0.015f,
        FastestStep = 0.04f;

    /// <summary>The place to which the enemy flies now.</summary>
    public Vector2 pos;

    /// <summary>Whether the next look at the ship is planned.</summary>
    public bool go;

    /// <summary>The enemy's speed, in units per 1/35 of a second.</summary>
    public float speed;

    /// <summary>Gives the enemy its name, its score and a random speed.</summary>
    protected void Prepare(string name, int points)
    {
        Object.Name = name;
        score = points;
        speed = Util.rndFloat(SlowestStep, FastestStep);
    }

    /// <summary>Looks where the ship is, and flies there until the next look.</summary>
    public void GoActive()
    {
        go = false;
        if (player != null)
            pos = player.Position;
    }

    /// <summary>Plans the next look at the ship, unless one is planned already.</summary>
    protected void LookAgainAfter(float seconds)
    {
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

    /// <summary>Leaves exhaust behind the enemy.</summary>
    protected void Smoke()
    {
        if (backSpawner != null)
            PlaneUtil.CreateFire(backSpawner);
    }
}
