namespace EmberWilds;

/// <summary>
/// Fades the pictures of a gate, a barrier or a sign. The object itself appears and disappears at once, so that a
/// fading gate stops nobody.
/// </summary>
public sealed class FadingThing : Component
{
    private const float Seconds = 0.25f;

    private (Sprite Picture, float Alpha)[] _pictures = [];

    protected override void Awake() =>
        _pictures = [.. Object.AllBelow<Sprite>().Select(picture => (picture, picture.Tint.A))];

    protected override void OnEnable()
    {
        foreach (var (picture, alpha) in _pictures)
        {
            picture.Tint = picture.Tint with { A = 0 };
            World.Tweens.Fade(picture, alpha, Seconds);
        }
    }

    protected override void OnDisable()
    {
        if (!Exists || Object.Parent is not { ActiveInHierarchy: true } area)
            return;
        foreach (var (picture, _) in _pictures)
            if (picture.Exists && WasSeen(picture))
                LeaveTrace(picture, area);
    }

    /// <summary>Whether the picture was visible until this object was switched off.</summary>
    private bool WasSeen(Sprite picture)
    {
        for (var at = picture.Object; at != Object; at = at.Parent!)
            if (!at.Active)
                return false;
        return picture.Enabled;
    }

    private void LeaveTrace(Sprite picture, SceneObject area)
    {
        var from = picture.Object;
        var trace = new SceneObject(World, "fading trace", area)
        {
            Position = from.Position,
            Angle = from.Angle,
            Scale = from.Scale,
        };
        var copy = trace.Add(picture is WideSprite ? new WideSprite() : new Sprite());
        (copy.Art, copy.UnitsInOne, copy.Stretch) = (picture.Art, picture.UnitsInOne, picture.Stretch);
        (copy.FlipX, copy.FlipY, copy.Tint) = (picture.FlipX, picture.FlipY, picture.Tint);
        (copy.Pass, copy.Layer, copy.Order) = (picture.Pass, picture.Layer, picture.Order);
        World.Tweens.Fade(copy, toAlpha: 0, Seconds).Then(trace.Destroy);
    }
}
