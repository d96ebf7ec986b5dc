namespace EmberWilds;

/// <summary>Opens and closes the colliders of its object by the game's clock.</summary>
public class playDelayEnableBox : Component
{
    private const float Off = -1;

    /// <summary>Seconds until the colliders open; -1 = they are open at once.</summary>
    public float openDelayTime = Off;

    /// <summary>Seconds until the colliders close; -1 = never.</summary>
    public float closeDelayTime = Off;

    /// <summary>Every so many seconds the colliders touch everybody inside anew; -1 = never.</summary>
    public float openSkipTime = Off;
    public float openDelayTimeTip = Off;
    public float closeDelayTimeTip = Off;
    public float openSkipTimeTip = Off;

    /// <summary>Seconds until the colliders next touch those who stand in them; null if they won't.</summary>
    public float? SecondsUntilTouch =>
        openDelayTimeTip != Off ? openDelayTimeTip
        : openSkipTime != Off ? openSkipTimeTip
        : null;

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

    protected override void Awake() => reset();

    protected override void OnSpawned() => reset();

    protected override void Update()
    {
        if (openDelayTimeTip != Off)
        {
            if (CountDown(ref openDelayTimeTip))
                openBox();
        }
        else if (openSkipTime != Off)
            TouchAnew();
        if (CountDown(ref closeDelayTimeTip))
            closeBox();
    }

    private void TouchAnew()
    {
        openSkipTimeTip -= Clock.Delta;
        if (openSkipTimeTip > 0)
            return;
        openSkipTimeTip += openSkipTime;
        closeBox();
        openBox();
    }

    private bool CountDown(ref float seconds)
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
