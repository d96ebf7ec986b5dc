using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Opens every window while the server's answers are lost, refused or late.</summary>
internal static class AnswerRuns
{
    private const float SettlesSeconds = 1.5f,
        RipensSeconds = 65; // by then the buttons for the power rating and for a newcomer's first gift have appeared

    /// <summary>Windows that can't be opened twice in one game.</summary>
    private static readonly string[] OpenOnce = ["letter.claimed", "choose.advert"];

    private static readonly (string Name, Action<StageServer> Begin)[] Troubles =
    [
        ("lost", server => server.LoseAnswers()),
        ("refused", server => server.Refuse()),
        ("late", server => server.HoldBack()),
    ];

    public static IEnumerable<Run> All() =>
        from way in Ways.All
        where
            way is { BeginsAtTitle: false, ClosingIsntTried: false, IsQa: false }
            && !OpenOnce.Contains(way.Name)
        select new Run(way.Name, way.Setup, trial => Try(way, trial));

    private static void Try(Way way, Trial trial)
    {
        var session = trial.Session;
        List<string> faults = [];
        Dictionary<string, string[]> keys = [];
        session.Run(RipensSeconds);
        foreach (var (name, begin) in Troubles)
        {
            begin(session.Server);
            try
            {
                way.Walk(session);
            }
            catch (RehearsalException) { }
            session.Run(SettlesSeconds);
            if (name != "late" && Registry.Hud.Spinner.Active)
                faults.Add($"{name}: the player still waits");
            session.Server.Resume();
            session.Run(SettlesSeconds);
            keys[name] = KeysOf(way, session);
        }
        var usual = KeysOf(way, session);
        foreach (var (name, found) in keys)
            if (usual.Except(found).ToArray() is [_, ..] missing)
                faults.Add($"{name}: the window lacks {string.Join(' ', missing)} afterwards");
        if (faults.Count > 0)
            throw session.Failure(string.Join('\n', faults));
    }

    /// <summary>Opens a window and returns its buttons.</summary>
    private static string[] KeysOf(Way way, Session session)
    {
        const string BarKey = "btnBarClose"; // is shown while the folding bar is open
        var back = new WayBack(session);
        back.CloseEverything();
        if (session.IsShown(BarKey))
            session.Tap(BarKey);
        var window = way.Walk(session);
        session.Run(SettlesSeconds);
        string[] keys = [.. Front.Keys(window).Select(Front.NameOf).Distinct()];
        back.CloseEverything();
        return keys;
    }
}
