namespace EmberWilds;

/// <summary>Works out where the shots of a volley begin, and where a bouncing shot goes.</summary>
public static class ShootUtil
{
    private static readonly List<RayHit> Hits = [];

    /// <param name="angle">By how many degrees the shots are turned away from the target, counter-clockwise.</param>
    public static void SingleShootArrowPosAndDirection(
        Vector2 start,
        Vector2 target,
        int count,
        float angle,
        float spacing,
        List<Vector2> starts,
        List<Vector2> directions
    )
    {
        var direction = Unit(
            Vector2.TransformNormal(target - start, Matrix3x2.CreateRotation(angle * (MathF.PI / 180)))
        );
        Vector2 side = new(direction.Y, -direction.X);
        for (int i = 0; i < count; i++)
        {
            float place = i - count / 2 + (count % 2 == 0 ? 0.5f : 0);
            starts.Add(start + side * place * spacing);
            directions.Add(direction);
        }
    }

    /// <summary>
    /// Finds where a shot meets <paramref name="collider"/>, and its direction after that; false when the shot misses.
    /// </summary>
    public static bool TryGetCollisionDirection(
        Vector2 origin,
        Vector2 direction,
        Collider? collider,
        out Vector2 hitPoint,
        out Vector2 newDirection
    )
    {
        (hitPoint, newDirection) = (default, default);
        World.Current.Contacts.AllHits(origin, direction, Hits, partnersOf: null);
        foreach (var hit in Hits)
        {
            if (collider != null && hit.Collider != collider)
                continue;
            (hitPoint, newDirection) = (hit.Point, Unit(Vector2.Reflect(direction, hit.Normal)));
            return true;
        }
        return false;
    }

    private static Vector2 Unit(Vector2 way) => way.Length() < 1e-5f ? default : Vector2.Normalize(way);
}
