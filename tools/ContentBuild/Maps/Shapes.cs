/*
 * Reads numbers, places, boxes and outlines from the text of attributes, reshapes outlines, and
 * writes places back as text. Malformed text ends in a FormatException, which the build reports as
 * a fault of the file. Outlines are arrays of corners whose last point is joined to the first
 * without being repeated, with y upwards.
 */
using System.Globalization;
using System.Numerics;

namespace ContentBuild.Maps;

/// <summary>A rectangle on the ground, in world units with y upwards.</summary>
internal readonly record struct Footprint(float Left, float Low, float Right, float High)
{
    public float Width => Right - Left;
    public float Depth => High - Low;
    public Vector2 Middle => new((Left + Right) / 2, (Low + High) / 2);

    public Footprint Grown(float by) => new(Left - by, Low - by, Right + by, High + by);

    /// <summary>
    /// Points on the edge count as inside.
    /// </summary>
    public bool Holds(Vector2 p) => p.X >= Left && p.X <= Right && p.Y >= Low && p.Y <= High;

    public Vector2[] Corners => [new(Left, Low), new(Right, Low), new(Right, High), new(Left, High)];
}

internal static class Shapes
{
    public static float[] Numbers(string text)
    {
        // Spaces and commas separate alike and empty pieces are dropped, so a blank text gives an
        // empty array and not an error.
        string[] parts = text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        var numbers = new float[parts.Length];
        for (int i = 0; i < parts.Length; i++)
            if (!float.TryParse(parts[i], CultureInfo.InvariantCulture, out numbers[i]))
                throw new FormatException($"\"{parts[i]}\" is no number");
        return numbers;
    }

    public static float Number(string text) =>
        Numbers(text) is [var number] ? number : throw new FormatException($"\"{text}\" must be one number");

    /// <summary>
    /// Each part between commas must hold exactly two numbers, so an empty text or a trailing comma
    /// is refused.
    /// </summary>
    public static bool ArePlaces(string text) =>
        text.Split(',')
            .All(p =>
                p.Split(' ', StringSplitOptions.RemoveEmptyEntries) is [var x, var y]
                && float.TryParse(x, CultureInfo.InvariantCulture, out _)
                && float.TryParse(y, CultureInfo.InvariantCulture, out _)
            );

    /// <summary>Such as "1 2, 3 4".</summary>
    public static Vector2[] Places(string text) =>
        ArePlaces(text)
            ? text.Split(',').Select(Numbers).Select(n => new Vector2(n[0], n[1])).ToArray()
            : throw new FormatException($"\"{text}\" must be places like \"3 4, 5 6.2\"");

    /// <summary>"x y width height".</summary>
    public static Footprint Box(string text) =>
        Numbers(text) is [var x, var y, var w, var h]
            ? new(x, y, x + w, y + h)
            : throw new FormatException($"\"{text}\" must be a box like \"x y width height\"");

    /// <summary>A rectangle, or an outline through places, which is smooth unless it has hard corners.</summary>
    public static Vector2[] Area(string text, bool hasHardCorners = false) =>
        !text.Contains(',') ? Box(text).Corners
        : hasHardCorners ? Places(text)
        : Smooth(Places(text), closed: true);

    /// <summary>
    /// Gives 14 points for each piece between neighbouring points: three points make 42 when closed
    /// and 29 when open. A closed line wraps around for its neighbours, while an open one repeats
    /// its end points.
    /// </summary>
    public static Vector2[] Smooth(Vector2[] points, bool closed)
    {
        const int Steps = 14;
        int count = points.Length;
        Vector2 At(int i) => closed ? points[(i + count) % count] : points[Math.Clamp(i, 0, count - 1)];
        var curve = new List<Vector2>();
        for (int i = 0; i < (closed ? count : count - 1); i++)
        {
            // The curve from b to c; the points before and after it decide how it bends (a Catmull-Rom spline)
            Vector2 a = At(i - 1),
                b = At(i),
                c = At(i + 1),
                d = At(i + 2);
            for (int k = 0; k < Steps; k++)
            {
                // t stops at 13/14, because the end of a piece is the start of the next one. An
                // open line has no next piece, so its last point is added after the loop.
                float t = (float)k / Steps;
                curve.Add(
                    0.5f
                        * (
                            2 * b
                            + (c - a) * t
                            + (2 * a - 5 * b + 4 * c - d) * t * t
                            + (3 * b - a - 3 * c + d) * t * t * t
                        )
                );
            }
        }
        if (!closed)
            curve.Add(points[^1]);
        return [.. curve];
    }

