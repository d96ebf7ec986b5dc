/*
 * Checks what the server refuses: wrong or outdated logins, changes to someone else's profile,
 * badly signed, oversized or slow requests, and a faulty setup by the host. The tests that talk to
 * a running server start it through a fresh TestServers, let players join, and compare the refusal
 * code or HTTP status that comes back. Servers started from one TestServers share their stored
 * players, so a second start can change what the first one answers. Where an ordinary client would
 * be too well behaved, the tests write raw HTTP bytes to a TcpClient. The slow-line rule, the
 * certificate check and the key file are tested by direct calls, without a server.
 */
using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;
using EmberWilds.Wire;
using Microsoft.Extensions.Configuration;

namespace EmberWilds.Server.Tests;

public class SafetyTests
{
    [Fact]
    public async Task Requests_for_a_player_need_his_login()
    {
        await using var servers = new TestServers();
        var server = await servers.Start();
        var ann = await servers.Join(server);
        var stranger = new Player(server.Address);
        // The last token is Ann's own with its final character replaced, so a near match has to
        // fail just like no token or a made-up one.
        foreach (string token in new[] { "", "guess", ann.Token[..^1] + "x" })
        {
            stranger.Token = token;
            foreach (
                string name in new[]
                {
                    "user.getPlayerBigData",
                    "guild.getUserGuildInfo",
                    "mine.commitMineral",
                    "material.join",
                    "account.ulogin",
                }
            )
                Assert.Equal(
                    RefusalCode.LoginExpired,
                    await stranger.Refusal(name, ("userid", ann.Id), ("zoneId", "1"))
                );
        }
        // The stranger still carries the last wrong token here. The server time has to be
        // available without a login, so the refusals above come from the requests and not from the
        // player object.
        await stranger.Ask("game.getServerTime");
    }

    [Fact]
    public async Task An_account_opens_for_its_own_secret_only()
    {
        await using var servers = new TestServers();
        var server = await servers.Start();
        // This first login creates the account and ties it to the secret "right"; the attempts
        // below are measured against it.
        await new Player(server.Address).Login("brenmar_ann", "right", zone: "1");
        var thief = new Player(server.Address);
        Assert.Equal(
            RefusalCode.LoginExpired,
            await thief.Refusal("account.alogin", ("sdkId", "brenmar_ann"), ("sdkToken", "wrong"))
        );
        // An empty secret must not count as "none given, so let him in": it gets the same code as
        // a wrong one.
        Assert.Equal(
            RefusalCode.LoginExpired,
            await thief.Refusal("account.alogin", ("sdkId", "brenmar_ann"), ("sdkToken", ""))
        );
        // The bare prefix with nothing after it names no account, so it is refused with a
        // different code than a wrong secret.
        Assert.Equal(
            RefusalCode.NotAccepted,
            await thief.Refusal("account.alogin", ("sdkId", "brenmar_"), ("sdkToken", ""))
        );
    }

    [Fact]
    public async Task The_server_refuses_barred_players_and_programs_that_are_too_old()
    {
        await using var servers = new TestServers();
        var first = await servers.Start();
        // The order of joining matters: Join hands out brenmar_1, brenmar_2 and brenmar_3 in turn,
        // and the account names below rely on it.
        var (ann, bob, eve) = (
            await servers.Join(first),
            await servers.Join(first),
            await servers.Join(first)
        );
        // Bob is barred by his player id and Eve by her account name, so both ways of naming a
        // player are covered. The same start also sets the lowest program version, 1.002, and a
        // patch 1.1 for the game's data.
        var later = await servers.Start(
            new()
            {
                Barred = [bob.Id, "brenmar_3"],
                Program = new(1.002, "https://example.org/"),
                Patch = new(1.1, "https://example.org/patch.zip"),
            }
        );
        // Ann, Bob and Eve still talk to the first server. The bar was given only to the later
        // one, so it has to reach the first through the data they share.
        Assert.Equal("0", await ann.Code("user.getNews"));
        // A barred player meets two different codes: the login he already had counts as expired,
        // and a new login tells him that he is barred.
        foreach (var (player, number) in new[] { (bob, 2), (eve, 3) })
        {
            Assert.Equal(RefusalCode.LoginExpired, await player.Code("user.getNews"));
            Assert.Equal(RefusalCode.LoginBarred, await LogIn($"brenmar_{number}", "1.002"));
        }
        // A program that names no version is treated like one below 1.002. It can't log in, and it
        // isn't offered the patch either, although its data version 1.001 is older than 1.1.
        foreach (string old in (string[])["", "1.001"])
        {
            Assert.Equal(RefusalCode.GameTooOld, await LogIn("brenmar_1", old));
            Assert.Equal("0", await Offered(old));
        }
        // The limit itself is allowed: with exactly 1.002 the login succeeds (code 0) and the
        // patch is offered (update 1).
        Assert.Equal(("0", "1"), (await LogIn("brenmar_1", "1.002"), await Offered("1.002")));

        // Takes a new Player for each attempt, so that no token from an earlier login can
        // influence the answer.
        Task<string> LogIn(string account, string program) =>
            new Player(later.Address).Code(
                "account.alogin",
                ("sdkId", account),
                ("sdkToken", "secret"),
                ("program", program)
            );
        // The data version stays at 1.001, below the patch's 1.1, so only the program version
        // decides the result.
        async Task<string> Offered(string program) =>
            (
                await new Player(later.Address).Ask(
                    "game.getVersion",
                    ("version", "1.001"),
                    ("program", program)
                )
            ).Show("update");
    }

