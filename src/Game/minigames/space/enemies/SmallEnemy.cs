namespace EmberWilds.SpaceShooter;

public sealed class SmallEnemy : HomingEnemy
{
    private const float ShortestLook = 0.1f,
        LongestLook = 1;

    public float active;

    /// <summary>The time since the last puff of smoke, in units of 1/35 of a second.</summary>
    public float count;

    /// <summary>The time between two puffs of smoke, in units of 1/35 of a second.</summary>
    public int top;

    protected override void Start()
    {
        base.Start();
        Init();
    }

    public void Init()
    {
        Prepare("SmallEnemy", points: 2);
        active = Util.rndFloat(ShortestLook, LongestLook);
        top = Util.rndInt(17, 20);
        // Without a set speed, the enemy keeps its random one
        if (moveSpeed > 0)
            speed = moveSpeed;
        GoActive();
    }

    protected override void Hunt()
    {
        count += Clock.ThirtyFifthsPassed;
        if (count > top)
        {
            count = 0;
            Smoke();
        }
        LookAgainAfter(active);
    }
}
