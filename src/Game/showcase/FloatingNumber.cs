/*
 * Draws a short text that rises from a place, settles a little lower and fades out. Show sets it
 * going, Update moves it by its age, and Draw works out size and opacity from that same age. When
 * its time is up it only switches its object off, so ShowcaseFight can find it idle and show it
 * again.
 */
namespace EmberWilds.Showcase;

/// <summary>A number that pops up over someone, and falls and fades within a moment.</summary>
public sealed class FloatingNumber : Drawable
{
    private const float Seconds = 0.7f;

    private string _text = "";
    private bool _big;
    private float _age;
    private Vector2 _from;

    public override Pass Passes => Pass.Over;

    protected override void Awake() => Layer = "live_up_idx";

    /// <summary>
    /// Sets every field anew, because the object may still hold the text, age and place of an
    /// earlier number.
    /// </summary>
    public void Show(Vector2 at, string text, Colour colour, bool big)
    {
        (_text, _big, _age, _from, Tint) = (text, big, 0, at, colour);
        Object.Position = at;
        Object.Active = true;
    }

    protected override void Update()
    {
        _age += Clock.Delta;
        if (_age >= Seconds)
        {
            Object.Active = false;
            return;
        }
        float t = _age / Seconds;
        // The height peaks at 0.5 about halfway through, sinks to about 0.465 at t = 0.625 and
        // stays there, while the sideways drift goes on to 0.12.
        Object.Position = _from + new Vector2(t * 0.12f, 0.5f * MathF.Sin(MathF.Min(t * 1.6f, 1) * MathF.PI * 0.62f));
    }

    public override void Draw(QuadBatch batch, Pass pass)
    {
        // 24 and 32 pixels high at 720 lines; a critical hit leans a little
        float unit = Units.PixelsInWorld,
            t = _age / Seconds,
            pop = 1 + 0.5f * MathF.Max(0, 1 - _age / 0.12f);
        // The pop starts at 1.5 times the size and is back to 1 after 0.12 seconds.
        var place =
            Matrix3x2.CreateScale(pop / unit, -pop / unit)
            * Matrix3x2.CreateRotation(_big ? 0.09f : 0)
            * Matrix3x2.CreateTranslation(Position);
        // Opacity stays full for the first two thirds of the time, then falls evenly to nothing.
        World.Fonts.Draw(
            batch,
            _text,
            new TextStyle(Face.Black, _big ? 32 : 24, Ink: 2.4f),
            place,
            Tint.Fade(Math.Min(1, (1 - t) * 3)),
            batch.View.M11 / unit
        );
    }
}
