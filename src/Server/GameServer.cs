using EmberWilds.Server.Accounts;
using EmberWilds.Server.Calls;
using EmberWilds.Server.Goods;
using EmberWilds.Server.Players;
using EmberWilds.Server.Residents;
using EmberWilds.Server.Social;
using EmberWilds.Server.Store;
using EmberWilds.Wire;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using Microsoft.Extensions.Logging;

namespace EmberWilds.Server;

/// <param name="Database">A file, or the connection string of a PostgreSQL database.</param>
/// <param name="Address">With port 0 the server takes any free port.</param>
public sealed record ServerSetup(WireKeys Keys, string Database, string Address = "http://127.0.0.1:0")
{
    public ServerSettings Settings { get; init; } = new();

    /// <summary>Whether the server itself keeps a copy of the database's file and repairs it.</summary>
    public bool CaresForDatabase { get; init; }

    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>
    /// For a connection's first request, for a request that waits for its turn, and for an answer that the player's
    /// machine receives slowly.
    /// </summary>
    public TimeSpan LongestWait { get; init; } = TimeSpan.FromSeconds(10);

    /// <summary>Called with a sentence about each fault of the settings that the server finds only after its start.</summary>
    public Action<string> Tell { get; init; } = doubt => Console.WriteLine($"Settings: {doubt}");

    /// <summary>Called with the name of each request. If this throws a refusal, the game gets the refusal as the answer.</summary>
    public Action<string>? BeforeAnswer { get; init; }
}

/// <summary>The game server.</summary>
public sealed class GameServer : IAsyncDisposable
{
    /// <summary>The most connections at a time.</summary>
    private const int MostConnections = 10_000,
        ConnectionsOfOneAddress = 5_000;

    /// <summary>The most bytes that a connection may send ahead while it waits for its turn.</summary>
    private const int SentAhead = 1 << 14;

    private readonly WebApplication _web;
    private readonly Database _store;
    private readonly ServerSetup _setup;
    private readonly CancellationTokenSource _end = new();

    private readonly Task _placeMarks;
    private readonly Task _patchWatch;

    /// <summary>Ends with "/".</summary>
    public string Address { get; private set; } = "";

    /// <summary>What was wrong with the database before it was repaired; null for nothing.</summary>
    public string? Repaired { get; private init; }

    /// <summary>A sentence about how long the server's certificate holds; null when the server reads none from a file.</summary>
    public string? Certificate { get; private init; }

    private GameServer(WebApplication web, Database store, GameClock clock, ServerSetup setup)
    {
        (_web, _store, _setup) = (web, store, setup);
        _placeMarks = Task.Run(() => PlaceMarks.KeepFresh(store, clock, _end.Token));
        _patchWatch = setup.Settings.Patch is { Key: not null } patch
            ? Task.Run(() => new PatchWatch(patch, setup.Tell).Run(_end.Token))
            : Task.CompletedTask;
    }

    public static async Task<GameServer> Start(ServerSetup setup)
    {
        RefuseOpenAddress(setup.Address);
        var opening = Task.Run(() => OpenStore(setup));
        var builder = WebApplication.CreateSlimBuilder(["--hostBuilder:reloadConfigOnChange=false"]); // watching a folder takes long
        builder.Logging.ClearProviders(); // a log of the requests would contain logins
        builder.Services.AddSingleton<IHostLifetime, NoSignals>();
        builder.Services.AddRequestTimeouts(timeouts =>
            timeouts.DefaultPolicy = new() { Timeout = setup.LongestWait }
        );
        builder.WebHost.UseKestrelHttpsConfiguration();
        builder.WebHost.UseUrls(setup.Address);
        var connections = new AddressPlaces(ConnectionsOfOneAddress, MostConnections);
        builder.WebHost.UseSockets(sockets => sockets.MaxReadBufferSize = SentAhead);
        builder.WebHost.ConfigureKestrel(kestrel =>
        {
            kestrel.Limits.MaxRequestBodySize = Envelope.LargestBody;
            kestrel.Limits.MaxRequestHeadersTotalSize = SentAhead;
            kestrel.Limits.MaxRequestBufferSize = SentAhead;
            // Only HTTP/1, since with later versions a connection could carry a hundred requests at once
            kestrel.ConfigureEndpointDefaults(endpoint =>
            {
                endpoint.Protocols = HttpProtocols.Http1;
                endpoint.Use(connections.Guard);
                endpoint.Use(SilentConnections.EndAfter(setup.LongestWait));
            });
            kestrel.AddServerHeader = false;
        });
        string? certificate = setup.Address.Contains(Uri.UriSchemeHttps, StringComparison.OrdinalIgnoreCase)
            ? HostCertificate.Check(builder.Configuration, setup.Clock.GetLocalNow())
            : null;
        var web = builder.Build();
        var (store, clock, fault) = await opening;
        var answers = new Answers(store, setup.Settings, clock) { BeforeAnswer = setup.BeforeAnswer };
        web.UseRequestTimeouts();
        web.MapPost("/{name}", new Envelope(new WireCipher(setup.Keys), answers, setup.LongestWait).Answer);
        await web.StartAsync();
        return new GameServer(web, store, clock, setup)
        {
            Address = web.Urls.First().TrimEnd('/') + "/",
            Certificate = certificate,
            Repaired = fault,
        };
    }

