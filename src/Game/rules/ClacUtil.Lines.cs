/*
 * Finds where two lines cross, treating both as endless rather than as ending at the given points.
 */
namespace EmberWilds;

public static partial class ClacUtil
{
    /// <summary>Where two lines cross; zero if they are parallel.</summary>
    public static Vector2 GetCrossPoint(
        Vector2 lineFirstStart,
        Vector2 lineFirstEnd,
        Vector2 lineSecondStart,
        Vector2 lineSecondEnd
    )
    {
        Vector2 first = lineFirstEnd - lineFirstStart,
            second = lineSecondEnd - lineSecondStart,
            between = lineSecondStart - lineFirstStart;
        float turn = first.X * second.Y - first.Y * second.X;
        // The factor is the position along the first line: (0,0)-(2,0) against (1,-1)-(1,1) gives
        // 2 / 4 = 0.5, hence (1,0).
        return turn == 0
            ? Vector2.Zero
            : lineFirstStart + first * ((between.X * second.Y - between.Y * second.X) / turn);
    }
}
