namespace EmberWilds;

/// <summary>Ground that a blow strikes: a circle, a lane or a fan.</summary>
/// <param name="Size">The radius of a circle or fan, or the width of a lane.</param>
/// <param name="Degrees">The angle of a fan; 0 for other ground.</param>
public readonly record struct StruckGround(Vector2 From, Vector2 To, float Size, float Degrees = 0)
{
    /// <summary>How far beside the ground the hero's feet may be, in world units: his body still reaches into the blow.</summary>
    private const float Margin = 0.12f;

    public static StruckGround Circle(Vector2 at, float radius) => new(at, at, radius);

    /// <summary>All ground that is no further away, in whatever direction.</summary>
    public static StruckGround Around(Vector2 at, float distance) => new(at, at, distance, Degrees: 360);

    public bool Covers(Vector2 feet, float margin = Margin) =>
        Degrees == 360 ? Vector2.Distance(feet, From) < Size
        : Degrees > 0 ? IsInFan(feet, margin)
        : From == To ? Warnings.IsInCircle(feet, From, Size + margin)
        : Warnings.IsInLane(feet, From, To, Size + 2 * margin);

    private bool IsInFan(Vector2 feet, float margin)
    {
        const float narrowEnd = 0.35f; // here the fan is narrower than the hero
        float distance = Vector2.Distance(feet, From);
        return distance < narrowEnd
            || (
                distance < Size + margin
                && Vector2.Dot(Bursts.DirectionFromTo(From, feet), Bursts.DirectionFromTo(From, To))
                    > MathF.Cos(float.DegreesToRadians(Degrees / 2))
            );
    }
}