    [Fact]
    public async Task A_player_whose_account_was_lost_goes_on_with_another()
    {
        await using var servers = new TestServers();
        // Numbering starts at 7, so the owner becomes player 7 and the guest gets another id.
        var server = await servers.Start(new() { FirstPlayer = 7 });
        var (owner, guest) = (await servers.Join(server), await servers.Join(server));
        // The new account is tied to the first id in the list that exists: nobody has 99, so the
        // choice falls on 7.
        await server.Recognise([99, 7], "brenmar_new", "new");
        var same = new Player(server.Address);
        await same.Login("brenmar_new", "new", zone: "1");
        // Comparing the pairs crosswise checks two things at once: the owner is player 7, and the
        // new account leads to the same player.
        Assert.Equal(("7", owner.Id), (owner.Id, same.Id));
        // Recognising an account for one player must leave the others alone, so the guest's old
        // account still has to lead to his old id.
        string before = guest.Id;
        // brenmar_2 is the account that Join has given the guest, the second player
        await guest.Login("brenmar_2", "secret", zone: "1");
        Assert.Equal(before, guest.Id);
    }

    [Fact]
    public async Task The_newer_login_of_an_account_ends_the_older_one()
    {
        await using var servers = new TestServers();
        var server = await servers.Start();
        var (old, now, other) = (
            new Player(server.Address),
            new Player(server.Address),
            await servers.Join(server)
        );
        await old.Login("brenmar_ann", "secret", zone: "1");
        // Nothing has been saved yet, which the login reports as saved_at 0. This login is also
        // the one that makes the token held by "old" invalid.
        Assert.Equal("0", (await now.Login("brenmar_ann", "secret", zone: "1")).Show("saved_at"));
        Assert.Equal(
            RefusalCode.LoginExpired,
            await old.Refusal("user.savePlayerBigData", ("playerAllData", "old"), ("level", "3"))
        );
        // The older session can't revive itself with its outdated token either; it needs the
        // account's secret again, as in the last step.
        Assert.Equal(RefusalCode.LoginExpired, await old.Refusal("account.ulogin", ("zoneId", "1")));
        // Moves the clock on so that the time of the save differs from the time of the logins.
        // Otherwise the last assertion couldn't tell the two apart.
        servers.Clock.Pass(hours: 1);
        long time = (await now.Ask("user.savePlayerBigData", ("playerAllData", "new"), ("level", "7")))
            .GetProperty("time")
            .GetInt64();
        Assert.Equal("0", await other.Code("user.getNews"));
        // Logging in with the secret works again for the older client, and saved_at now gives the
        // time that the server reported for the save.
        Assert.Equal($"{time}", (await old.Login("brenmar_ann", "secret", zone: "1")).Show("saved_at"));
    }

