namespace EmberWilds;

public static partial class Util
{
    public static Vector2 GetCirclePoint(float radius)
    {
        var (sin, cos) = MathF.SinCos(rndFloat(0, MathF.Tau));
        return new Vector2(cos, sin) * radius;
    }

    public static Vector2 midForTwoPos(Vector2 a, Vector2 b) => (a + b) / 2;

    /// <summary>
    /// The angle in degrees between the directions from <paramref name="origin"/> to two places; negative when
    /// the second place lies above <paramref name="origin"/>.
    /// </summary>
    public static float Angle3Pos(Vector2 origin, Vector2 first, Vector2 second)
    {
        Vector2 u = first - origin,
            v = second - origin;
        float angle =
            MathF.Acos(Math.Clamp(Vector2.Dot(u, v) / (u.Length() * v.Length()), -1, 1)) * 180 / 3.1416f;
        return second.Y > origin.Y ? -angle : angle;
    }

    public static float fromToPos(Vector2 from, Vector2 to) => Vector2.Distance(from, to);
}
