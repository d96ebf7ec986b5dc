/*
 * Run makes a session for a temporary account, walks it to the wanted windows, and then either
 * hands it to a real window or runs it unseen and perhaps takes a picture. For "all" it leaves the
 * work to an Album, which gets Adapt as a delegate, so the command line's choices can reach its
 * sessions too. Begin builds the single session and cleans up after a failed walk.
 */
using EmberWilds.Rehearsal;
using EmberWilds.Server;
using Engine;

namespace EmberWilds.Desktop;

/// <summary>Runs the game with an account made for the occasion, to play it or to take pictures of its windows.</summary>
internal sealed class Rehearsing(Options options)
{
    public const string AllWindows = "all";

    /// <summary>Whether the options need an account made for the occasion.</summary>
    public static bool IsAskedFor(Options options) =>
        options
            is { Account: not null }
                or { Level: not null }
                or { Day: not null }
                or { Date: not null }
                or { IsQa: true }
                or { Window: AllWindows }
        || (options.Scene == null && options.Windows.Any(name => Ways.Find(name) != null));

    public int Run()
    {
        try
        {
            // Made only for pictures. The album can rely on it and on the path, because
            // Options.Parse refuses "all" without --shot.
            using var studio = options.ShotPath == null ? null : new Studio();
            if (options.Window == AllWindows)
                return new Album(options.ShotPath!, studio!, Adapt).Make(options.OnlyWindows) == 0 ? 0 : 1;
            // Declared after the studio, so it is disposed before the studio that its setup refers
            // to.
            using var session = Begin(studio);
            if (options.ShotPath == null && !options.Headless)
                Window.Run(session.HandOver, options.WindowSetup);
            else
                session.Run(options.AfterSeconds);
            if (options.ShotPath != null)
                session.TakePicture(options.ShotPath);
            // Errors gathered during the session give exit code 1, even if the picture was taken.
            return session.TakeErrors().Count == 0 ? 0 : 1;
        }
        catch (Exception error)
            when (error
                    is RehearsalException
                        or NoScreenException
                        or IOException
                        or UnauthorizedAccessException
                        or System.Text.Json.JsonException
            )
        {
            Console.Error.WriteLine(error.Message);
            return 1;
        }
    }

    private Session Begin(Studio? studio)
    {
        Way[] ways = [.. options.Windows.Select(name => Ways.Find(name) ?? Ways.Bare(name))];
        var first = ways.FirstOrDefault();
        // Only the first way supplies the setup, though all are walked. Without a window, --day 3
        // alone asks to stay at the title, but --level 5 doesn't. A way that is only for its
        // account keeps that account, even against --account.
        var setup = first?.Setup ?? new() { StaysAtTitle = options is { Account: null, Level: null } };
        var adapted = Adapt(setup) with { Studio = studio };
        if (first is { OnlyForItsAccount: true })
            adapted = adapted with { Account = setup.Account };
        var session = new Session(adapted);
        try
        {
            foreach (var way in ways)
                way.Walk(session);
            session.Run(Session.GlanceSeconds);
            foreach (var key in options.HeldKeys)
                session.World.Input.Press(key);
            return session;
        }
        catch (Exception error)
        {
            // The caller never receives this session, so its using can't dispose it; that has to
            // happen here.
            session.TakeErrors();
            session.Dispose();
            // --level counts before the account's own level. With --level 5, a failed walk to a
            // window whose way has an account of level 40 gets the hint about levels added.
            int level = adapted.Level ?? adapted.Account.Level;
            if (
                error is RehearsalException
                && Array.Find(ways, way => way.Account.Level > level) is { } closed
            )
                throw new RehearsalException(
                    $"{error.Message}\nthe way to {closed} is for level {closed.Account.Level}, not {level}"
                );
            throw;
        }
    }

    /// <summary>
    /// An option that was given replaces the setup's value, but --qa can only switch on, and the
    /// screen size comes from the options in every case.
    /// </summary>
    private SessionSetup Adapt(SessionSetup setup) =>
        setup with
        {
            Account = options.Account ?? setup.Account,
            Level = options.Level ?? setup.Level,
            Day = options.Day ?? setup.Day,
            Date = options.Date ?? setup.Date,
            IsQa = options.IsQa || setup.IsQa,
            Settings =
                options.SettingsFile == null ? setup.Settings : ServerSettings.Load(options.SettingsFile),
            Seed = options.Seed ?? setup.Seed,
            Screen = new(options.Width, options.Height),
        };
}
