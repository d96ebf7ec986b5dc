/*
 * Run opens the log, makes a WholeGame only when neither a scene nor a window is named, and turns
 * the outcome into an exit code. Play then drives one world in one of three ways: by the test
 * player, by a bare loop of frames, or in a window. Each way gets its world from Begin, which asks
 * the WholeGame or builds a single scene. A failure noted in the world is thrown at the end of
 * Play, so Run handles it like an exception.
 */
using System.Runtime.ExceptionServices;
using EmberWilds.Rehearsal;
using EmberWilds.Wire;
using Engine;

namespace EmberWilds.Desktop;

/// <summary>Runs the game once, in a window or without one, from its start until it ends.</summary>
internal sealed class Playing(Options options, LogFile log)
{
    /// <summary>Whether this is a trial, which leaves the player's own save alone.</summary>
    private readonly bool _isTrial = options.Headless || options.ShotPath != null || options.Until != null;

    /// <summary>
    /// Null when a single scene or window is played; Begin then turns to BeginScene.
    /// </summary>
    private WholeGame? _game;

    /// <summary>Whether another running game has the save open.</summary>
    private bool _runsAlready;

    /// <summary>
    /// Returns 1 when an error ended the game, another copy holds the save, or the start watch gave
    /// up; otherwise 0.
    /// </summary>
    public int Run()
    {
        if (!_isTrial || options.SaveFolder != null)
            log.Open(options.SaveFolder ?? Folders.Save);
        using var game =
            options.Scene == null && options.Window == null ? new WholeGame(options, _isTrial) : null;
        _game = game;
        try
        {
            Play();
        }
        catch (Exception error)
        {
            Log.Error("the game can't go on", error);
            // Errors of a broken program go on to the caller, which has its own way to tell them.
            // A missing screen is excepted and is handled here.
            if (error is not NoScreenException && BrokenProgram.IsSeenIn(error))
                throw;
            if (!_isTrial)
                Obstacle.Show(error, options.WindowSetup.Title, log.Place);
            return 1;
        }
        return _runsAlready || game is { HasFailed: true } ? 1 : 0;
    }

    private void Play()
    {
        if (options.DiaryFile != null)
        {
            using var player = new BusyPlayer(
                Begin(),
                options.DiaryFile,
                TimeSpan.FromSeconds(options.AfterSeconds),
                options.SeedOfWorld
            );
            player.Play();
        }
        else if (options.Headless)
        {
            // With --until, AfterSeconds doesn't count and the loop runs until the world is over.
            var world = Begin();
            while (!world.IsOver && (options.Until != null || world.Clock.RealNow < options.AfterSeconds))
                world.Frame(Clock.StepSeconds);
        }
        else
        {
            Window.Run(
                Begin,
                options.WindowSetup with
                {
                    ShotFile = options.ShotPath,
                    ShotAfterSeconds = options.AfterSeconds,
                    FirstFrame = options.Until == Moment.FirstFrame ? End : null,
                }
            );
            // This may run more frames to catch the server's reply, so it comes before the
            // preferences are disposed.
            WholeGame.SendProgress(World.Current);
        }
        World.Current.Preferences.Dispose(); // tries once more to write what a full disk has refused
        if (World.Current.Failure is { } failure)
            ExceptionDispatchInfo.Throw(failure);
    }

    private World Begin()
    {
        World world;
        try
        {
            world = _game?.Begin() ?? BeginScene();
        }
        catch (StoreInUseException error)
        {
            // Callers still need a world, so they get a substitute, and the flag makes Run return
            // 1.
            Console.Error.WriteLine(error.Message);
            _runsAlready = true;
            world = BeginSecond();
        }
        world.Frame(realSeconds: 0);
        return world;
    }

    /// <summary>Makes a world that only tells the player that the game runs already.</summary>
    private World BeginSecond()
    {
        // No save folder is passed, since the other copy has the save open. Without a window or
        // with --until the world is over at once instead of showing the notice.
        var world = GameWorld.Make(new WorldSetup(Folders.Content));
        if (options.Headless || options.Until != null)
            world.IsOver = true;
        else
            world.Scenes.Load(SecondGame.Scene);
        return world;
    }

    private World BeginScene()
    {
        // A trial gets no save folder here, even if --save names one; the log still goes there.
        var world = GameWorld.Make(
            new WorldSetup(Folders.Content, options.SeedOfWorld)
            {
                SaveFolder = _isTrial ? null : options.SaveFolder ?? Folders.Save,
            }
        );
        if (options.Scene != null)
            world.Scenes.Load(options.Scene);
        foreach (string window in options.Windows)
            world.Interface.Open(window);
        if (options.Window != null && world.Interface.Layouts.Missing is { Count: > 0 } missing)
            Log.Note($"without a place in a layout: {string.Join(", ", missing)}");
        world.Camera.Position = options.CameraAt;
        // The keys go down a little later, when the objects that listen to them are awake
        world.Delays.Plan(
            seconds: 0.1f,
            () =>
            {
                foreach (var key in options.HeldKeys)
                    world.Input.Press(key);
            }
        );
        return world;
    }

    private static void End()
    {
        Console.WriteLine("first frame");
        World.Current.IsOver = true;
    }
}
