namespace EmberWilds;

/// <summary>A monster's way through the air: it crouches, takes off, and lands on a mark.</summary>
/// <param name="TakesOffAt">Game time, as is <paramref name="LandsAt"/>.</param>
public sealed record Leap(float TakesOffAt, float LandsAt)
{
    public const float Nearest = 1.1f,
        Furthest = 2.9f,
        CrouchSeconds = 0.5f;

    private const float LongestWay = 3.6f,
        Height = 0.45f;

    /// <summary>The middle of its mark; null while it crouches.</summary>
    public Vector2? Landing { get; private set; }

    public float FlightSeconds => LandsAt - TakesOffAt;

    /// <param name="gap">From its target.</param>
    public static Leap Begin(float now, float gap)
    {
        const float leastFlight = 0.2f,
            aUnit = 0.035f;
        float takesOffAt = now + CrouchSeconds;
        return new(takesOffAt, takesOffAt + leastFlight + aUnit * gap);
    }

    /// <summary>Where its target will be if that runs on: whoever turns aside or stops isn't hit.</summary>
    public Vector2 Aim(Vector2 from, Vector2 target, Vector2 running)
    {
        var way = target + running * FlightSeconds - from;
        float length = way.Length();
        Landing = length > LongestWay ? from + way * (LongestWay / length) : from + way;
        return Landing.Value;
    }

    /// <summary>Above the ground.</summary>
    public float HeightAt(float now)
    {
        float share = Math.Clamp((now - TakesOffAt) / FlightSeconds, 0, 1);
        return Height * 4 * share * (1 - share);
    }
}
