namespace EmberWilds;

public enum ScrollDirection
{
    horizontal,
    vertical,
}

public static partial class Util
{
    public static void PopUp(SceneObject window) => alertWin(window);

    public static void alertWin(SceneObject bg)
    {
        const float seconds = 0.12f;
        bg.LocalScale = default;
        Grow(size: 1.05f, () => Grow(size: 0.95f, () => Grow(size: 1, then: null)));

        void Grow(float size, Action? then)
        {
            var tween = bg.World.Tweens.Scale(bg, new(size), seconds).InRealTime();
            if (then != null)
                tween.Then(then);
        }
    }

    /// <summary>Scrolls a list to a cell. The first cell is 1.</summary>
    /// <param name="direction">Not used: the view knows its own direction.</param>
    public static void scroll(
        ScrollView scrollView,
        float firstCell,
        float cellUnitSize,
        ScrollDirection direction = default
    ) => scrollView.ScrollTo((firstCell - 1) * cellUnitSize);

    /// <summary>Scrolls a list forward by one cell less than <paramref name="moveCount"/>.</summary>
    /// <param name="strength">Not used: all lists move alike.</param>
    /// <param name="direction">Not used: the view knows its own direction.</param>
    public static void smoothScroll(
        ScrollView scrollView,
        float moveCount,
        float cellUnitSize,
        ScrollDirection direction = default,
        float strength = 0
    ) => scrollView.ScrollTo(scrollView.Offset + (moveCount - 1) * cellUnitSize, smoothly: true);

    /// <summary>Whether the widget that was touched last lies in the HUD's group UI_BTN. Also true while none has been touched.</summary>
    public static bool isLimitUIArea()
    {
        if (World.Current.Interface.Touches.LastTouched is not { } touched)
            return true;
        var bar = touched.Parent;
        if (bar?.Name == "UI_BTN_BAR_TOP")
            bar = bar.Parent;
        return bar?.Name == "UI_BTN";
    }
}
