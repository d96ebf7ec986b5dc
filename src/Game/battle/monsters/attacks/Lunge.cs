namespace EmberWilds;

/// <summary>Moves a monster's picture towards its target while it strikes.</summary>
public readonly record struct Lunge(float BeginsAt, float LandsAt, float Height)
{
    private const float DrawsBackSeconds = 0.3f,
        ThrowSeconds = 0.1f,
        StaysSeconds = 0.15f,
        ReturnSeconds = 0.25f,
        DrawsBackBy = 0.3f; // a share of the way to the target

    private static readonly Vector2 ShareOfWay = new(0.15f, 0.5f);

    private const float Furthest = 0.42f;

    /// <summary>The height up to which a fighter hides what stands behind him, in world units.</summary>
    private const float CoveredHeight = 0.9f;

    public bool IsOver(float now) => now > LandsAt + StaysSeconds + ReturnSeconds;

    public Vector2 AsideAt(float now, Vector2 toTarget)
    {
        var way = toTarget * ShareOfWay;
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
