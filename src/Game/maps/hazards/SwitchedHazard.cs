namespace EmberWilds;

/// <summary>A gust or a laser beam that its group switches on and off.</summary>
public class SwitchedHazard : Component
{
    public Figure source;

    /// <summary>The animations of the hazard's source: while the hazard is on, and while it is off.</summary>
    public string whenOn = "",
        whenOff = "";
    public float warnSeconds;

    private float _secondsOn;
    private Collider _harm;

    protected override void OnEnable()
    {
        _secondsOn = 0;
        _harm = Object.Get<Collider>();
        _harm.Enabled = false;
        source.Play(whenOn, from: 0);
    }

    protected override void OnDisable()
    {
        if (source.Exists)
            source.Play(whenOff);
    }

    protected override void Update()
    {
        _secondsOn += Clock.Delta;
        _harm.Enabled = _secondsOn >= warnSeconds;
    }
}
