namespace Engine;

/// <summary>A rectangle that isn't turned, with y upwards.</summary>
public readonly record struct Box(Vector2 Low, Vector2 High)
{
    public Vector2 Size => High - Low;
    public Vector2 Middle => (Low + High) / 2;

    public bool Contains(Vector2 at) => at.X >= Low.X && at.Y >= Low.Y && at.X <= High.X && at.Y <= High.Y;

    public Box Grow(Vector2 by) => new(Low - by, High + by);

    /// <summary>Returns the area that both boxes share; an empty one when they don't meet.</summary>
    public Box Cut(Box other) =>
        new(
            Vector2.Max(Low, other.Low),
            Vector2.Max(Vector2.Max(Low, other.Low), Vector2.Min(High, other.High))
        );

    public Box Join(Box other) => new(Vector2.Min(Low, other.Low), Vector2.Max(High, other.High));

    /// <summary>Returns the smallest upright rectangle that contains this one after it was moved, scaled and turned.</summary>
    public Box Through(in Matrix3x2 m)
    {
        Vector2 a = Vector2.Transform(Low, m),
            b = Vector2.Transform(High, m),
            c = Vector2.Transform(new Vector2(Low.X, High.Y), m),
            d = Vector2.Transform(new Vector2(High.X, Low.Y), m);
        return new(
            Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)),
            Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d))
        );
    }
}
