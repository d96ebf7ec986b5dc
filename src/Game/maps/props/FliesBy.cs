namespace EmberWilds;

/// <summary>Overtakes the hero in the sky, however fast he drives, and is gone. It sets out when it is switched on.</summary>
public sealed class FliesBy : Component
{
    /// <summary>Seen from the hero.</summary>
    public Vector2 from,
        to;
    public float seconds = 6;

    private float _flown;

    protected override void OnEnable() => _flown = 0;

    protected override void Update()
    {
        _flown += Clock.Delta;
        if (_flown >= seconds)
            Object.Active = false;
        else
            Position = Registry.Hero.Position + Vector2.Lerp(from, to, _flown / seconds);
    }
}
