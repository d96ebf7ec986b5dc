/*
 * Swaps entries in place by their distance from where the shot's way began. Only entries of the
 * same shot change places with each other; the rest stay where they are.
 */
namespace Engine;

/// <summary>Sorts the touches of a fast shot, so that it touches the nearest collider first.</summary>
internal static class FlightOrder
{
    public static void Sort(Span<(Collider First, Collider Second)> enters)
    {
        for (int i = 0; i < enters.Length; i++)
        {
            if (Flying(enters[i]) is not { } shot)
                continue;
            for (int j = i + 1; j < enters.Length; j++)
                if (Flying(enters[j]) == shot && WayTo(enters[j], shot).CompareTo(WayTo(enters[i], shot)) < 0)
                    (enters[i], enters[j]) = (enters[j], enters[i]);
        }
    }

    /// <summary>
    /// When both are stretched, the first one counts as the shot.
    /// </summary>
    private static Collider? Flying((Collider First, Collider Second) pair) =>
        pair.First.Stretched ? pair.First
        : pair.Second.Stretched ? pair.Second
        : null;

    private static (float Edge, float Middle) WayTo((Collider First, Collider Second) pair, Collider shot)
    {
        ref readonly var other = ref (pair.First == shot ? pair.Second : pair.First).Outline;
        var from = shot.WayBegan;
        // The squared distance to the bounds decides, and is 0 for each collider in whose bounds
        // the way began; the distance to their middle then breaks the tie.
        return (
            Vector2.DistanceSquared(from, Vector2.Clamp(from, other.Low, other.High)),
            Vector2.DistanceSquared(from, (other.Low + other.High) / 2)
        );
    }
}
