/*
 * Gives one shared tile size, set to 1.
 */
namespace EmberWilds.KorruEngine;

public static class GlobalValues
{
    public const float tileSize = 1;
}
