namespace EmberWilds;

/// <summary>How things of the jewel board go from place to place.</summary>
public static class JewelUtil
{
    public static void MoveTo(SceneObject obj, Vector2 NewPos, float duration) =>
        obj.World.Tweens.MoveLocal(obj, NewPos, duration).Ease(Ease.InOutQuad);
}
