namespace EmberWilds;

/// <summary>
/// Where a monster is drawn while it strikes. Its clips strike sideways only, so the body shows whom it means:
/// it draws back from its target, throws itself at it, and steps back.
/// </summary>
/// <param name="BeginsAt">Game time, as is <paramref name="LandsAt"/>, the moment of the blow.</param>
/// <param name="Height">Of the body.</param>
public sealed record Lunge(float BeginsAt, float LandsAt, float Height)
{
    private const float DrawsBackSeconds = 0.3f,
        ThrowSeconds = 0.1f,
        StaysSeconds = 0.15f,
        ReturnSeconds = 0.25f,
        DrawsBackBy = 0.3f; // of the way that it throws itself

    /// <summary>The clip itself leans to the side, but not up or down.</summary>
    private static readonly Vector2 ShareOfWay = new(0.15f, 0.5f);

    private const float Furthest = 0.42f;

    /// <summary>What stands behind a fighter is seen above this height.</summary>
    private const float CoveredHeight = 0.9f;

    public bool IsOver(float now) => now > LandsAt + StaysSeconds + ReturnSeconds;

    /// <summary>How far beside its feet it is drawn.</summary>
    /// <param name="toTarget">From its feet to those of its target.</param>
    public Vector2 AsideAt(float now, Vector2 toTarget)
    {
        var way = toTarget * ShareOfWay;
        // A low one that comes from behind must not vanish behind its target
        float seen = Height - toTarget.Y - CoveredHeight;
        way.Y = Math.Max(way.Y, Math.Min(0, -seen));
        float length = way.Length();
        return (length > Furthest ? way * (Furthest / length) : way) * ShareAt(now);
    }

    private float ShareAt(float now)
    {
        float thrown = Part(now, LandsAt - ThrowSeconds, ThrowSeconds),
            returned = Part(now, LandsAt + StaysSeconds, ReturnSeconds);
        if (thrown == 0)
            return -DrawsBackBy * Eased(Part(now, BeginsAt, DrawsBackSeconds));
        return float.Lerp(-DrawsBackBy, 1, thrown * thrown) * (1 - Eased(returned));
    }

    private static float Part(float now, float from, float seconds) =>
        Math.Clamp((now - from) / seconds, 0, 1);

    private static float Eased(float part) => part * part * (3 - 2 * part);
}
