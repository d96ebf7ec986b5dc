namespace EmberWilds.KorruEngine;

/// <summary>Random numbers, angles and collision boxes of the platformer.</summary>
public static class KorruMath
{
    public const float DegreesInRadian = 57.295776f;

    /// <summary>Degrees in a radian, for shots. Slightly wrong, but levels were made with this number.</summary>
    private const float DegreesInShotRadian = 57.29747f;

    /// <summary>A level's own random source, so that a recorded run through the level always meets the same things.</summary>
    public static Chance Dice { get; private set; } = new(0);

    public static void Seed(int level) => Dice = new(level);

    /// <summary>A random whole number; both ends are possible.</summary>
    public static int RandomInt(int first, int last) => Dice.Range(first, last + 1);

    /// <summary>A random number in steps of a hundredth.</summary>
    public static float RandomFloat(float minNumber, float maxNumber) =>
        MathF.Round(Dice.Range(minNumber, maxNumber) * 100, MidpointRounding.ToEven) / 100;

    public static bool RandomBool() => RandomInt(0, 1) == 0;

    /// <summary>True in <paramref name="percentageChanceForTrue"/> + 1 of a hundred cases, so at least in one.</summary>
    public static bool RandomBoolWithProbability(int percentageChanceForTrue) =>
        RandomInt(0, 99) <= percentageChanceForTrue;

    /// <summary>The share that one number is of a higher one, from 0 to 1.</summary>
    public static float Percentage(int lower, int higher) => lower / (float)higher;

    /// <summary>The direction from one point to another, in degrees counter-clockwise from the right.</summary>
    public static float AngleFromPoint(Vector2 origin, Vector2 point) =>
        MathF.Atan2(point.Y - origin.Y, point.X - origin.X) * DegreesInRadian;

    public static float AngleFromVelocity(Vector2 origin, Vector2 velocity) =>
        AngleFromPoint(origin, origin + velocity);

    /// <summary>
    /// Turns a speed and an angle into a velocity. The angle is in degrees, counter-clockwise from the right.
    /// </summary>
    public static Vector2 VelocityForAngle(float speed, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle / DegreesInShotRadian);
        return new Vector2(cos, sin) * speed;
    }

    /// <summary>How a speed is shared out between both axes; the shares add up to 1.</summary>
    public static Vector2 VelocityRatioFromAngle(float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        return new Vector2(cos, sin) / (MathF.Abs(cos) + MathF.Abs(sin));
    }

    /// <inheritdoc cref="VelocityRatioFromAngle"/>
    public static Vector2 VelocityRatioFromPoint(Vector2 origin, Vector2 point)
    {
        var way = point - origin;
        float sum = MathF.Abs(way.X) + MathF.Abs(way.Y);
        return sum == 0 ? default : way / sum;
    }

    public static bool DoCollidersOverlap(Collider box1, Collider box2)
    {
        Box a = Box.Of(box1),
            b = Box.Of(box2);
        return a.Left < b.Right && b.Left < a.Right && a.Bottom < b.Top && b.Bottom < a.Top;
    }

    /// <summary>The middle of the area that two boxes share.</summary>
    public static Vector2 GetColliderOverlapCenter(Collider box1, Collider box2)
    {
        Box a = Box.Of(box1),
            b = Box.Of(box2);
        return new(
            Middle(MathF.Max(a.Left, b.Left), MathF.Min(a.Right, b.Right)),
            Middle(MathF.Max(a.Bottom, b.Bottom), MathF.Min(a.Top, b.Top))
        );

        static float Middle(float from, float to) => from <= to ? (from + to) / 2 : to;
    }
}
