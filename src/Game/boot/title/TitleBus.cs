namespace EmberWilds;

/// <summary>Drives from one side of the picture to the other, and comes again.</summary>
public sealed class TitleBus : Component
{
    public Vector2 from,
        to;
    public float seconds;

    /// <summary>Part of the way that lies behind it at first.</summary>
    public float start;

    protected override void Update() =>
        Object.LocalPosition = Vector2.Lerp(from, to, (start + Clock.RealNow / seconds) % 1);
}