    [Fact]
    public async Task A_player_can_write_only_his_own_profile()
    {
        await using var servers = new TestServers();
        var server = await servers.Start();
        var (ann, bob) = (await servers.Join(server), await servers.Join(server));
        // Ann tries two tricks in one request: she gives Bob's id as the target and writes his
        // name into her base_info. The request itself is accepted; the checks below show what
        // became of it.
        await ann.Ask(
            "user.savePlayerData",
            ("keys", "base_info|download_last_count"),
            ("base_info", "Bob|7"),
            ("userid", bob.Id)
        );
        // A column that isn't known is refused when writing, whether its name is merely unknown or
        // contains SQL.
        foreach (string column in (string[])["secret", "id; --"])
            Assert.Equal(
                RefusalCode.OutOfBounds,
                await ann.Refusal("user.savePlayerData", ("keys", column), (column, "x"))
            );
        // Reading is more lenient than writing: keys that can't be shown are left out of the reply
        // without an error. That includes download_last_count, which Ann did save but which others
        // don't get to see, and the empty key after the last bar.
        var seen = await bob.Ask(
            "game.getOtherPlayerData",
            ("keys", "base_info|id = 0; --|secret|download_last_count|"),
            ("userid", ann.Id)
        );
        // Only the 7 of "Bob|7" has survived. The name part isn't taken from the sender; Ann has
        // set no display name, so NULL stands there.
        Assert.Equal("NULL|7", seen.GetProperty("base_info").GetString());
        Assert.False(
            seen.TryGetProperty("secret", out _)
                || seen.TryGetProperty("id = 0; --", out _)
                || seen.TryGetProperty("download_last_count", out _)
        );
        // Bob still has no base_info, which proves that the userid in Ann's save was ignored and
        // the data went into her own profile.
        Assert.False(
            (
                await ann.Ask("game.getOtherPlayerData", ("keys", "base_info"), ("userid", bob.Id))
            ).TryGetProperty("base_info", out _)
        );
        // The second field of the message is the sender's id. Ann puts Bob's there, so the server
        // refuses to spread it in his name.
        Assert.Equal(
            RefusalCode.NotAccepted,
            await ann.Refusal(
                "user.pushRollingNotification",
                ("type", "4"),
                ("message", $"4|{bob.Id}|Bob|0|0|I did it")
            )
        );
    }

    [Fact]
    public async Task Wrongly_signed_messages_and_too_long_ones_are_refused()
    {
        await using var servers = new TestServers();
        var ann = await servers.Join(await servers.Start());
        string body = new WireCipher(TestServers.Keys).ToBody("a=1", key: 3);
        Assert.Equal(HttpStatusCode.OK, (await ann.Post("game.getServerTime", body)).StatusCode);
        // The body is the one that was just accepted, so the signature alone can be the reason for
        // this refusal.
        Assert.Equal(
            HttpStatusCode.BadRequest,
            (await ann.Post("game.getServerTime", body, signature: new string('0', 32))).StatusCode
        );
        Assert.Equal(
            HttpStatusCode.BadRequest,
            (await ann.Post("game.getServerTime", "no cipher")).StatusCode
        );
        // A save may be 8 MiB long, and any other message 1 MiB
        Assert.Equal(
            HttpStatusCode.RequestEntityTooLarge,
            (await ann.Post("user.savePlayerBigData", new string('A', (8 << 20) + 4))).StatusCode
        );
        // Both oversized bodies are 4 bytes above their limit: 8,388,612 for the save and
        // 1,048,580 here. This length would be fine for a save, so the limit has to depend on the
        // request's name.
        Assert.Equal(
            HttpStatusCode.RequestEntityTooLarge,
            (await ann.Post("user.visitPlayer", new string('A', (1 << 20) + 4))).StatusCode
        );
    }

    [Fact]
    public async Task A_stranger_is_turned_away_before_he_has_sent_everything()
    {
        await using var servers = new TestServers();
        var place = new Uri((await servers.Start()).Address);
        using var line = new TcpClient(place.Host, place.Port);
        // Announces 8,000,000 bytes but sends only 100, without any signature headers. A server
        // that read the whole body before judging it would keep waiting here instead of answering.
        string beginning =
            "POST /user.savePlayerBigData HTTP/1.1\r\nHost: x\r\nContent-Length: 8000000\r\n\r\n";
        await line.GetStream().WriteAsync(Encoding.ASCII.GetBytes(beginning + new string('A', 100)));
        using var answer = new StreamReader(line.GetStream());
        Assert.Equal("HTTP/1.1 400 Bad Request", await answer.ReadLineAsync());
    }

    /// <summary>
    /// Without room, 30,000 bytes in 6 seconds (5,000 a second) are too slow, while 200,000 in 19
    /// seconds (about 10,500 a second) are still heard. With room, a far lower rate will do, but
    /// not for any length of time: 200,000 bytes in 121 seconds are about 1,650 a second and are
    /// cut off all the same.
    /// </summary>
    [Theory]
    [InlineData(30_000, 4.9, false, true)]
    [InlineData(30_000, 6, false, false)]
    [InlineData(30_000, 6, true, true)] // a player on a slow line
    [InlineData(30_000, 31, true, false)] // less than 1 KB a second
    [InlineData(200_000, 19, false, true)]
    [InlineData(200_000, 121, true, false)]
    public void A_slow_line_is_heard_while_there_is_room(
        int received,
        double seconds,
        bool hasRoom,
        bool isHeard
    ) => Assert.Equal(isHeard, SlowText.IsStillHeard(received, TimeSpan.FromSeconds(seconds), () => hasRoom));

