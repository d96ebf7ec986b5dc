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

/// <summary>What a server needs: the keys that its players have, a place for its database and an address.</summary>
/// <param name="Database">A file, or the connection string of a PostgreSQL database.</param>
/// <param name="Address">Port 0: any free one.</param>
public sealed record ServerSetup(WireKeys Keys, string Database, string Address = "http://127.0.0.1:0")
{
    public ServerSettings Settings { get; init; } = new();

    /// <summary>Nobody else looks after the database's file: the server keeps a copy of it, and repairs it.</summary>
    public bool CaresForDatabase { get; init; }

    /// <summary>What the <see cref="GameClock"/> goes by: the machine, unless somebody wants to see another day.</summary>
    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>No game waits longer for its turn. Whoever says or hears a text more slowly is in the way of others.</summary>
    public TimeSpan LongestWait { get; init; } = TimeSpan.FromSeconds(10);

    /// <summary>Hears what in the settings doesn't reach the players as it was meant, and was found only later.</summary>
    public Action<string> Tell { get; init; } = doubt => Console.WriteLine($"Settings: {doubt}");

    /// <summary>Hears the name of each request before it is answered, and may throw a refusal in place of the answer.</summary>
    public Action<string>? BeforeAnswer { get; init; }
}

/// <summary>The game server: within a game that is played alone, or a program of its own for several players.</summary>
public sealed class GameServer : IAsyncDisposable
{
    /// <summary>The runtime ends a program that has no file left to open, and each connection is one.</summary>
    private const int MostConnections = 10_000,
        ConnectionsOfOneAddress = 5_000;

    /// <summary>What each connection may send ahead while it waits for its turn. The game's headers have a few hundred signs.</summary>
    private const int SentAhead = 1 << 14;

    private readonly WebApplication _web;
    private readonly Database _store;
    private readonly ServerSetup _setup;
    private readonly CancellationTokenSource _end = new();

    /// <summary>Keeps the rankings quick to search, until the server ends.</summary>
    private readonly Task _placeMarks;
    private readonly Task _patchWatch;

    /// <summary>Ends with "/"; a request's name follows.</summary>
    public string Address { get; private set; } = "";

    /// <summary>What was wrong with the database, which the server has repaired; null when it was whole.</summary>
    public string? Repaired { get; private init; }

    /// <summary>How long other machines trust it, in a sentence; null without a certificate in a file.</summary>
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
        builder.Logging.ClearProviders(); // requests carry logins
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
            // With the newer ones a connection carries a hundred requests at once
            kestrel.ConfigureEndpointDefaults(endpoint =>
            {
                endpoint.Protocols = HttpProtocols.Http1;
                endpoint.Use(connections.Guard);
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
        await store.Work(session => Logins.EndBarred(session, setup.Settings));
        if (setup.Settings.Residents != true)
            await store.Work(session => Moving.MoveOut(session, setup.Settings, clock.Now()));
        return (store, clock, fault);
    }

    /// <summary>The envelope hides what it carries from a passer-by, not from somebody who sits on the line: only this machine is reached without a certificate.</summary>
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

    /// <summary>Whoever starts a server sees by it whether he has named the right database.</summary>
    public Task<long> CountAccounts() =>
        _store.Work(session => session.Number($"SELECT count(*) FROM accounts"));

    /// <summary>Zones whose players can't come in, since the settings don't have them, and how many those are.</summary>
    public Task<List<(string Zone, long Players)>> FindLostZones() =>
        _store.Work(session =>
            session
                .Rows(
                    $"SELECT zone, count(*) FROM players WHERE {ResidentInZone.IsPerson} GROUP BY zone ORDER BY zone",
                    row => (Zone: row.GetString(0), Players: row.GetInt64(1))
                )
                .FindAll(lost => !Array.Exists(_setup.Settings.Zones, zone => zone.Id == lost.Zone))
        );

    /// <summary>For the payment provider, who talks to the server directly.</summary>
    public Task<bool> MarkPaid(long player, string order) =>
        _store.Work(session => Orders.MarkPaid(session, player, order));

    /// <summary>For a game with a server of its own: whatever has happened to the player's account on this machine, he is still the same.</summary>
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

    /// <summary>Who asks a program to end means the game: a host that took the signal for itself would stop its server and let the game run on.</summary>
    private sealed class NoSignals : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancel) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancel) => Task.CompletedTask;
    }
}
