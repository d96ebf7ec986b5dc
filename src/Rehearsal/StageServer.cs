using System.Collections.Concurrent;
using EmberWilds.Server;
using EmberWilds.Server.Calls;
using EmberWilds.Wire;

namespace EmberWilds.Rehearsal;

/// <summary>The real game server of a session, whose clock follows the frames.</summary>
/// <remarks>Requests have the names that the server uses, such as "user.getRank". Without a name all requests are meant.</remarks>
public sealed class StageServer : IDisposable
{
    private const string All = "";

    /// <summary>Null if the game plays on a server that runs elsewhere.</summary>
    private readonly GameServer? _server;
    private readonly string _address;
    private readonly StageClock _clock;
    private readonly ConcurrentQueue<string> _asked = [];
    private readonly ConcurrentDictionary<string, (string Code, string Text)> _refused = [];
    private readonly HashSet<string> _holding = [],
        _losing = [];
    private readonly List<Action> _held = [];

    internal StageServer(string folder, ServerSettings settings, DateTime opening)
    {
        _clock = new StageClock(opening);
        var keys = WireKeys.Load(Path.Combine(folder, WireKeys.FileName));
        var setup = new ServerSetup(keys, Path.Combine(folder, "server", "server.db"))
        {
            Settings = settings.ForOnePlayer(),
            Clock = _clock,
            LongestWait = Timeout.InfiniteTimeSpan, // the game's clock waits for the answer
            BeforeAnswer = Hear,
        };
        _server = Task.Run(() => GameServer.Start(setup)).GetAwaiter().GetResult();
        _address = _server.Address;
    }

    /// <summary>For a server that runs elsewhere.</summary>
    internal StageServer(string folder, RunningServer server)
        : this(server.Address) =>
        File.Copy(server.KeysFile, Path.Combine(folder, WireKeys.FileName), overwrite: true);

    internal StageServer(string address)
    {
        _clock = new StageClock(DateTime.UtcNow + StageClock.GameZone);
        _clock.FollowMachine();
        _address = address;
    }

    public DateTime Now => _clock.Now;

    public IReadOnlyCollection<string> Requests => _asked;

    /// <summary>The server does what is asked, but the game hears of it only after <see cref="Resume"/>.</summary>
    public void HoldBack(string request = All) => _holding.Add(request);

    /// <summary>The server does what is asked, but to the game it seems unreachable.</summary>
    public void LoseAnswers(string request = All) => _losing.Add(request);

    /// <summary>The server does nothing, and answers with this code.</summary>
    public void Refuse(string request = All, string code = RefusalCode.SystemError, string text = "") =>
        _refused[request] = (code, text);

    /// <summary>The server answers as usual again, and the game gets at once what was held back.</summary>
    public void Resume()
    {
        World.Current.Web.AwaitReplies();
        _refused.Clear();
        _holding.Clear();
        _losing.Clear();
        Action[] held = [.. _held];
        _held.Clear();
        foreach (var pass in held)
            pass();
    }

    internal void Pass(TimeSpan time) => _clock.Pass(time);

    internal void FollowMachine() => _clock.FollowMachine();

    internal void Serve(World world)
    {
        _held.Clear();
        world.Web.Intercept = Deliver;
        Build_Set.ServerInPlay = Deployment.GeneralServer = _address;
        Deployment.HasOwnServer = _server != null;
        VornSdkDesktop.ConfirmPayment =
            _server == null
                ? null
                : (player, order) => Task.FromResult(_server.MarkPaid(player, order).GetAwaiter().GetResult());
    }

    private void Hear(string request)
    {
        _asked.Enqueue(request);
        if (_refused.TryGetValue(request, out var refusal) || _refused.TryGetValue(All, out refusal))
            throw new Refusal(refusal.Code, refusal.Text);
    }

    private void Deliver(string address, WebReply reply, Action<WebReply> pass)
    {
        string[] names = [address[(address.LastIndexOf('/') + 1)..], All];
        if (_losing.Overlaps(names))
            pass(WebReply.Lost("lost on purpose"));
        else if (_holding.Overlaps(names))
            _held.Add(() => pass(reply));
        else
            pass(reply);
    }

    public void Dispose()
    {
        if (_server != null)
            Task.Run(() => _server.DisposeAsync().AsTask()).Wait();
    }
}
