namespace EmberWilds;

/// <summary>The depth and the dark veil of a window.</summary>
public static class WindowLayer
{
    private const int Depth = 300,
        DepthOverWindow = 2060;

    public static void Place(Panel window, bool isOverWindow) =>
        (window.Depth, window.VeilDarkness) = (isOverWindow ? DepthOverWindow : Depth, Veil(isOverWindow));

    public static float Veil(bool isOverWindow) => isOverWindow ? 0.95f : 0.75f;
}
