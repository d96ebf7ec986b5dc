namespace EmberWilds;

/// <summary>Finds out when two things meet.</summary>
public static class Meeting
{
    /// <summary>Seconds until two things meet; 0 if they already have, and null if they pass each other.</summary>
    /// <param name="apart">The way from one to the other.</param>
    /// <param name="moves">How the other moves as the first one sees it, in a second.</param>
    /// <param name="reach">How far apart they may be to the side, and how far up or down.</param>
    public static float? SecondsUntil(Vector2 apart, Vector2 moves, Vector2 reach)
    {
        var beside = WhileWithin(reach.X, apart.X, moves.X);
        var above = WhileWithin(reach.Y, apart.Y, moves.Y);
        float from = Math.Max(0, Math.Max(beside.From, above.From));
        return from < Math.Min(beside.To, above.To) ? from : null;
    }

    /// <summary>Returns from when to when something that moves along a line is no further away than a distance.</summary>
    private static (float From, float To) WhileWithin(float distance, float at, float speed)
    {
        if (speed == 0)
            return Math.Abs(at) < distance ? (0, float.PositiveInfinity) : (float.PositiveInfinity, 0);
        float first = (-distance - at) / speed,
            second = (distance - at) / speed;
        return (Math.Min(first, second), Math.Max(first, second));
    }
}
