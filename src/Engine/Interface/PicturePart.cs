/*
 * Shortens a picture's box and its texture coordinates by the same share, so that what remains
 * keeps its scale. Fill keeps a share counted from one side, Of does the same for a box without a
 * texture, and Cut keeps what lies within another box. Here y grows upwards but v downwards, so
 * uv0 goes with the upper left corner and uv1 with the lower right one.
 */
namespace Engine;

/// <summary>Cuts away parts of a picture without stretching the rest.</summary>
internal static class PicturePart
{
    public static Box Of(Box box, float filled, Side from)
    {
        Vector2 uv0 = default,
            uv1 = default;
        Fill(ref box, ref uv0, ref uv1, filled, from);
        return box;
    }

    /// <summary>
    /// The share isn't clamped, so callers must keep it from 0 to 1.
    /// </summary>
    public static void Fill(ref Box box, ref Vector2 uv0, ref Vector2 uv1, float filled, Side from)
    {
        Vector2 low = box.Low,
            high = box.High,
            size = box.Size,
            uv = uv1 - uv0;
        switch (from)
        {
            case Side.Left:
                high.X = low.X + size.X * filled;
                uv1.X = uv0.X + uv.X * filled;
                break;
            case Side.Right:
                low.X = high.X - size.X * filled;
                uv0.X = uv1.X - uv.X * filled;
                break;
            // With y from 0 to 100 and v from 0 to 1, a quarter leaves y 0 to 25 and v 0.75 to 1.
            case Side.Bottom:
                high.Y = low.Y + size.Y * filled;
                uv0.Y = uv1.Y - uv.Y * filled;
                break;
            default:
                low.Y = high.Y - size.Y * filled;
                uv1.Y = uv0.Y + uv.Y * filled;
                break;
        }
        box = new(low, high);
    }

    /// <summary>Cuts away what lies outside a box. Returns false when nothing is left of the picture.</summary>
    public static bool Cut(Box box, ref Vector2 a, ref Vector2 c, ref Vector2 uv0, ref Vector2 uv1)
    {
        Vector2 from = new(Math.Max(a.X, box.Low.X), Math.Min(a.Y, box.High.Y)),
            to = new(Math.Min(c.X, box.High.X), Math.Max(c.Y, box.Low.Y));
        // This also catches a picture without width or height, by which the steps below would
        // divide.
        if (from.X >= to.X || from.Y <= to.Y)
            return false;
        Vector2 size = c - a,
            uv = uv1 - uv0;
        (uv0, uv1) = (uv0 + uv * (from - a) / size, uv0 + uv * (to - a) / size);
        (a, c) = (from, to);
        return true;
    }
}
