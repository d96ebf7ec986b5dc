/*
 * Starts game servers on one shared database and plays the game's side of the HTTP protocol
 * against them. A test makes a TestServers, starts servers with Start or Gather, and gets
 * signed-in players from Join. A Player encrypts and signs a form, posts it and decrypts the JSON
 * reply; Ask unwraps the data and turns a refusal into RefusedException, on which Code and Refusal
 * build. The servers share the database, the wire keys and the clock, so moving the clock moves
 * time for them all.
 */
using System.Data.Common;
using System.Text.Json;
using EmberWilds.Server.Store;
using EmberWilds.Wire;
using Microsoft.Data.Sqlite;
using Npgsql;

namespace EmberWilds.Server.Tests;

/// <summary>Servers that share one new database, and players who talk to them as the game does.</summary>
public sealed class TestServers : IAsyncDisposable
{
    public static TheoryData<string> Engines => TestDatabase.Engines;

    /// <summary>
    /// Static, because a Player builds its cipher from these keys without knowing the TestServers
    /// it belongs to.
    /// </summary>
    public static readonly WireKeys Keys = WireKeys.Make();

    private readonly string _folder = Directory.CreateTempSubdirectory("server-").FullName;
    /// <summary>
    /// In order of starting: Gather and Everywhere pick servers by their index here.
    /// </summary>
    private readonly List<GameServer> _running = [];
    private readonly string _database;
    /// <summary>
    /// Counts the accounts handed out. Gather reads it to pick a server before Join raises it to
    /// name the account.
    /// </summary>
    private int _players;

    public TestClock Clock { get; } = new();

    /// <summary>
    /// Field initialisers run before this body, so the folder exists by the time a SQLite path is
    /// built in it.
    /// </summary>
    public TestServers(string engine = TestDatabase.Sqlite) => _database = TestDatabase.Make(engine, _folder);

    /// <summary>
    /// Without <paramref name="patience"/> the server gives each request as much time as a busy machine needs.
    /// </summary>
    public async Task<GameServer> Start(
        ServerSettings? settings = null,
        Action<string>? asked = null,
        TimeSpan? patience = null,
        Action<string>? tell = null
    )
    {
        var setup = new ServerSetup(Keys, _database)
        {
            Settings = settings ?? new(),
            Clock = Clock,
            LongestWait = patience ?? Timeout.InfiniteTimeSpan,
            BeforeAnswer = asked,
            Tell = tell ?? (_ => { }),
        };
        var server = await GameServer.Start(setup);
        _running.Add(server);
        return server;
    }

    public Database Open() => new(_database);

    /// <summary>
    /// The engine is told by the address: one with "Host=" goes to PostgreSQL, anything else is
    /// taken as the path of a SQLite file. Pooling is off so that disposing really closes the
    /// connection; a pooled one would keep the file open, and Windows would then refuse to delete
    /// the folder.
    /// </summary>
    public void Prepare(string sql)
    {
        using DbConnection bare = _database.Contains("Host=")
            ? new NpgsqlConnection(_database + ";Pooling=false")
            : new SqliteConnection($"Data Source={_database};Pooling=false");
        bare.Open();
        using var command = bare.CreateCommand();
        command.CommandText = sql;
        command.ExecuteNonQuery();
    }

    /// <summary>The players have level 30, and join two servers in turn.</summary>
    public async Task<Player[]> Gather(params IEnumerable<string> names)
    {
        // Servers that the test has started itself count too. Those beyond the second get no
        // players here.
        while (_running.Count < 2)
            await Start();
        var players = new List<Player>();
        foreach (string name in names)
        {
            // The count runs on from call to call: players 1, 2 and 3 join servers 0, 1 and 0, and
            // the next Gather goes on with server 1.
            var player = await Join(_running[_players % 2]);
            Assert.True(
                await player.Agrees(
                    "user.savePlayerData",
                    ("keys", "displayName|prop_info"),
                    ("displayName", name),
                    ("prop_info", "30|1|1|1") // level, attack, defence and health
                )
            );
            players.Add(player);
        }
        return [.. players];
    }

    /// <summary>
    /// Numbers go on from the players who have joined: after two of them, Gather(3) makes P3, P4
    /// and P5, whose accounts end in the same numbers.
    /// </summary>
    public Task<Player[]> Gather(int count) =>
        Gather(Enumerable.Range(_players + 1, count).Select(number => $"P{number}").ToArray());

    /// <summary>
    /// The copies carry the player's token and so need no login of their own, but their Id stays
    /// empty. With two servers, three connections go to servers 0, 1 and 0. At least one server
    /// must be running.
    /// </summary>
    public Player[] Everywhere(Player player, int connections) =>
        [
            .. Enumerable
                .Range(0, connections)
                .Select(i => new Player(_running[i % _running.Count].Address) { Token = player.Token }),
        ];

    /// <summary>The first player has the account brenmar_1, the next brenmar_2.</summary>
    public async Task<Player> Join(GameServer server, string zone = "1")
    {
        var player = new Player(server.Address);
        // The number is raised before the login is sent, so a failed login uses it up as well.
        await player.Login($"brenmar_{++_players}", "secret", zone);
        return player;
    }

