/*
 * Geometry in the plane: the angle between two objects, and a test of a point against a rectangle.
 */
namespace EmberWilds.SpaceShooter;

public static class Math2DHelpers
{
    /// <summary>The direction from the second object to the first, in radians.</summary>
    public static float GetAngle(SceneObject? a, SceneObject? b, bool otherwiseRandom)
    {
        if (a != null && b != null)
            return MathF.Atan2(a.Position.Y - b.Position.Y, a.Position.X - b.Position.X);
        return otherwiseRandom ? Util.rndInt(0, 359) * MathF.PI / 180 : 0;
    }

    /// <summary>
    /// The pivot is a fraction of the size: x 10, width 4 and pivotX 0.5 span 8 to 12. Points on
    /// the edge count as inside.
    /// </summary>
    public static bool PointInsideRect(
        float pointX,
        float pointY,
        float x,
        float y,
        float width,
        float height,
        float pivotX,
        float pivotY
    )
    {
        float left = x - width * pivotX,
            bottom = y - height * pivotY;
        return pointX >= left && pointX <= left + width && pointY >= bottom && pointY <= bottom + height;
    }
}
