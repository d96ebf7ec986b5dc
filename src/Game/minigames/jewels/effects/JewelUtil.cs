/*
 * Glides an object to a local place, slowly at both ends.
 */
namespace EmberWilds;

public static class JewelUtil
{
    public static void MoveTo(SceneObject jewel, Vector2 place, float duration) =>
        jewel.World.Tweens.MoveLocal(jewel, place, duration).Ease(Ease.InOutQuad);
}
