/*
 * Walks to each chosen window, photographs it, and lays the pictures out on numbered sheets. Make
 * picks the ways and runs Show on each; Show gets a game from SessionFor, which keeps the one in
 * _session for as long as it fits. A way that fails is logged and counted, and the others go on.
 */
namespace EmberWilds.Rehearsal;

/// <summary>Takes a picture of every window and tab, and puts the pictures onto contact sheets.</summary>
public sealed class Album(string folder, Studio studio, Func<SessionSetup, SessionSetup> adapt)
{
    private const int Columns = 3,
        OnASheet = 9;

    private Session? _session;

    /// <returns>The number of windows that couldn't be shown.</returns>
    public int Make(IReadOnlyList<string> only)
    {
        // Without names every way is taken; otherwise a name matches as a prefix, case included.
        List<Way> ways =
        [
            .. Ways
                .All.Concat(BareWays())
                .Where(way =>
                    only.Count == 0 || only.Any(name => way.Name.StartsWith(name, StringComparison.Ordinal))
                ),
        ];
        // Ways that share a game come first, by rising day, so that one session can serve many in
        // a row. Show runs as ToHashSet draws the ways, once for each.
        var shown = ways.OrderByDescending(way => way.SharesItsGame)
            .ThenBy(way => way.Day)
            .Where(Show)
            .ToHashSet();
        EndSession();
        var font = new Fonts(Folders.Content)[Face.Bold];
        // Sheets follow the order of ways, not the order in which pictures were taken. 20 pictures
        // make three sheets, of 9, 9 and 2.
        foreach (var (i, some) in ways.Where(shown.Contains).Select(FileOf).Chunk(OnASheet).Index())
            studio.SaveSheet(some, Columns, font, Path.Combine(folder, $"_sheet{i + 1:00}.png"));
        Log.Note($"{folder}: {shown.Count} of {ways.Count} windows");
        return ways.Count - shown.Count;
    }

    private string FileOf(Way way) => Path.Combine(folder, way.Name + ".png");

    private bool Show(Way way)
    {
        try
        {
            var session = SessionFor(way);
            way.ComeToItsBeginning(session);
            way.Walk(session);
            session.TakePicture(FileOf(way));
            session.TakeErrors(); // otherwise the next window that fails would name them, too
            return true;
        }
        catch (Exception error)
        {
            Log.Error($"{way}: {error.Message}");
            // The failed walk may have left the game in any state, so the next way starts a new
            // one.
            EndSession();
            return false;
        }
    }

    private Session SessionFor(Way way)
    {
        var setup = adapt(way.Setup) with { Studio = studio };
        // adapt may have put in another account, so the way's own is set again.
        if (way.OnlyForItsAccount)
            setup = setup with { Account = way.Setup.Account };
        // Compared after all changes to setup, so a session is reused only if it was started with
        // an equal one.
        if (!way.SharesItsGame || _session?.Setup != setup)
            EndSession();
        return _session ??= new Session(setup);
    }

    private void EndSession()
    {
        _session?.TakeErrors();
        _session?.Dispose();
        _session = null;
    }

    private static List<Way> BareWays()
    {
        using var session = new Session(new SessionSetup { StaysAtTitle = true });
        // The list is built in full before the session is disposed; a lazy query would read its
        // world too late.
        return [.. Ways.Lacking(session.World).Select(Ways.Bare)];
    }
}
