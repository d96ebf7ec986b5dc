namespace EmberWilds.SpaceShooter;

/// <summary>What shells and chasers share: they turn to the ship, and fly to where it was at their last look.</summary>
public abstract class HomingEnemy : SmallEnemyBase
{
    private const float SlowestStep = 0.015f,
        FastestStep = 0.04f;

    /// <summary>Where it flies to now.</summary>
    public Vector2 pos;

    /// <summary>A new look is on its way.</summary>
    public bool go;

    /// <summary>Units in a frame of 35 a second.</summary>
    public float speed;

    /// <summary>Gives it its name, its score and a speed by lot.</summary>
    protected void Prepare(string name, int points)
    {
        Object.Name = name;
        score = points;
        speed = Util.rndFloat(SlowestStep, FastestStep);
    }

    /// <summary>Looks for the ship, and flies there until the next look.</summary>
    public void GoActive()
    {
        go = false;
        if (player != null)
            pos = player.Position;
    }

    /// <summary>It aims at the ship anew in so many seconds, unless it is about to.</summary>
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
        // what flies lower is drawn in front
        PlaneUtil.setThisZ(Object, furtherUp: 0);
    }

    protected abstract void Hunt();

    /// <summary>It leaves exhaust behind.</summary>
    protected void Smoke()
    {
        if (backSpawner != null)
            PlaneUtil.CreateFire(backSpawner);
    }
}
