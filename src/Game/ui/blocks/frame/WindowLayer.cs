namespace EmberWilds;

/// <summary>
/// The depth and the dark veil of a window. A window that opens over another one lies above everything, and its veil is
/// so dark that nothing of the other window shows round it.
/// </summary>
public static class WindowLayer
{
    private const int Depth = 300,
        DepthOverWindow = 2060;

    public static void Place(Panel window, bool isOverWindow) =>
        (window.Depth, window.VeilDarkness) = (isOverWindow ? DepthOverWindow : Depth, Veil(isOverWindow));

    /// <summary>How dark the veil round the window is, 0 to 1.</summary>
    public static float Veil(bool isOverWindow) => isOverWindow ? 0.95f : 0.75f;
}
