/*
 * Runs a game server on a temporary database and acts as its clock, so that a bench can jump ahead
 * in time. Start must finish before anything else is used, as it sets the address and the event's
 * id. Join then hands out logged-in players with numbered names, and disposal removes the folder
 * with the database.
 */
using System.Diagnostics;
using EmberWilds.Server;
using EmberWilds.Wire;
using Microsoft.Data.Sqlite;

namespace Bench;

/// <summary>
/// A server with a new database file. Its clock starts at noon of a day on which all events are open.
/// </summary>
internal sealed class BenchServer : TimeProvider, IAsyncDisposable
{
    public const int HuntNumber = 2;
    /// <summary>
    /// Made once per process and shared by the server and each BenchPlayer, whose requests would
    /// otherwise be unreadable to it.
    /// </summary>
    public static readonly WireKeys Keys = WireKeys.Make();

    private const int DayOfZone = 7;

    private const int MostPlayers = 1000;

    /// <summary>Noon in the game's calendar, which is eight hours ahead of UTC.</summary>
    private static readonly DateTimeOffset Tuesday = new(2027, 3, 2, 4, 0, 0, TimeSpan.Zero);

    private static readonly ServerSettings Settings = new()
    {
        FirstDay = DayOfZone,
        Mails = [new(Id: 1, Title: "", Content: "", Rewards: [])],
        Testers =
        [
            .. Enumerable.Range(1, MostPlayers).Select(number => new Tester(NameOf(number), Refund: 1)),
        ],
    };

    private readonly string _folder = Directory.CreateTempSubdirectory("server-").FullName;
    private readonly Stopwatch _running = Stopwatch.StartNew();
    private GameServer _server = null!;
    private TimeSpan _skipped;
    private int _players;

    public string File => Path.Combine(_folder, "server.db");
    public HttpClient Http { get; } = new();

    public string EventBoard => "lottery_rank_" + EventId;
    public string EventId { get; private set; } = "";

    /// <summary>
    /// The server needs the bench as its clock and for the file's path, so the bench is made first
    /// and _server filled in later. The address must be set before the first request, which fetches
    /// the event's id without a login.
    /// </summary>
    public static async Task<BenchServer> Start()
    {
        var bench = new BenchServer();
        bench._server = await GameServer.Start(
            new ServerSetup(Keys, bench.File) { Settings = Settings, Clock = bench }
        );
        bench.Http.BaseAddress = new Uri(bench._server.Address);
        bench.EventId = (await new BenchPlayer(bench).Ask("game.getLottery")).GetProperty("id").ToString();
        return bench;
    }

    /// <summary>
    /// Goes on at the speed of real time from the fixed start, plus all that was skipped. Timers
    /// made through this provider still follow the system's time, as only this method is
    /// overridden.
    /// </summary>
    public override DateTimeOffset GetUtcNow() => Tuesday + _running.Elapsed + _skipped;

    public void Skip(TimeSpan time) => _skipped += time;

    public async Task<BenchPlayer> Join(Action<string, double>? timed = null)
    {
        var player = new BenchPlayer(this) { Timed = timed };
        // Names start at bench1, as in the list of testers; after number 1000 a player is no
        // longer a tester.
        string name = NameOf(++_players);
        await player.LogIn(name);
        // The field "keys" lists the names of the fields that follow and are to be saved.
        await player.Ask(
            "user.savePlayerData",
            $"keys=displayName|prop_info displayName={name} prop_info=30|152|83|900" // level, attack, defence and health
        );
        return player;
    }

    /// <summary>Makes a member look as if he had joined long ago.</summary>
    public void LetMemberBeOld(string player)
    {
        // Without pooling the file is closed on disposal; a pooled connection would keep it open
        // and could hinder the deletion of the folder.
        using var file = new SqliteConnection($"Data Source={File};Pooling=false");
        file.Open();
        using var command = file.CreateCommand();
        // 0 is the start of 1970. For a player without a guild no row matches, and nothing
        // happens.
        command.CommandText = "UPDATE guild_members SET joined = 0 WHERE player = @player";
        command.Parameters.AddWithValue("@player", player);
        command.ExecuteNonQuery();
    }

    private static string NameOf(int number) => $"bench{number}";

    public async ValueTask DisposeAsync()
    {
        // The folder goes last, since the server has the database open until it is disposed.
        Http.Dispose();
        await _server.DisposeAsync();
        Directory.Delete(_folder, recursive: true);
    }
}
