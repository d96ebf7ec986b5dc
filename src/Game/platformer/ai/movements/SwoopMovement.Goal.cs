/*
 * Computes the end point and the path of a swoop. ChooseGoal picks a place and WithinReach limits
 * its offset from the start, both once per swoop; PointAt then gives the place for each frame, as
 * a straight line plus a parabola.
 */
namespace EmberWilds.KorruEngine;

// Where a swoop leads, and along which curve
public partial class SwoopMovement
{
    public enum TargetType
    {
        Explicit,
        Random,
    }

    public TargetType targetType;
    public bool limitMaxSwoopDistance;
    public Vector2 maxSwoopDistance = new(5),
        minSwoopDistance = new(1, 0),
        minBounds,
        maxBounds;
    public bool useBounds;

    /// <summary>Whether only the target's X counts. The Y is then a random one between the bounds.</summary>
    public bool useOnlyTargetX;

    private Vector2 ChooseGoal(SceneObject? target)
    {
        // Without a target, the present targetWaypoint serves, whether set from outside or left by
        // the swoop before.
        var goal = target?.Position ?? targetWaypoint;
        if (targetType == TargetType.Random)
            goal.X = KorruMath.RandomFloat(minBounds.X, maxBounds.X);
        if (targetType == TargetType.Random || useOnlyTargetX)
            goal.Y = KorruMath.RandomFloat(minBounds.Y, maxBounds.Y);
        return useBounds ? Vector2.Clamp(goal, minBounds, maxBounds) : goal;
    }

    private Vector2 WithinReach(Vector2 goal)
    {
        var way = goal - startPosition;
        var most = limitMaxSwoopDistance ? Vector2.Abs(maxSwoopDistance) : new(float.MaxValue);
        return startPosition
            + new Vector2(
                Length(way.X, MathF.Abs(minSwoopDistance.X), most.X),
                Length(way.Y, MathF.Abs(minSwoopDistance.Y), most.Y)
            );

        // Keeps the sign and brings the size between least and most; least wins if they conflict.
        // A way of -8 with limits 1 and 5 gives -5, and a way of 0 counts as positive and gives 1.
        static float Length(float way, float least, float most) =>
            (way < 0 ? -1 : 1) * MathF.Max(MathF.Min(MathF.Abs(way), most), least);
    }

    /// <summary>
    /// The dive is 0 at both ends and deepest halfway. With a curveAmount of 0.25 and a way.X of 4,
    /// the midpoint gives 0.25 * 2 * (2 - 4) = -1, one unit below the line. A way.X of -4 gives the
    /// same depth, and a purely vertical way has no dive. totalFrames must be above 0, as it
    /// divides.
    /// </summary>
    private Vector2 PointAt(int frame)
    {
        var way = targetWaypoint - startPosition;
        var straight = way * frame / totalFrames;
        float dive = curve.curveAmount * straight.X * (straight.X - way.X);
        return startPosition + straight + new Vector2(0, dive);
    }
}
