namespace EmberWilds;

/// <summary>A person who walks to his place when he is switched on.</summary>
public sealed class WalksUp : Component
{
    /// <summary>Where the person starts, as an offset from the usual place.</summary>
    public Vector2 from;
    public float seconds = 3;

    protected override void Start()
    {
        var (figure, place) = (Object.Get<Figure>(), Position);
        Position += from;
        figure.Play("move");
        World.Tweens.Move(Object, place, seconds).Ease(Ease.Linear).Then(() => figure.Play("idle"));
    }
}
