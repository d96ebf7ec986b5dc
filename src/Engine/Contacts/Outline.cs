/*
 * Answers three questions about collider shapes: whether two touch, how one gets out of the other,
 * and where a ray enters. The points form the core, and the radius is added to the distances, so
 * discs, capsules and polygons share the same edge loops. Touches tries the cheap tests first and
 * compares edges only when these don't decide; WayOutOf relies on it before it measures any
 * overlap.
 */
namespace Engine;

/// <summary>The outline of a collider in the world: one point (a disc), two (a capsule) or a closed polygon, all widened by a radius.</summary>
internal readonly struct Outline
{
    /// <summary>
    /// Both include the radius.
    /// </summary>
    public readonly Vector2 Low,
        High;
    private readonly Vector2[] _points;
    private readonly int _count;
    private readonly float _round;
    private readonly bool _upright;

    /// <summary>
    /// Keeps the caller's array without copying it. If the points change later, Low and High no
    /// longer fit them.
    /// </summary>
    public Outline(Vector2[] points, int count, float round, bool isStraightBox)
    {
        (_points, _count, _round, _upright) = (points, count, round, isStraightBox);
        if (count == 1)
        {
            (Low, High) = (points[0] - new Vector2(round), points[0] + new Vector2(round));
            return;
        }
        if (count == 0)
        {
            // With Low above High, the first test in Touches fails against everything, so an
            // outline without points touches nothing.
            Low = new(float.MaxValue);
            High = new(float.MinValue);
            return;
        }
        Vector2 low = points[0],
            high = points[0];
        for (int i = 1; i < count; i++)
            (low, high) = (Vector2.Min(low, points[i]), Vector2.Max(high, points[i]));
        Low = low - new Vector2(round);
        High = high + new Vector2(round);
    }

    public ReadOnlySpan<Vector2> Points => _points.AsSpan(0, _count);
    public float Radius => _round;
    public bool IsDisc => _count == 1;

    /// <summary>
    /// The bounds then count as the exact shape, so Touches needs no edges for two such outlines.
    /// </summary>
    public bool IsUpright => _upright;

    public bool Touches(in Outline other)
    {
        if (Low.X > other.High.X || Low.Y > other.High.Y || High.X < other.Low.X || High.Y < other.Low.Y)
            return false;
        if (_upright && other._upright)
            return true;
        // Two widened shapes touch when their cores are no further apart than both radii together:
        // discs of radius 1 and 2 still touch at distance 3, as 9 <= 9. Comparing squares saves
        // the root.
        float reach = _round + other._round;
        if (_count == 1 && other._count == 1)
            return Vector2.DistanceSquared(_points[0], other._points[0]) <= reach * reach;
        if (_count == 1 && other._upright)
            return DiscOnBox(_points[0], reach, other);
        if (other._count == 1 && _upright)
            return DiscOnBox(other._points[0], reach, this);
        if (_count == 0 || other._count == 0)
            return false;
        // Catches an outline that lies wholly inside the other, where no edges need be near each
        // other. One point is enough, since an outline that is only partly inside has crossing
        // edges, which the loops below find.
        if (other.Contains(_points[0]) || Contains(other._points[0]))
            return true;
        ReadOnlySpan<Vector2> a = Points,
            b = other.Points;
        // The last point joins up with the first. A disc thus has one edge of length 0, and a
        // capsule has its line twice, there and back.
        for (int i = 0; i < a.Length; i++)
        for (int j = 0; j < b.Length; j++)
            if (
                Gap(a[i], a[i + 1 == a.Length ? 0 : i + 1], b[j], b[j + 1 == b.Length ? 0 : j + 1])
                <= reach * reach
            )
                return true;
        return false;
    }

    /// <summary>
    /// Clamping gives the point of the box nearest to the middle, or the middle itself when it lies
    /// inside, with distance 0.
    /// </summary>
    private static bool DiscOnBox(Vector2 middle, float radius, in Outline box) =>
        Vector2.DistanceSquared(middle, Vector2.Clamp(middle, box.Low, box.High)) <= radius * radius;

    /// <summary>Always false for a disc or a capsule.</summary>
    public bool Contains(Vector2 p)
    {
        if (_count < 3)
            return false;
        bool inside = false;
        for (int i = 0, j = _count - 1; i < _count; j = i++)
        {
            Vector2 a = _points[i],
                b = _points[j];
            // Counts the edges to the right of p at its height; an odd number means inside. In a
            // square from 0 to 2, the point (1, 1) has only the edge at X = 2 to its right. Level
            // edges fail the first comparison, so nothing is divided by 0.
            if (a.Y > p.Y != b.Y > p.Y && p.X < (b.X - a.X) * (p.Y - a.Y) / (b.Y - a.Y) + a.X)
                inside = !inside;
        }
        return inside;
    }

    /// <summary>The squared distance of two lines; 0 when they cross.</summary>
    private static float Gap(Vector2 a, Vector2 b, Vector2 c, Vector2 d)
    {
        // Lines that merely meet at an end give a product of 0 and go on to the distances below,
        // where that end yields 0.
        if (Cross(b - a, c - a) * Cross(b - a, d - a) < 0 && Cross(d - c, a - c) * Cross(d - c, b - c) < 0)
            return 0;
        // When two lines don't cross, their shortest distance starts at one of the four ends.
        return MathF.Min(
            MathF.Min(
                Vector2.DistanceSquared(a, Nearest(a, c, d)),
                Vector2.DistanceSquared(b, Nearest(b, c, d))
            ),
            MathF.Min(
                Vector2.DistanceSquared(c, Nearest(c, a, b)),
                Vector2.DistanceSquared(d, Nearest(d, a, b))
            )
        );
    }

    public static Vector2 Nearest(Vector2 p, Vector2 a, Vector2 b)
    {
        var along = b - a;
        float length = along.LengthSquared();
        // The share is clamped so that the point stays between a and b. A line of length 0, as a
        // disc has, gives a instead of a division by 0.
        return length == 0 ? a : a + along * Math.Clamp(Vector2.Dot(p - a, along) / length, 0, 1);
    }

    /// <summary>
    /// Above 0 when b points to the left of a, with Y upwards: (1, 0) and (0, 1) give 1.
    /// </summary>
    public static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    /// <summary>The shortest way out of a wall in which this outline stands; zero when the two don't touch.</summary>
    public Vector2 WayOutOf(in Outline wall)
    {
        if (!Touches(wall))
            return default;
        if (_count == 1)
            return DiscOut(_points[0], _round + wall._round, wall);
        float least = float.MaxValue;
        Vector2 way = default;
        // Tries the edge normals of both outlines and keeps the smallest push in least and way. If
        // any axis shows a gap, there is no overlap to leave.
        if (!Separate(Points, wall, ref least, ref way) && !Separate(wall.Points, wall, ref least, ref way))
            return way;
        return default;
    }

    private static Vector2 DiscOut(Vector2 middle, float radius, in Outline wall)
    {
        var points = wall.Points;
        float least = float.MaxValue;
        Vector2 nearest = default;
        for (int i = 0; i < points.Length; i++)
        {
            var on = Nearest(middle, points[i], points[i + 1 == points.Length ? 0 : i + 1]);
            float d = Vector2.DistanceSquared(middle, on);
            if (d < least)
                (least, nearest) = (d, on);
        }
        float distance = MathF.Sqrt(least);
        bool inside = wall.Contains(middle);
        // On the edge itself there is no direction to divide out, so a fixed one is used.
        if (distance < 1e-5f)
            return new(0, -radius);
        var away = (middle - nearest) / distance;
        // From inside, the disc has to cross the edge first: at depth 1 with radius 2 it moves 3.
        // From outside at distance 1.5 it moves only the missing 0.5.
        return inside ? away * -(distance + radius) : away * (radius - distance);
    }

    /// <summary>Returns true when one of the edges separates the two outlines.</summary>
    private bool Separate(ReadOnlySpan<Vector2> edges, in Outline wall, ref float least, ref Vector2 way)
    {
        for (int i = 0; i < edges.Length; i++)
        {
            var edge = edges[i + 1 == edges.Length ? 0 : i + 1] - edges[i];
            // Normalizing an edge without length would give NaN.
            if (edge.LengthSquared() < 1e-12f)
                continue;
            var axis = Vector2.Normalize(new(edge.Y, -edge.X));
            var (a0, a1) = Spread(axis);
            var (b0, b1) = wall.Spread(axis);
            // How far this outline must move to pass either end of the wall. If it spans 0 to 3
            // and the wall 2 to 10, toHigh is 10 and toLow is 1, so the shorter way is 1 backwards
            // along the axis.
            float toHigh = b1 - a0,
                toLow = a1 - b0;
            if (toHigh <= 0 || toLow <= 0)
                return true;
            if (toHigh < least)
                (least, way) = (toHigh, axis * toHigh);
            if (toLow < least)
                (least, way) = (toLow, axis * -toLow);
        }
        return false;
    }

    private (float Low, float High) Spread(Vector2 axis)
    {
        float low = float.MaxValue,
            high = float.MinValue;
        foreach (var p in Points)
        {
            float at = Vector2.Dot(p, axis);
            (low, high) = (MathF.Min(low, at), MathF.Max(high, at));
        }
        return (low - _round, high + _round);
    }

    /// <summary>
    /// The distance at which a ray first enters the outline (below 0 = never), and the wall's normal there. When the outline
    /// is widened by a radius, only the disc round its first point counts.
    /// </summary>
    public float DistanceAlongRay(Vector2 from, Vector2 way, out Vector2 normal)
    {
        float first = -1;
        normal = default;
        // Here way must have length 1, because the dot product is used as a distance.
        if (_round > 0)
        {
            var to = _points[0] - from;
            float along = Vector2.Dot(to, way),
                aside = to.LengthSquared() - along * along;
            // The squared distance from the disc's middle to the ray's line. From (0, 0) along (1,
            // 0), a middle at (5, 3) with radius 5 gives along 5 and aside 9, so the ray enters at
            // 5 - 4 = 1.
            if (aside > _round * _round)
                return -1;
            float at = along - MathF.Sqrt(_round * _round - aside);
            // The entry lies behind the start, as it does when the ray begins inside the disc.
            if (at < 0)
                return -1;
            normal = Vector2.Normalize(from + way * at - _points[0]);
            return at;
        }
        var points = Points;
        for (int i = 0; i < points.Length; i++)
        {
            Vector2 a = points[i],
                edge = points[i + 1 == points.Length ? 0 : i + 1] - a;
            float slant = Cross(way, edge);
            // A ray parallel to the edge has no single crossing, and slant is the divisor below.
            if (MathF.Abs(slant) < 1e-9f)
                continue;
            // The first is the distance along the ray, in lengths of way; the second is the share
            // of the edge, which is on it only from 0 to 1.
            float at = Cross(a - from, edge) / slant,
                on = Cross(a - from, way) / slant;
            if (at < 0 || on < 0 || on > 1 || (first >= 0 && at >= first))
                continue;
            first = at;
            normal = Vector2.Normalize(new(edge.Y, -edge.X));
            // Turned against the ray, so the result doesn't depend on the order of the points.
            if (Vector2.Dot(normal, way) > 0)
                normal = -normal;
        }
        return first;
    }
}