    /// <summary>
    /// Needs at least one point, since Aggregate without a seed throws on an empty array.
    /// </summary>
    public static Footprint Bounds(Vector2[] points)
    {
        var (low, high) = (points.Aggregate(Vector2.Min), points.Aggregate(Vector2.Max));
        return new(low.X, low.Y, high.X, high.Y);
    }

    /// <summary>
    /// Sums up twice the signed area, which is negative for a clockwise outline as y points
    /// upwards. The corners of a unit square from Footprint.Corners give 2, so they run
    /// anticlockwise.
    /// </summary>
    public static bool IsClockwise(Vector2[] outline)
    {
        float area = 0;
        for (int i = 0, j = outline.Length - 1; i < outline.Length; j = i++)
            area += outline[j].X * outline[i].Y - outline[i].X * outline[j].Y;
        return area < 0;
    }

    /// <summary>In degrees, clockwise as on the screen.</summary>
    public static float Clockwise(Vector2 way) => -MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;

    public static Vector2[] Band(Vector2[] line, float width)
    {
        var left = new Vector2[line.Length];
        var right = new Vector2[line.Length];
        for (int i = 0; i < line.Length; i++)
        {
            // The direction at a point goes from its predecessor to its successor; at the ends,
            // the point itself stands in for the missing one.
            var along = line[Math.Min(i + 1, line.Length - 1)] - line[Math.Max(i - 1, 0)];
            var aside = Vector2.Normalize(new(-along.Y, along.X)) * (width / 2);
            (left[i], right[i]) = (line[i] + aside, line[i] - aside);
        }
        return [.. left, .. right.Reverse()];
    }

    /// <summary>At random places, pieces of the edge are missing.</summary>
    public static Vector2[] Crumbled(Vector2[] outline, Random dice)
    {
        // In pixels
        const int Pixels = 5;
        const float Step = Pixels / Engine.Units.PixelsPerWorldUnit;
        float Between(float least, float most) => least + (most - least) * dice.NextSingle();
        // The vector (along.Y, -along.X) points to the right of the way, which is inside only for
        // a clockwise outline; otherwise it is turned round.
        var inside = IsClockwise(outline) ? 1 : -1;
        var crumbled = new List<Vector2>();
        // All but lean are in pixels: whole is the edge left before the next bite, at the way gone
        // within the bite. A length of 0 means that the next bite has yet to be rolled.
        float whole = Between(20, 90),
            at = 0,
            length = 0,
            depth = 0,
            lean = 1;
        foreach (var (place, along) in Walk([.. outline, outline[0]], Step, first: 0))
        {
            if ((whole -= Pixels) > 0)
            {
                crumbled.Add(place);
                continue;
            }
            if (length == 0)
                (at, length, depth, lean) = (0, Between(34, 86), Between(5, 13), Between(0.6f, 1.6f));
            at += Pixels;
            // The sine takes the bite from 0 to its full depth and back, and the root makes its
            // sides steep. A lean above 1 moves the deepest spot towards the end: 1.6 puts it at
            // about 65 percent of the length. Max is needed because the sine of pi comes out
            // slightly below zero, and its root would be NaN.
            float bite =
                depth
                * MathF.Sqrt(MathF.Max(0, MathF.Sin(MathF.PI * MathF.Pow(Math.Min(at / length, 1), lean))));
            crumbled.Add(
                place + new Vector2(along.Y, -along.X) * (inside * bite / Engine.Units.PixelsPerWorldUnit)
            );
            if (at < length)
                continue;
            length = 0;
            // In one case of three the next bite follows at once.
            whole = dice.Next(3) == 0 ? 0 : Between(16, 130);
        }
        return [.. crumbled];
    }

    /// <summary>Places on a line at equal distances, each with the line's direction there.</summary>
    public static IEnumerable<(Vector2 At, Vector2 Along)> Walk(Vector2[] line, float step, float first)
    {
        float next = first;
        for (int i = 1; i < line.Length; i++)
        {
            var way = line[i] - line[i - 1];
            float length = way.Length();
            // What is left of a step carries over the corner: with step 3 and two pieces of length
            // 4, the places lie at 0 and 3 on the first and at 2 on the second. A place exactly on
            // a corner belongs to the next piece, so the end of the line is not returned.
            for (; next < length; next += step)
                yield return (line[i - 1] + way * (next / length), way / length);
            next -= length;
        }
    }

    /// <summary>
    /// At most five decimals, in the invariant culture that Numbers reads: 2.50 becomes "2.5".
    /// </summary>
    public static string Text(float v) => Math.Round(v, 5).ToString("0.#####", CultureInfo.InvariantCulture);

    public static string Text(Vector2 v) => $"{Text(v.X)} {Text(v.Y)}";

    public static string Text(IEnumerable<Vector2> points) => string.Join(", ", points.Select(Text));
}
