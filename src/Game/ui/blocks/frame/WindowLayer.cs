namespace EmberWilds;

/// <summary>How a window lies that may open over another one: then above them all, and so dark that nothing of that one shows round it.</summary>
public static class WindowLayer
{
    private const int Depth = 300,
        DepthOverWindow = 2060;

    public static void Place(Panel window, bool isOverWindow) =>
        (window.Depth, window.VeilDarkness) = (isOverWindow ? DepthOverWindow : Depth, Veil(isOverWindow));

    /// <summary>How dark it is round the window, 0 to 1.</summary>
    public static float Veil(bool isOverWindow) => isOverWindow ? 0.95f : 0.75f;
}
