namespace EmberWilds;

/// <summary>Somebody who walks up to his place once he is switched on.</summary>
public sealed class WalksUp : Component
{
    /// <summary>Where he sets out, seen from his place.</summary>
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
