namespace EmberWilds.KorruEngine;

public static class GlobalValues
{
    /// <summary>World units in a level's cell.</summary>
    public const float tileSize = 1;
}