    [Theory]
    [InlineData("user.savePlayerBigData", 8_000_000)]
    [InlineData("user.getNews", 60_000)]
    public async Task Two_hundred_slow_connections_keep_nobody_from_saving(string name, int length)
    {
        await using var servers = new TestServers();
        var server = await servers.Start();
        var (place, ann) = (new Uri(server.Address), await servers.Join(server));
        // The signature is made over these first SignedLength characters alone, so the server can
        // check it before the rest of the body arrives.
        string body = new('A', WireCipher.SignedLength);
        // The request is signed like a player's, so that the server waits for the rest of it
        string beginning =
            $"POST /{name} HTTP/1.1\r\nHost: x\r\nContent-Length: {length}\r\n"
            + $"vornts: 1\r\nvornt1: {new WireCipher(TestServers.Keys).Sign(seconds: 1, body)}\r\n\r\n{body}";
        var lines = new List<TcpClient>();
        for (int i = 0; i < 200; i++)
        {
            // The server answers only a few slow requests of one address at a time
            lines.Add(new TcpClient(new IPEndPoint(IPAddress.Parse("127.0.0.2"), 0)));
            await lines[i].ConnectAsync(place.Host, place.Port);
            await lines[i].GetStream().WriteAsync(Encoding.ASCII.GetBytes(beginning));
        }
        // All 200 connections are still open and unfinished at this point. Ann's save has to get
        // through within a minute in spite of them.
        await ann.Ask("user.savePlayerBigData", ("playerAllData", new string('x', 100_000)), ("level", "30"))
            .WaitAsync(TimeSpan.FromSeconds(60));
        using var answer = new StreamReader(lines[0].GetStream());
        // The server doesn't answer the slow line but cuts it, which shows up as an IOException
        // instead of a normal end of the stream.
        await Assert.ThrowsAsync<IOException>(answer.ReadLineAsync);
        // The connections are closed only now; doing it earlier would free their places and make
        // the test pass without proving anything.
        lines.ForEach(line => line.Dispose());
    }

    [Fact]
    public async Task A_silent_connection_is_closed_and_an_idle_one_of_a_player_stays()
    {
        await using var servers = new TestServers();
        var server = await servers.Start(patience: TimeSpan.FromSeconds(3));
        var place = new Uri(server.Address);
        using var stranger = new TcpClient(place.Host, place.Port);
        using var player = new TcpClient(place.Host, place.Port);
        string body = new WireCipher(TestServers.Keys).ToBody("", key: 0);
        string signature = new WireCipher(TestServers.Keys).Sign(seconds: 1, body);
        await player
            .GetStream()
            .WriteAsync(
                Encoding.ASCII.GetBytes(
                    $"POST /game.getServerTime HTTP/1.1\r\nHost: x\r\nContent-Length: {body.Length}\r\nvornts: 1\r\nvornt1: {signature}\r\n\r\n{body}"
                )
            );
        byte[] answer = new byte[10_000];
        // The player's complete request must be answered first. From here on his connection is
        // idle, whereas the stranger's has never sent a byte.
        Assert.NotEqual(0, await player.GetStream().ReadAsync(answer));
        try
        {
            // This read returns once the server has closed the silent connection, so it also
            // serves as the wait for the patience of 3 seconds to run out.
            Assert.Equal(0, await stranger.GetStream().ReadAsync(answer));
        }
        catch (IOException) { } // the system may also report that the server has cut the line
        await Task.Delay(TimeSpan.FromSeconds(1));
        // Poll reports a socket as readable both when data has come and when the other side has
        // closed it. Readable with nothing available therefore means closed, and that must not be
        // the case.
        Assert.False(player.Client.Poll(0, SelectMode.SelectRead) && player.Available == 0);
    }

    [Fact]
    public async Task A_player_who_sends_many_requests_at_once_leaves_room_for_others()
    {
        const string Slow = "user.getEvent";
        int begun = 0;
        // Declared before the servers, and so disposed after them: a request that is still waiting
        // can't meet a disposed event.
        using var goOn = new ManualResetEventSlim();
        await using var servers = new TestServers();
        // The callback holds each of Eve's slow requests until goOn is set. Several run at once on
        // different threads, hence the interlocked count.
        var server = await servers.Start(asked: name =>
        {
            if (name != Slow)
                return;
            Interlocked.Increment(ref begun);
            goOn.Wait();
        });
        var (eve, ann) = (await servers.Join(server), await servers.Join(server));
        // ToArray starts all 30 requests right away; without it the lazy query would send none
        // before it was awaited.
        var flood = Enumerable.Range(0, 30).Select(_ => eve.Ask(Slow)).ToArray();
        // Ann's requests run one after the other while Eve's are held. If Eve had taken up all the
        // server's capacity, this loop would never end.
        for (int i = 0; i < 30; i++)
            await ann.Ask("user.getFlag");
        // The count has to be read before the event is set, because afterwards the waiting
        // requests start too.
        int underWay = begun;
        goOn.Set();
        await Task.WhenAll(flood);
        const int answersOfOneLogin = 4;
        Assert.InRange(underWay, 0, answersOfOneLogin);
        // The requests above the limit of 4 were made to wait and not refused, so in the end all
        // 30 have run.
        Assert.Equal(30, begun);
    }

