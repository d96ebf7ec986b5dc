/*
 * Copies the hero's figure as it looks at one moment, then fades the copy for 0.3 seconds and
 * hands its object back to the pool.
 */
namespace EmberWilds;

/// <summary>The hero's picture of a moment ago, which fades where he was.</summary>
public sealed class Afterimage : Component
{
    private const float Seconds = 0.3f;
    private const int Behind = 5;
    private static readonly Colour Glow = Colour.Parse("7FE9FF").Fade(0.45f);

    public Figure figure;

    private float _age;

    /// <summary>
    /// Pooled objects are used again, so the age must restart here along with the pose and tint.
    /// </summary>
    public void Show(Figure body)
    {
        Position = body.Position;
        Object.Scale = body.Object.Scale;
        figure.Kind = body.Kind;
        figure.Play(body.State, body.Progress);
        figure.Order = body.Order - Behind;
        figure.Tint = Glow;
        _age = 0;
    }

    protected override void Update()
    {
        _age += Clock.Delta;
        if (_age >= Seconds)
            UltimatePool.despawn(Object);
        else
            figure.Tint = Glow.Fade(1 - _age / Seconds);
    }
}
