namespace EmberWilds.SpaceShooter;

/// <summary>The shell enemy.</summary>
public sealed class Shell_Enemy_Controller : HomingEnemy
{
    // The first number is the chance of a puff of exhaust in 1/35 of a second; the others are seconds
    private const float PuffsAThirtyFifth = 1 / 9f,
        ShortestHop = 0.1f,
        LongestHop = 1;

    public float ratio = 2;

    public ref float ShotSeconds => ref ratio;

    protected override void Start()
    {
        base.Start();
        Init();
    }

    public void Init() => Prepare("Shell", points: 15);

    protected override void Hunt()
    {
        if (World.Chance.Next() < PuffsAThirtyFifth * Clock.ThirtyFifthsPassed)
            Smoke();
        LookAgainAfter(Util.rndFloat(ShortestHop, LongestHop));
        ShootAfter(ShotSeconds);
    }
}
