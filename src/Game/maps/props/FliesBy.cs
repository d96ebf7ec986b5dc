namespace EmberWilds;

/// <summary>An object that flies past the player in the sky and disappears.</summary>
public sealed class FliesBy : Component
{
    /// <summary>Where the flight begins and ends, as offsets from the player.</summary>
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
