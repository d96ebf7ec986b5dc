namespace Engine;

/// <summary>Decides together for all shown windows how their veils are drawn.</summary>
internal static class Veils
{
    /// <summary>The alpha with which a window begins to appear while another window closes.</summary>
    private const float HalfThere = 0.5f;

    /// <summary>Hands the veil of a closing window to the window that takes its place.</summary>
    /// <returns>Whether the windows have to be sorted again.</returns>
    public static bool PassToComingWindow(ReadOnlySpan<WidgetList.Entry> shown, Motions motions)
    {
        Panel? coming = null;
        float darkness = 0,
            softness = 0;
        long lowest = long.MaxValue;
        foreach (ref readonly var entry in shown)
            if (entry is { VeilOf: { } panel, IsFadingOut: var isGoing })
            {
                if (isGoing)
                {
                    darkness = Math.Max(darkness, entry.Alpha * panel.DarknessNow);
                    softness = Math.Max(softness, entry.Alpha * panel.Softness);
                    lowest = Math.Min(lowest, entry.Order);
                }
                else if (panel is { VeilProgress: < 1, ShownSeconds: >= 0, VeilGoesFirst: false })
                    coming ??= panel;
            }
        if (coming == null || darkness == 0)
            return false;
        coming.TakeVeil(darkness, softness, lowest);
        if (coming.Pops && coming.Object.Find<Widget>() is { } window)
            motions.Open(window, fromAlpha: HalfThere * Math.Min(1, darkness / coming.VeilDarkness));
        foreach (ref readonly var entry in shown)
            if (entry is { IsFadingOut: true, VeilOf: { } gone })
                gone.LoseVeil();
        return true;
    }

    public static float Softness(ReadOnlySpan<WidgetList.Entry> shown)
    {
        float sharp = 1;
        foreach (ref readonly var entry in shown)
            if (entry.VeilOf is { } panel)
                sharp *= 1 - entry.Alpha * panel.Softness;
        return 1 - sharp;
    }
}
