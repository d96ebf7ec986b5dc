namespace EmberWilds;

public enum ScrollDirection { horizontal, vertical }

// Motions of the interface
public static partial class Util
{
    /// <summary>The pop with which a window appears.</summary>
    public static void alertWin(SceneObject bg)
    {
        const float Step = 0.12f;
        bg.LocalScale = default;
        Go(1.05f);
        Timeline.Plan(Step, () => Go(0.95f), ignoreTimeScale: true);
        Timeline.Plan(2 * Step, () => Go(1), ignoreTimeScale: true);

        void Go(float scale) => bg.World.Tweens.Scale(bg, new(scale), Step).InRealTime();
    }

    /// <summary>Shows a list from its cell number <paramref name="moveCount"/> on; 1 is the start.</summary>
    public static void scroll(ScrollView scrollView, float moveCount, float cellUnitSize, ScrollDirection direction) => NotBuilt.Yet();
    public static void smoothScroll(ScrollView scrollView, float moveCount, float cellUnitSize, ScrollDirection direction, float strenth) => NotBuilt.Yet();

    /// <summary>Whether what was touched last is no window's button: nothing, or one of the top bar.</summary>
    public static bool isLimitUIArea() => NotBuilt.Yet<bool>();
}