    private static async Task<(Database Store, GameClock Clock, string? Fault)> OpenStore(ServerSetup setup)
    {
        var (store, fault) = setup.CaresForDatabase
            ? DatabaseCare.Open(setup.Database)
            : (new Database(setup.Database), null);
        await store.Work(NameLooks.NoteOlder);
        var clock = await store.Work(session => GameClock.Load(session, setup.Clock));
        await store.Work(session => Zones.Open(session, setup.Settings, clock.Now()));
        await store.Work(session => Barring.Begin(session, setup.Settings, setup.Tell));
        if (setup.Settings.Residents != true)
            await store.Work(session => Moving.MoveOut(session, setup.Settings, clock.Now()));
        return (store, clock, fault);
    }

    /// <summary>
    /// Refuses to serve other machines without a certificate. The envelope's cipher doesn't protect against somebody who
    /// listens on the line.
    /// </summary>
    private static void RefuseOpenAddress(string addresses)
    {
        foreach (string address in addresses.Split(';'))
        {
            string anywhere = address.Replace("*", "0.0.0.0").Replace("+", "0.0.0.0");
            if (
                !Uri.TryCreate(anywhere, UriKind.Absolute, out var place)
                || (place.Scheme != Uri.UriSchemeHttps && place.Scheme != Uri.UriSchemeHttp)
            )
                throw new ArgumentException($"\"{address}\" is no address such as http://127.0.0.1:5080");
            if (place.PathAndQuery != "/" || place.Fragment.Length > 0)
                throw new ArgumentException($"{address}: nothing can follow the port");
            if (place.Scheme != Uri.UriSchemeHttps && !place.IsLoopback)
                throw new ArgumentException($"{address}: other machines may reach the server over https only");
        }
    }

    public Task<long> CountAccounts() =>
        _store.Work(session => session.Number($"SELECT count(*) FROM accounts"));

    /// <summary>Returns the zones that have players but are missing in the settings. These players can't log in.</summary>
    public Task<List<(string Zone, long Players)>> FindLostZones() =>
        _store.Work(session =>
            session
                .Rows(
                    $"SELECT zone, count(*) FROM players WHERE {ResidentInZone.IsPerson} GROUP BY zone ORDER BY zone",
                    row => (Zone: row.GetString(0), Players: row.GetInt64(1))
                )
                .FindAll(lost => !Array.Exists(_setup.Settings.Zones, zone => zone.Id == lost.Zone))
        );

    /// <summary>Only the payment provider calls this, directly and not by a request.</summary>
    public Task<bool> MarkPaid(long player, string order) =>
        _store.Work(session => Orders.MarkPaid(session, player, order));

    /// <summary>
    /// Lets the player of this machine into the account again, even if the machine has lost the login.
    /// </summary>
    public Task Recognise(IReadOnlyList<long> players, string account, string secret) =>
        _store.Work(session => Logins.Recognise(session, players, account, secret));

    public async ValueTask DisposeAsync()
    {
        await _web.DisposeAsync();
        await _end.CancelAsync();
        await _placeMarks;
        await _patchWatch;
        _store.Dispose();
        if (_setup.CaresForDatabase)
            DatabaseCare.KeepCopy(_setup.Database);
    }

    /// <summary>Keeps the web host from handling the signals that end a program.</summary>
    private sealed class NoSignals : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancel) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancel) => Task.CompletedTask;
    }
}
