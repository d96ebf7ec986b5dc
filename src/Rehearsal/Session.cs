using System.Collections.Concurrent;

namespace EmberWilds.Rehearsal;

/// <summary>
/// The whole game for tests, pictures and tools: the real server, an account that is thrown away, and the way in through the title.
/// Frames run only when they are asked for, as fast as they go. The same setup gives the same game every time.
/// </summary>
/// <remarks>An error in the log that nobody has expected or taken is thrown when the session ends.</remarks>
public sealed partial class Session : IDisposable
{
    /// <summary>The game's static state as it was before the first game of this process.</summary>
    public static readonly Statics Statics = new(typeof(GameWorld).Assembly);

    /// <summary>What the games of this process have read so far of the content.</summary>
    public static readonly ConcurrentDictionary<string, object> FilesRead = [];

    private const float PatienceSeconds = 30;

    /// <summary>Where the save lies; empty when it is somebody else's.</summary>
    private readonly string _folder = "";
    private readonly List<string> _errors = [];
    private World? _world;

    public SessionSetup Setup { get; }
    public StageServer Server { get; }
    public World World => _world ?? throw new ObjectDisposedException(nameof(Session));

    /// <summary>Who plays; fails before he has entered the game.</summary>
    public PlayerObj Player => Registry.Player ?? throw Failure("nobody has entered the game");

    /// <summary>What was logged as an error so far.</summary>
    public IReadOnlyList<string> Errors => _errors;

    /// <summary>Runs before every frame: for a test player's hands, or for a watch over the whole run.</summary>
    public event Action? BeforeFrame;

    /// <summary>Tells what a frame has cost, without the hands and without the drawing.</summary>
    public event Action<Work>? FrameTook;

    /// <summary>The hero was spared a walk: what one sees has jumped.</summary>
    public event Action? HeroPlaced;

    public Session(Account account)
        : this(new SessionSetup { Account = account }) { }

    public Session(SessionSetup? setup = null)
    {
        Setup = setup ?? new();
        _folder = Setup.SaveFolder ?? PassingFolder.Make();
        if (Setup.ContinuesFrom != null)
            PassingFolder.Copy(Setup.ContinuesFrom, _folder);
        var made = MadeAccount.Find(Setup);
        if (made != null)
            PassingFolder.Write(_folder, made.Files);
        Server = Setup.Server is { } running
            ? new StageServer(_folder, running)
            : new StageServer(_folder, Setup.Settings, made?.Time ?? Setup.Opening);
        Log.Written += Note;
        try
        {
            if (made == null)
                MakeAccount();
            Restart(away: TimeSpan.FromDays(Setup.Day - 1));
        }
        catch
        {
            End();
            throw;
        }
    }

    /// <summary>Only the hands, for a game that has begun by itself, with its own save and server. It isn't ended with the session.</summary>
    public Session(World running, int seed)
    {
        Setup = new() { Seed = seed };
        Server = new StageServer(Deployment.GeneralServer); // where the running game has put the address of its own server
        _world = running;
        Log.Written += Note;
    }

    // ---- time

    /// <summary>Lets one frame pass, and the server's clock go on with it.</summary>
    public void Frame()
    {
        BeforeFrame?.Invoke();
        float seconds = 1 / Setup.FramesASecond;
        Skip(TimeSpan.FromSeconds(seconds));
        var before = Work.Now;
        World.Frame(seconds);
        FrameTook?.Invoke(Work.Now - before);
    }

    /// <summary>Lets so many seconds of frames pass.</summary>
    public void Run(float seconds)
    {
        for (int frames = (int)MathF.Round(seconds * Setup.FramesASecond); frames > 0; frames--)
            Frame();
    }

    /// <summary>Runs until something is so, and fails when that takes longer than <paramref name="mostSeconds"/>.</summary>
    public void RunUntil(
        Func<bool> isSo,
        float mostSeconds = PatienceSeconds,
        [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(isSo))] string what = ""
    )
    {
        for (int frames = 0; !isSo(); frames++)
        {
            if (frames > mostSeconds * Setup.FramesASecond)
                throw Failure($"not after {mostSeconds} seconds: {what}");
            Frame();
        }
    }

    /// <summary>Moves the server's clock on without a frame. The game hears of it with its next reply.</summary>
    public void Skip(TimeSpan time)
    {
        _world?.Web.AwaitReplies(); // what is on its way is answered at the time at which it was asked
        Server.Pass(time);
    }

    /// <summary>For a window that runs the frames from now on: the server's clock no longer waits for them.</summary>
    public World HandOver()
    {
        Server.FollowMachine();
        return World;
    }

    // ---- pictures

    /// <summary>Saves the screen as a PNG file.</summary>
    public void TakePicture(string path)
    {
        var studio = Setup.Studio ?? throw Failure("a session without a studio takes no pictures");
        studio.Draw(World).Save(path);
    }

    /// <summary>Another size of the screen, in pixels.</summary>
    public void Resize(Vector2 screen)
    {
        World.Camera.Screen = screen;
        Frame();
    }

    // ---- errors

    /// <summary>Says that an error with this text has to be there, and takes it off the list.</summary>
    public void ExpectError(string part)
    {
        int at = _errors.FindIndex(error => error.Contains(part));
        if (at < 0)
            throw Failure($"no error with \"{part}\"");
        _errors.RemoveAt(at);
    }

    /// <summary>For whoever reports the errors himself.</summary>
    public IReadOnlyList<string> TakeErrors()
    {
        string[] taken = [.. _errors];
        _errors.Clear();
        return taken;
    }

    /// <summary>It takes the logged errors along: they often say why, and the end of the session would hide it behind them.</summary>
    public RehearsalException Failure(string what) => new(string.Join("\nlogged: ", [what, .. TakeErrors()]));

    private void Note(Log.Level level, string text)
    {
        // A tester's build reports every record that it doesn't find, also the one behind the end of a series
        if (
            level != Log.Level.Error
            || (Setup.IsQa && text.StartsWith("error key = ", StringComparison.Ordinal))
        )
            return;
        lock (_errors)
            _errors.Add(text);
    }

    public void Dispose()
    {
        if (_world == null)
            return;
        End();
        if (_errors.Count > 0)
            throw Failure("the game has logged errors");
    }

    private void End()
    {
        if (_folder.Length > 0)
            EndWorld();
        Log.Written -= Note;
        Server.Dispose();
        if (_folder.Length > 0 && Setup.SaveFolder == null)
            Directory.Delete(_folder, recursive: true);
        GC.Collect(generation: 0); // now that hardly anything lives it takes a tenth of what it would in the middle of the next game
    }
}
