namespace EmberWilds.KorruEngine;

public static class GlobalValues
{
    /// <summary>Side of a level's cell in world units.</summary>
    public const float tileSize = 1;
}