    public async ValueTask DisposeAsync()
    {
        // The servers stop first, since they work on the database that may lie in the folder.
        foreach (var server in _running)
            await server.DisposeAsync();
        Directory.Delete(_folder, recursive: true);
    }
}

/// <summary>
/// The address is put straight before a message's name, so it must already end with whatever
/// separates the two.
/// </summary>
public sealed class Player(string address)
{
    /// <summary>A busy server may need some time to refuse a message that is too long.</summary>
    private static readonly HttpClient Http = new(
        new SocketsHttpHandler { Expect100ContinueTimeout = TimeSpan.FromMinutes(1) }
    );
    private readonly WireCipher _cipher = new(TestServers.Keys);

    public string Token { get; set; } = "";
    public string Id { get; private set; } = "";

    /// <summary>
    /// Ask adds Token to each form, so the token from the first reply must be stored before the
    /// second request, which joins the zone.
    /// </summary>
    public async Task<JsonElement> Login(string account, string secret, string zone)
    {
        var reply = await Ask("account.alogin", ("sdkId", account), ("sdkToken", secret));
        Token = reply.GetProperty("access_token").GetString()!;
        var joined = await Ask("account.ulogin", ("zoneId", zone), ("force", "0")); // 0: the player doesn't force his way into a full zone
        Id = joined.GetProperty("userid").GetString()!;
        return joined;
    }

    /// <summary>A refusal is thrown as an exception with its code.</summary>
    public async Task<JsonElement> Ask(string name, params (string Name, string Value)[] fields)
    {
        var reply = await Send(
            name,
            WireForm.Join([.. fields.Select(f => KeyValuePair.Create(f.Name, f.Value)), new("token", Token)])
        );
        if (reply.GetProperty("code").GetString() is not "0" and var code)
            throw new RefusedException(code!);
        // Each accepted request also checks that its reply carries a positive time.
        Assert.True(reply.GetProperty("data").GetProperty("time").GetInt64() > 0);
        return reply.GetProperty("data");
    }

    /// <summary>
    /// False means that the server answered with ok set to false; a refusal still throws.
    /// </summary>
    public async Task<bool> Agrees(string name, params (string Name, string Value)[] fields) =>
        (await Ask(name, fields)).GetProperty("ok").GetBoolean();

    /// <summary>
    /// Gives "0" for success, as the reply itself does, so a test can compare outcomes without
    /// catching anything. Failed assertions and HTTP errors still pass through.
    /// </summary>
    public async Task<string> Code(string name, params (string Name, string Value)[] fields)
    {
        try
        {
            await Ask(name, fields);
            return "0";
        }
        catch (RefusedException refusal)
        {
            return refusal.Message;
        }
    }

    /// <summary>
    /// Unlike Code, this fails the test when the server accepts the request.
    /// </summary>
    public async Task<string> Refusal(string name, params (string Name, string Value)[] fields) =>
        (await Assert.ThrowsAsync<RefusedException>(() => Ask(name, fields))).Message;

    private async Task<JsonElement> Send(string name, string form)
    {
        // Key 3 must match the digit in the vornt5 header that Post sends.
        using var response = await Post(name, _cipher.ToBody(form, key: 3));
        Assert.True(response.IsSuccessStatusCode, response.StatusCode.ToString());
        // The reply names its own key in its header, which need not be 3. The decrypted text is
        // still URL-encoded and has to be decoded before it is parsed as JSON.
        string text = _cipher.FromBody(
            await response.Content.ReadAsStringAsync(),
            WireCipher.KeyOf(response.Headers.GetValues("vornt5").Single())
        );
        return JsonSerializer.Deserialize<JsonElement>(System.Net.WebUtility.UrlDecode(text));
    }

    /// <summary>
    /// Sends the body as it stands and checks nothing, so a test can post a malformed body or a
    /// signature of its own and look at the bare response.
    /// </summary>
    public async Task<HttpResponseMessage> Post(string name, string body, string? signature = null)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, address + name)
        {
            Content = new StringContent(body),
        };
        request.Headers.ExpectContinue = body.Length > 1 << 20; // so the server can refuse a long message before all of it is sent
        request.Headers.Add("vornts", "1700000000");
        // The signature covers the same seconds as the vornts header, so the two numbers must
        // change together.
        request.Headers.Add("vornt1", signature ?? _cipher.Sign(seconds: 1700000000, body));
        request.Headers.Add("vornt5", "aaaaaaaaaaaaa3aaaaaa"); // the number of the encryption key, among characters without meaning
        return await Http.SendAsync(request);
    }
}

/// <summary>
/// The message is the bare code, which Code and Refusal hand back.
/// </summary>
public sealed class RefusedException(string code) : Exception(code);

public static class ReplyTexts
{
    /// <summary>
    /// Puts members on one line for comparing: with a = 1 and b = "x", "a b" gives 1 x, without
    /// quotes. A missing member throws.
    /// </summary>
    public static string Show(this JsonElement data, string members) =>
        string.Join(' ', members.Split(' ').Select(member => data.GetProperty(member)));

    public static string[] Show(this JsonElement data, string list, string members) =>
        [.. data.GetProperty(list).EnumerateArray().Select(row => row.Show(members))];
}
