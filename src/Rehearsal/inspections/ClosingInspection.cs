namespace EmberWilds.Rehearsal;

/// <summary>Checks that a window's close button and the back key each lead back to the state before.</summary>
public static class ClosingInspection
{
    private const int MostWindows = 8;

    /// <summary>How often a window is opened to look for a leak.</summary>
    private const int MostOpenings = 8;

    /// <summary>The session must be where the way begins.</summary>
    public static IEnumerable<Flaw> Of(Session session, Way way)
    {
        session.Run(Session.GlanceSeconds);
        var rest = IdleState.Of(session.World);

        var window = way.Walk(session);
        if (CloseKeyOf(session, way, window) is not { } key)
            return [Flaw.At(window, rule: "close", "has no close button; set the way's CloseKey")];
        session.Tap(key);
        if (Leave(session, way, rest) is { } afterKey)
            return [Flaw.At(window, rule: "close", $"after its close key: {afterKey}")];
        int objects = CountObjects(session.World),
            more = 0;
        for (int turn = 0; turn < MostOpenings; turn++)
        {
            window = way.Walk(session);
            session.Back();
            if (Leave(session, way, rest) is { } afterBack)
                return [Flaw.At(window, rule: "back", $"after the back key: {afterBack}")];
            int now = CountObjects(session.World);
            (more, objects) = (now - objects, now);
            if (more <= 0)
                return [];
        }
        return [Flaw.At(window, rule: "leak", $"leaves {more} more objects each time")];
    }

    /// <summary>The window in front is closed by its own button if it has one.</summary>
    public static void CloseAll(Session session)
    {
        for (int i = 0; i < MostWindows; i++)
        {
            session.Run(Session.GlanceSeconds);
            if (FrontCloseKey(session) is { } key)
                session.Tap(key);
            else if (OpenWindows.curOpenWinList.Count > 0)
                session.Back();
            else
                return;
        }
    }

    public static SceneObject? FrontCloseKey(Session session) =>
        Reach.FrontWindow(session.World.Interface.Root) is { } front ? CloseKeyIn(front) : null;

    private static SceneObject? CloseKeyOf(Session session, Way way, SceneObject window) =>
        way.CloseKey != null ? session.Find(way.CloseKey) : CloseKeyIn(window);

    private static SceneObject? CloseKeyIn(SceneObject window) =>
        window
            .Subtree()
            .FirstOrDefault(o =>
                o.Name.Contains("close", StringComparison.OrdinalIgnoreCase) && Reach.Obstacle(o) == null
            );

    /// <summary>Returns what is different from the state before the window was opened; null if nothing is.</summary>
    private static string? Leave(Session session, Way way, IdleState rest)
    {
        session.Run(Session.GlanceSeconds);
        if (way.Shown(session.World) != null)
            return "it is still shown";
        int passed = Math.Min(way.Steps.Length - 1, MostWindows);
        for (int i = 0; i < passed && OpenWindows.curOpenWinList.Count > 0; i++)
            session.Back();
        session.Run(Session.GlanceSeconds);
        return IdleState.Of(session.World).DifferenceFrom(rest);
    }

    private static int CountObjects(World world) => world.Interface.Root.Subtree().Count();
}
