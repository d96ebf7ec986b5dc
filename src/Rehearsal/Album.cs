namespace EmberWilds.Rehearsal;

/// <summary>A picture of every window and tab, and contact sheets of them.</summary>
public static class Album
{
    private const int Columns = 3,
        OnASheet = 9;

    /// <param name="adapt">Changes the setup of each way, for example to another account.</param>
    /// <returns>How many windows couldn't be shown; the log says why.</returns>
    public static int Make(string folder, Studio studio, Func<SessionSetup, SessionSetup> adapt)
    {
        List<Way> ways = [.. Ways.All, .. BareWays()];
        List<string> files = [];
        foreach (var way in ways)
        {
            try
            {
                var setup = adapt(way.Setup) with { Studio = studio };
                if (way.IsForThisAccountOnly)
                    setup = setup with { Account = way.Setup.Account };
                using var session = new Session(setup);
                way.Walk(session);
                string file = Path.Combine(folder, way.Name + ".png");
                session.Shoot(file);
                files.Add(file);
                session.TakeErrors(); // they stand in the log, and a picture helps to understand them
            }
            catch (Exception error) // another account may lack what the way builds on; the next window can still be shown
            {
                Log.Error($"{way}: {error.Message}");
            }
        }
        var font = new Fonts(Folders.Content)[Face.Bold];
        foreach (var (i, some) in files.Chunk(OnASheet).Index())
            studio.SaveSheet(some, Columns, font, Path.Combine(folder, $"_sheet{i + 1:00}.png"));
        Log.Note($"{folder}: {files.Count} of {ways.Count} windows");
        return ways.Count - files.Count;
    }

    private static List<Way> BareWays()
    {
        using var session = new Session(new SessionSetup { StaysAtTitle = true });
        return [.. Ways.Lacking(session.World).Select(Ways.Bare)];
    }
}
