/*
 * Draws two slanted bands at a place worked out from the real-time clock alone, so nothing is
 * stored between frames.
 */
namespace Engine;

/// <summary>A stripe of light that crosses its parent every few seconds, to draw the player's eye.</summary>
public sealed class Gleam : Widget
{
    private const float Every = 5,
        Crossing = 0.7f,
        Broad = 22,
        Lean = 14;

    internal override void Resize(Vector2 size, bool fixedWidth) => Size = size;

    protected internal override void Draw(Canvas canvas)
    {
        // 0.35 seconds into a 5-second round gives 0.5; from 0.7 seconds on it is at least 1 and
        // nothing is drawn.
        float t = Clock.RealNow % Every / Crossing;
        if (t >= 1 || Object.FindInParents<Button>() is { IsLit: false })
            return;
        var area = Area;
        canvas.Clip(area);
        // At width 100 the left edge runs from -36 to 122, outside the clip at both ends.
        float x = area.Low.X - Broad - Lean + (area.Size.X + 2 * Broad + Lean) * t;
        canvas.Fill(new(new(x, area.Low.Y), new(x + Broad, area.High.Y)), Lean, new(1, 1, 1, 0.16f));
        canvas.Fill(
            new(new(x + Broad * 0.6f, area.Low.Y), new(x + Broad * 0.85f, area.High.Y)),
            Lean,
            new(1, 1, 1, 0.22f)
        );
    }
}
