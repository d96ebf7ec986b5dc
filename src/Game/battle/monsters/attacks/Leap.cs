namespace EmberWilds;

/// <summary>A monster's way through the air: it crouches, takes off, and lands on a mark.</summary>
/// <param name="TakesOffAt">Game time, as is <paramref name="LandsAt"/>.</param>
public sealed record Leap(float TakesOffAt, float LandsAt)
{
    /// <summary>It leaps only at a target that is at least so far away.</summary>
    public const float Nearest = 1.1f;

    /// <summary>It leaps only at a target that is no further away.</summary>
    public const float Furthest = 2.9f;

    public const float CrouchSeconds = 0.5f;

    /// <summary>It leaps over a car, but not over a house.</summary>
    public const float WidestObstacle = 0.9f;

    /// <summary>Whoever runs when it crouches gets away, wherever he runs. Who waits for its mark must be quick, and choose the short way out.</summary>
    private const float Flight = 0.4f;

    private const float LongestWay = 3.6f,
        Height = 0.45f;

    /// <summary>The middle of its mark; null while it crouches.</summary>
    public Vector2? Landing { get; set; }

    public float FlightSeconds => LandsAt - TakesOffAt;

    public static Leap Begin(float now) => new(now + CrouchSeconds, now + CrouchSeconds + Flight);

    /// <summary>A little ahead of a target that runs, but never so far that it would be hit for having begun to run.</summary>
    public Vector2 Aim(Vector2 from, Vector2 target, Vector2 running)
    {
        const float lead = 0.35f;
        var way = target + running * FlightSeconds * lead - from;
        float length = way.Length();
        return length > LongestWay ? from + way * (LongestWay / length) : from + way;
    }

    /// <summary>Above the ground.</summary>
    public float HeightAt(float now)
    {
        float share = Math.Clamp((now - TakesOffAt) / FlightSeconds, 0, 1);
        return Height * 4 * share * (1 - share); // highest half way
    }
}
