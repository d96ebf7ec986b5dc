using System.Collections.Concurrent;

namespace EmberWilds.Rehearsal;

/// <summary>
/// The whole game for tests, pictures and tools, with the real server and a temporary account. Frames run only when the
/// caller asks for them.
/// </summary>
/// <remarks>
/// <see cref="Dispose"/> throws if the log still has errors that neither <see cref="ExpectError"/> nor
/// <see cref="TakeErrors"/> has taken out.
/// </remarks>
public sealed partial class Session : IDisposable
{
    public static readonly Statics Statics = new(typeof(GameWorld).Assembly);

    public static readonly ConcurrentDictionary<string, object> FilesRead = [];

    private const float PatienceSeconds = 30;

    /// <summary>Empty if the session has taken control of a running game.</summary>
    private readonly string _folder = "";
    private readonly List<string> _errors = [];
    private World? _world;

    public SessionSetup Setup { get; }
    public StageServer Server { get; }
    public World World => _world ?? throw new ObjectDisposedException(nameof(Session));

    /// <summary>Fails before the player has entered the game.</summary>
    public PlayerObj Player => Registry.Player ?? throw Failure("nobody has entered the game");

    /// <summary>The errors in the log, without those that were expected or taken.</summary>
    public IReadOnlyList<string> Errors => _errors;

    public event Action? BeforeFrame;

    /// <summary>Tells how much work the game did in a frame, without the test player and the drawing.</summary>
    public event Action<Work>? FrameTook;

    /// <summary>Called when the player was put beside a talk point without walking there.</summary>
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

    /// <summary>Takes control of a game that already runs with its own save and server.</summary>
    public Session(World running, int seed)
    {
        Setup = new() { Seed = seed };
        Server = new StageServer(Deployment.GeneralServer);
        _world = running;
        Log.Written += Note;
    }

    public void Frame()
    {
        BeforeFrame?.Invoke();
        float seconds = 1 / Setup.FramesASecond;
        Skip(TimeSpan.FromSeconds(seconds));
        var before = Work.Now;
        World.Frame(seconds);
        FrameTook?.Invoke(Work.Now - before);
    }

    public void Run(float seconds)
    {
        for (int frames = (int)MathF.Round(seconds * Setup.FramesASecond); frames > 0; frames--)
            Frame();
    }

    /// <summary>Fails if the condition isn't met within <paramref name="mostSeconds"/>.</summary>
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

    /// <summary>The game learns the new time with the server's next reply.</summary>
    public void Skip(TimeSpan time)
    {
        _world?.Web.AwaitReplies(); // requests under way are answered with the time at which they were sent
        Server.Pass(time);
    }

    /// <summary>Returns the running game. From now on the server's clock follows the machine's clock.</summary>
    public World HandOver()
    {
        Server.FollowMachine();
        return World;
    }

    public void TakePicture(string path)
    {
        var studio = Setup.Studio ?? throw Failure("a session without a studio takes no pictures");
        studio.Draw(World).Save(path);
    }

    public void Resize(Vector2 screen)
    {
        World.Camera.Screen = screen;
        Frame();
    }

    /// <summary>Takes the first logged error that contains this text; fails if there is none.</summary>
    public void ExpectError(string part)
    {
        int at = _errors.FindIndex(error => error.Contains(part));
        if (at < 0)
            throw Failure($"no error with \"{part}\"");
        _errors.RemoveAt(at);
    }

    public IReadOnlyList<string> TakeErrors()
    {
        string[] taken = [.. _errors];
        _errors.Clear();
        return taken;
    }

    public RehearsalException Failure(string what) => new(string.Join("\nlogged: ", [what, .. TakeErrors()]));

    private void Note(Log.Level level, string text)
    {
        // A build for testers also logs each missing record as an error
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
        GC.Collect(generation: 0);
    }
}
