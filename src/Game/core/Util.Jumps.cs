namespace EmberWilds;

// The way to a feature
public static partial class Util
{
    /// <summary>Takes the player to where a feature lives and opens its window.</summary>
    /// <param name="isLowOne">Of several owned things choose the one with the lowest level, not any.</param>
    public static void jumpToFunc(int type, bool isLowOne) => NotBuilt.Yet();
}
