namespace EmberWilds;

/// <summary>Cogs that strike out of the floor, one after the other, and rest after each round.</summary>
public class Gear_1_Group : HazardGroup
{
    /// <summary>When the player is further away than this, the cogs stop until he enters their zone again.</summary>
    private const float FarthestPlayer = 15;
    private static readonly int[][] RowOfFourPattern = Abreast(rows: 1, length: 4);

    /// <summary>Seconds from one step of the cogs' pattern to the next.</summary>
    public float stopSkip;
    public float sleepTime;

    public bool isStartWaitSleep;
    public SceneObject[] gearArr = [];

    /// <summary>
    /// Whether each object of <see cref="gearArr"/> holds <see cref="groupHasCount"/> cogs that strike together.
    /// </summary>
    public bool isGroup;
    public int groupHasCount;

    [SoundName]
    public string sound = "gear_1";

    /// <summary>Whether a cog at rest is invisible, together with its trough.</summary>
    public bool isNoShowFloor;
    public float sleepTimeTip;

    private Figure[][] _cogs = [];
    private Collider[][] _teeth = [];

    public override void reset()
    {
        base.reset();
        for (int index = 0; index < gearArr.Length; index++)
            Set(index, isNoShowFloor ? "idle_1" : "idle", cuts: false);
        if (isStartWaitSleep && sleepTime > 0)
            sleepTimeTip = sleepTime;
    }

    public void openOne(int index)
    {
        Set(index, "attack", cuts: true);
        Audio_Util.Play(sound, gearArr[index]);
        After(stopTime, () => Withdraw(index));
    }

    protected override void Awake()
    {
        base.Awake();
        _cogs = Array.ConvertAll(gearArr, CogsOf);
        _teeth = Array.ConvertAll(_cogs, cogs => Array.ConvertAll(cogs, cog => cog.Object.Get<Collider>()));
    }

    protected override int[][] PickPattern() =>
        attackType == OneRow ? RowOfFourPattern : OfSeveralRows(attackType);

    protected override void Act(int index) => openOne(index);

    protected override bool Waits()
    {
        if (Util.DistanceToPlayer(Position) > FarthestPlayer)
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
        curActionIdx = (curActionIdx + 1) % Pattern.Length;
        return stopSkip;
    }

    private Figure[] CogsOf(SceneObject holder) =>
        isGroup ? [.. holder.AllBelow<Figure>().Take(groupHasCount)] : [holder.Get<Figure>()];

    private void Set(int index, string state, bool cuts)
    {
        foreach (var cog in _cogs[index])
            cog.Play(state, from: 0);
        foreach (var teeth in _teeth[index])
            teeth.Enabled = cuts;
    }

    /// <summary>Lowers a cog.</summary>
    private void Withdraw(int index)
    {
        if (_teeth[index] is [{ Enabled: true }, ..])
            Set(index, isNoShowFloor ? "back_1" : "back", cuts: false);
    }
}

/// <summary>Stops the cogs when the player reaches the far end of their stretch.</summary>
public class Gear_1_Stop : EventStop
{
    public Gear_1_Group gear1GroupJs;

    protected override IAreaEvent Stopped => gear1GroupJs;
}
