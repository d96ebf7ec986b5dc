/*
 * Flies an enemy towards the left border and the ship's height. Act, which the base class calls
 * while enemy and ship live and the game runs, also requests shots and puffs exhaust at random.
 * Start must run the base setup, since Act reads left from it.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>The star enemy.</summary>
public sealed class Enemy_Controller : SmallEnemyBase
{
    private const float NearDistance = 7,
        // World units per 1/35 of a second
        NearStep = 0.01f,
        FarStep = 0.03f,
        PuffsAThirtyFifth = 1 / 6f;

    public Vector2 pos;

    public float distance;
    public float ratio = 2;

    public ref float ShotSeconds => ref ratio;
    public SceneObject? backSpawner1,
        backSpawner2;

    protected override void Start()
    {
        base.Start();
        backSpawner1 = PlaneUtil.getChildFrom("BackSpawner1", Object);
        backSpawner2 = PlaneUtil.getChildFrom("BackSpawner2", Object);
        Init();
    }

    public void Init()
    {
        Object.Name = "EnemyStar";
        score = 10;
    }

    protected override void Act(SceneObject ship)
    {
        ShootAfter(ShotSeconds);
        // Scaling the chance by the elapsed time keeps about 35 / 6, or 6, puffs a second at usual
        // frame rates.
        if (World.Chance.Next() < PuffsAThirtyFifth * Clock.ThirtyFifthsPassed)
            Smoke();
        // Once level with the ship or to its left, the enemy keeps its own height and flies
        // straight on.
        pos = new(left!.Position.X, Position.X > ship.Position.X ? ship.Position.Y : Position.Y);
        distance = Vector2.Distance(Position, ship.Position);
        Position = PlaneUtil.StepTowards(
            Position,
            pos,
            (distance < NearDistance ? NearStep : FarStep) * Clock.ThirtyFifthsPassed
        );
    }

    private void Smoke()
    {
        foreach (var exhaust in (ReadOnlySpan<SceneObject?>)[backSpawner1, backSpawner2, backSpawner])
            if (exhaust != null)
                PlaneUtil.CreateFire(exhaust);
    }
}
