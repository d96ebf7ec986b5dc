namespace EmberWilds;

/// <summary>Cogs that strike out of the floor, one after the other, and rest after each round.</summary>
public class Gear_1_Group : HazardGroup
{
    /// <summary>They stop when the player is further off; their zone starts them again.</summary>
    private const float FarthestPlayer = 15;
    private static readonly int[][] groupType7 = Abreast(rows: 1, length: 4);

    /// <summary>Seconds between two steps, and of the rest after a round.</summary>
    public float stopSkip,
        sleepTime;

    /// <summary>They begin with a rest.</summary>
    public bool isStartWaitSleep;
    public SceneObject[] gearArr = [];

    /// <summary>Each object of <see cref="gearArr"/> holds <see cref="groupHasCount"/> cogs that strike together.</summary>
    public bool isGroup;
    public int groupHasCount;

    /// <summary>Nothing is seen of a cog at rest, not even its trough.</summary>
    public bool isNoShowFloor;

    /// <summary>What is left of the rest.</summary>
    public float sleepTimeTip;

    /// <summary>For each object of <see cref="gearArr"/> the cogs that it stands for.</summary>
    private (Figure Look, Collider Teeth)[][] _cogs = [];

    public override void reset()
    {
        base.reset();
        foreach (var (look, teeth) in _cogs.SelectMany(together => together))
        {
            look.Play(isNoShowFloor ? "idle_1" : "idle");
            teeth.Enabled = false;
        }
        if (isStartWaitSleep && sleepTime > 0)
            sleepTimeTip = sleepTime;
    }

    public void openOne(int index)
    {
        foreach (var (look, teeth) in _cogs[index])
        {
            look.Play("attack", from: 0);
            teeth.Enabled = true;
        }
        Audio_Util.Play("gear_1");
        After(stopTime, () => Withdraw(index));
    }

    protected override void Awake()
    {
        base.Awake();
        _cogs = Array.ConvertAll(gearArr, CogsOf);
    }

    protected override int[][] PickPattern() => attackType == 7 ? groupType7 : OfSeveralRows(attackType);

    protected override void Act(int index) => openOne(index);

    protected override bool Waits()
    {
        if (Util.fromToPlayer(Position) > FarthestPlayer)
        {
            reset();
            return true;
        }
        if (sleepTimeTip <= 0)
            return false;
        sleepTimeTip -= Clock.RealDelta;
        return true;
    }

    protected override float MoveOn()
    {
        if (curActionIdx == LastStep && sleepTime > 0)
            sleepTimeTip = sleepTime;
        curActionIdx = (curActionIdx + 1) % curGroupType.Length;
        return stopSkip;
    }

    private (Figure, Collider)[] CogsOf(SceneObject holder)
    {
        var looks = isGroup ? holder.AllBelow<Figure>().Take(groupHasCount) : [holder.Get<Figure>()];
        return [.. looks.Select(look => (look, look.Object.Get<Collider>()))];
    }

    /// <summary>A cog that a reset has put to rest stays down: its way back begins above the floor.</summary>
    private void Withdraw(int index)
    {
        foreach (var (look, teeth) in _cogs[index])
        {
            if (teeth.Enabled)
                look.Play(isNoShowFloor ? "back_1" : "back");
            teeth.Enabled = false;
        }
    }
}

/// <summary>The far end of a stretch of cogs: they come to rest behind the player.</summary>
public class Gear_1_Stop : EventStop
{
    public Gear_1_Group gear1GroupJs;

    protected override IAreaEvent Stopped => gear1GroupJs;
}
