namespace EmberWilds;

/// <summary>
/// Finds a place for the ticker, the strip with running notices, where it covers no button, clock or status line.
/// </summary>
public static class TickerPlace
{
    private static readonly Placement BesideBars = new() { Left = 322, Top = 49 },
        BelowBoss = new() { Left = 367, Top = 68 },
        BelowCount = new() { Left = 322, Top = 88 },
        BelowClock = new() { Left = 367, Top = 112 },
        AboveWindow = new() { Shift = new(310, 0), Top = 4 };

    public static void Keep(Widget strip, V_Gameing_UI_Root hud)
    {
        var place =
            hud.IsAsideForWindow || OpenWindows.curOpenWinList.Count > 0 ? AboveWindow
            : hud.MapClock is { Text: not "", Object.Active: true } ? BelowClock
            : hud.StatusLine.Object.Active ? BelowCount
            : hud.BossHealthBar.Active ? BelowBoss
            : BesideBars;
        if (strip.Place is { } now && now.Left == place.Left && now.Top == place.Top)
            return;
        strip.Place = place with { Width = strip.Size.X, Height = strip.Size.Y };
        strip.Arrange();
    }
}
