namespace EmberWilds;

public sealed class TitleBus : Component
{
    public Vector2 from,
        to;
    public float seconds;

    /// <summary>The part of the way that is already done at the start, from 0 to 1.</summary>
    public float start;

    protected override void Update() =>
        Object.LocalPosition = Vector2.Lerp(from, to, (start + Clock.RealNow / seconds) % 1);
}