    [Fact]
    public async Task A_request_that_took_long_is_still_answered()
    {
        await using var servers = new TestServers();
        // The callback sleeps for 11 seconds, one more than this patience. The limit applies to a
        // client that keeps the server waiting, not to the time the server itself needs.
        var patience = TimeSpan.FromSeconds(10);
        var server = await servers.Start(
            patience: patience,
            asked: name =>
            {
                if (name == "user.getFlag")
                    Thread.Sleep(patience + TimeSpan.FromSeconds(1));
            }
        );
        await (await servers.Join(server)).Ask("user.getFlag");
    }

    /// <summary>
    /// The first cases have a wrong address: plain http beyond this machine (one such entry in a
    /// list is enough), a missing scheme, a path after the port, or https without a certificate.
    /// The last three have a good address and a mistyped database, which is why the third argument
    /// is optional. Port 0 stands for any free port, so none of them depends on a particular one.
    /// </summary>
    [Theory]
    [InlineData("http://0.0.0.0:0", "https only")]
    [InlineData("http://*:0", "https only")]
    [InlineData("http://127.0.0.1:0;http://192.168.1.5:0", "https only")]
    [InlineData("localhost:5080", "such as http://")]
    [InlineData("http://127.0.0.1:0/game", "nothing can follow the port")]
    [InlineData("https://127.0.0.1:0", "Kestrel__Certificates__Default__Path")]
    [InlineData("http://127.0.0.1:0", "neither a file", "Hots=localhost;Database=ember")]
    [InlineData("http://127.0.0.1:0", "neither a file", "postgres://ember@localhost/ember")]
    [InlineData("http://127.0.0.1:0", "databse", "Host=localhost;Databse=ember")]
    public async Task A_mistyped_address_is_refused_with_its_reason(
        string address,
        string told,
        string database = "unused.db"
    )
    {
        var error = await Assert.ThrowsAsync<ArgumentException>(() =>
            GameServer.Start(new ServerSetup(TestServers.Keys, database, address))
        );
        Assert.Contains(told, error.Message);
    }

    [Fact]
    public void A_host_is_told_that_his_certificate_has_expired()
    {
        // Ninety days from 1 March end on 30 May. The check is therefore made once on day 89,
        // while the certificate holds, and once on day 91, when it has run out.
        var made = new DateTimeOffset(2026, 3, 1, 12, 0, 0, TimeSpan.Zero);
        string file = Path.GetTempFileName();
        using (var secret = ECDsa.Create(ECCurve.NamedCurves.nistP256))
        using (
            var certificate = new CertificateRequest(
                "CN=a",
                secret,
                HashAlgorithmName.SHA256
            ).CreateSelfSigned(made, made.AddDays(90))
        )
            File.WriteAllText(file, certificate.ExportCertificatePem());
        // Only the certificate is in the file, without its private key, and the path is given
        // under the setting that Kestrel itself uses. Today's date is passed in, so the result
        // doesn't depend on when the test runs.
        var told = new ConfigurationBuilder()
            .AddInMemoryCollection([new("Kestrel:Certificates:Default:Path", file)])
            .Build();
        Assert.Equal("Its certificate holds until 2026-05-30", HostCertificate.Check(told, made.AddDays(89)));
        Assert.Contains(
            "to 2026-05-30, and today is 2026-05-31",
            HostCertificate.Check(told, made.AddDays(91))
        );
        File.Delete(file);
    }

    [Fact]
    public void A_damaged_file_of_shared_keys_is_not_replaced()
    {
        string file = Path.GetTempFileName();
        File.WriteAllText(file, "half a li");
        // The error has to name the file so that the host can find it, and the half-written
        // content must remain as it was: new keys in its place would no longer match those already
        // shared.
        Assert.Contains(file, Assert.Throws<InvalidDataException>(() => WireKeys.LoadShared(file)).Message);
        Assert.Equal("half a li", File.ReadAllText(file));
        File.Delete(file);
    }
}
