namespace EmberWilds.Rehearsal;

public static class Inspection
{
    /// <summary>The screens on which windows are checked: a usual one, the narrowest tablet and the widest phone.</summary>
    public static readonly IReadOnlyList<Vector2> Screens = [new(1280, 720), new(1024, 768), new(2400, 1080)];

    /// <summary>Checks the window on each of the <see cref="Screens"/>. Back on the usual screen it must look as before.</summary>
    public static IReadOnlyList<Flaw> Of(Session session, SceneObject window)
    {
        List<Flaw> found = [];
        var standing = new StandingThings(session, window);
        foreach (var screen in Screens)
        {
            session.Resize(screen);
            var here = KeyInspection
                .Of(window)
                .Concat(TextInspection.Of(window))
                .Concat(PictureInspection.Of(window));
            found.AddRange(here.Select(flaw => flaw with { What = $"{flaw.What} at {screen.X}x{screen.Y}" }));
        }
        session.Resize(session.Setup.Screen);
        found.AddRange(standing.Displaced());
        return [.. found.DistinctBy(flaw => (flaw.Rule, flaw.Widget))];
    }

    public static IReadOnlyList<Flaw> Of(Way way)
    {
        List<Flaw> found = [];
        foreach (var account in way.Accounts)
        {
            using var session = new Session(way.Setup with { Account = account });
            var here = Of(session, way.Walk(session));
            found.AddRange(here.Select(flaw => flaw with { What = $"{flaw.What}, account {account}" }));
        }
        if (!way.ClosingIsntTried)
        {
            using var session = new Session(way.Setup);
            found.AddRange(ClosingInspection.Of(session, way));
        }
        return [.. found.DistinctBy(flaw => (flaw.Rule, flaw.Widget))];
    }
}
