/*
 * Sorts the caller's points in place, walks them forwards for one side of the outline and
 * backwards for the other, and returns the number of corners written to hull, which needs room for
 * one more than there are points.
 */
namespace Engine;

/// <summary>The convex outline around points.</summary>
internal static class Hull
{
    public static int Around(Span<Vector2> points, Vector2[] hull)
    {
        points.Sort(static (a, b) => a.X != b.X ? a.X.CompareTo(b.X) : a.Y.CompareTo(b.Y));
        int n = 0;
        for (int pass = 0; pass < 2; pass++)
        {
            int start = n;
            for (int i = 0; i < points.Length; i++)
            {
                var p = points[pass == 0 ? i : points.Length - 1 - i];
                // Drops the last corner unless the way turns left there, so points on a straight
                // edge go too.
                while (n - start >= 2 && Outline.Cross(hull[n - 1] - hull[n - 2], p - hull[n - 2]) <= 0)
                    n--;
                hull[n++] = p;
            }
            // The last point of each pass is also the first of the other, so it is taken off here.
            n--;
        }
        return n;
    }
}
