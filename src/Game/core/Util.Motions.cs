namespace EmberWilds;

public enum ScrollDirection { horizontal, vertical }

// Motions of the interface
public static partial class Util
{
    /// <summary>The pop with which a window appears.</summary>
    public static void alertWin(SceneObject bg) => NotBuilt.Yet();

    /// <summary>Shows a list from its cell number <paramref name="moveCount"/> on; 1 is the start.</summary>
    public static void scroll(ScrollView scrollView, float moveCount, float cellUnitSize, ScrollDirection direction) => NotBuilt.Yet();
    public static void smoothScroll(ScrollView scrollView, float moveCount, float cellUnitSize, ScrollDirection direction, float strenth) => NotBuilt.Yet();

    /// <summary>Whether what was touched last is no window's button: nothing, or one of the top bar.</summary>
    public static bool isLimitUIArea() => NotBuilt.Yet<bool>();
}
