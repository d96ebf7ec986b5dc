/*
 * Walks along roadGroup on a timer, bringing one floor and sending away the one before it.
 * Subclasses decide through Runs and SecondsApart whether and how fast this goes, and what
 * entering the zone starts.
 */
namespace EmberWilds;

/// <summary>A row of broken floors that come and go, again and again.</summary>
public abstract class FloorFailure : FoundryEvent, IAreaEvent
{
    public const string Advice = "前面亮起蓝格就能踩，脚下的几秒后就沉";
    private const float FirstSeconds = 3;

    public SceneObject[] roadGroup = [];

    public float checkTip = FirstSeconds;

    public int curGroupIdx;

    protected abstract bool Runs { get; }
    protected abstract float SecondsApart { get; }

    public abstract void startEvent();

    public virtual void reset()
    {
        CallOffSteps();
        (checkTip, curGroupIdx) = (FirstSeconds, 0);
        foreach (var road in roadGroup)
            FloorOf(road).reset();
        SwitchZone(isOn: true);
    }

    protected static M_bigPit_floor_fly_1 FloorOf(SceneObject road) => road.Get<M_bigPit_floor_fly_1>();

    protected virtual void Bring(SceneObject road) => FloorOf(road).startFly();

    protected virtual void SendAway(SceneObject road) => FloorOf(road).startFlyBack();

    protected override void PlayerEnters() => startEvent();

    protected override void Update()
    {
        // While Runs is false the countdown isn't touched either, so it later goes on from where
        // it stood.
        if (!Runs || (checkTip -= Elapsed) > 0)
            return;
        checkTip = SecondsApart;
        if (curGroupIdx < roadGroup.Length)
            Bring(roadGroup[curGroupIdx]);
        if (curGroupIdx > 0)
            SendAway(roadGroup[curGroupIdx - 1]);
        // The index has one turn past the last floor, which only sends that floor away: three
        // floors give 0, 1, 2, 3, then 0.
        curGroupIdx = (curGroupIdx + 1) % (roadGroup.Length + 1);
    }
}
