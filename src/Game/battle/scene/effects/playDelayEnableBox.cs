namespace EmberWilds;

/// <summary>Opens and closes the colliders of its object by the game's clock: what lies on the floor hurts nobody during a pause.</summary>
public class playDelayEnableBox : Component
{
    private const float Off = -1;

    /// <summary>Seconds until it opens.</summary>
    public float openDelayTime = Off;

    /// <summary>Seconds until it closes; -1 = never.</summary>
    public float closeDelayTime = Off;

    /// <summary>Seconds until all inside are touched anew; -1 = never.</summary>
    public float openSkipTime = Off;

    /// <summary>What is left of <see cref="openDelayTime"/>.</summary>
    public float openDelayTimeTip = Off;

    /// <summary>What is left of <see cref="closeDelayTime"/>.</summary>
    public float closeDelayTimeTip = Off;

    /// <summary>What is left of <see cref="openSkipTime"/>.</summary>
    public float openSkipTimeTip = Off;

    private Collider? _polygon,
        _box,
        _circle;
    private bool isInit;

    public void init()
    {
        if (isInit)
            return;
        isInit = true;
        _polygon = Own(ColliderShape.Polygon);
        _box = Own(ColliderShape.Box);
        _circle = Own(ColliderShape.Circle);
    }

    public void reset()
    {
        openDelayTimeTip = openDelayTime;
        closeDelayTimeTip = closeDelayTime;
        openSkipTimeTip = openSkipTime;
        Switch(isOpen: openDelayTime == Off);
    }

    public void openBox() => Switch(true);

    public void closeBox() => Switch(false);

    protected override void Start() => reset();

    protected override void OnSpawned() => reset();

    protected override void Update()
    {
        if (openDelayTimeTip != Off)
        {
            if (RunsOut(ref openDelayTimeTip))
                openBox();
        }
        else if (openSkipTime != Off)
            TouchAnew();
        if (RunsOut(ref closeDelayTimeTip))
            closeBox();
    }

    /// <summary>What a frame is late counts for the next round, so that the pace is the same on every display.</summary>
    private void TouchAnew()
    {
        openSkipTimeTip -= Clock.Delta;
        if (openSkipTimeTip > 0)
            return;
        openSkipTimeTip += openSkipTime;
        closeBox();
        openBox();
    }

    /// <summary>Counts a running time down; true once, at its end.</summary>
    private bool RunsOut(ref float seconds)
    {
        if (seconds == Off)
            return false;
        seconds -= Clock.Delta;
        if (seconds > 0)
            return false;
        seconds = Off;
        return true;
    }

    private void Switch(bool isOpen)
    {
        init();
        _polygon?.Enabled = isOpen;
        _box?.Enabled = isOpen;
        _circle?.Enabled = isOpen;
    }

    private Collider? Own(ColliderShape shape) =>
        Object.Components.OfType<Collider>().FirstOrDefault(box => box.Shape == shape);
}
