/*
 * Answers two questions of place for an AI: whether a target is near enough or far enough, and
 * whether an actor looks towards a point. Both only compare the values they are given.
 */
namespace EmberWilds.KorruEngine;

public enum UseDimensions
{
    XAndY,
    X,
    Y,
}

public enum DistanceOperator
{
    Into,

    OutOf,
}

public enum CollisionSide
{
    EitherWall,
    LeftWall,
    RightWall,
    Floor,
    Ceiling,
}

internal static class Nearness
{
    /// <summary>Whether a target is within a distance, or beyond it, as the operator asks.</summary>
    public static bool Holds(
        Vector2 own,
        Vector2 target,
        Vector2 distance,
        UseDimensions useDimensions,
        DistanceOperator distanceOperator
    )
    {
        // The area is a box, not a circle, and its border counts as inside.
        var away = Vector2.Abs(own - target);
        bool isInside =
            (useDimensions == UseDimensions.Y || away.X <= distance.X)
            && (useDimensions == UseDimensions.X || away.Y <= distance.Y);
        // With own (0, 0), target (3, 1) and distance (2, 2), XAndY gives outside, so OutOf holds;
        // with Y alone, 1 <= 2 is inside, so Into holds.
        return isInside == (distanceOperator == DistanceOperator.Into);
    }

    /// <summary>Whether the actor looks towards a place.</summary>
    public static bool Faces(KorruController who, float from, float to) =>
        who.direction.horizontal switch
        {
            Direction.Horizontal.Left => to <= from,
            Direction.Horizontal.Right => to >= from,
            _ => false,
        };
}
