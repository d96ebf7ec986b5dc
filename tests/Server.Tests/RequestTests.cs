/*
 * Tests single requests from the outside, as a game would send them, and the settings that shape
 * the replies. A test starts a server with the settings it needs, logs a player in and compares
 * fields of the reply or the code of a refusal. Logging in has two steps: account.alogin checks
 * the account and gives a token, and account.ulogin uses it to enter a zone. Tests that care about
 * one step send the requests themselves instead of calling Join or Login. Servers of the same
 * TestServers share their data, so a second one can show the same players under other settings.
 */
using EmberWilds.Server.Calls;
using EmberWilds.Wire;

namespace EmberWilds.Server.Tests;

public class RequestTests
{
    /// <summary>
    /// These are values for the status of a zone, as they also stand in a settings file.
    /// </summary>
    private const string Open = "1",
        Full = "3";

    [Fact]
    public async Task Likes_for_the_hall_are_counted_separately_and_a_player_can_give_one_a_day()
    {
        await using var servers = new TestServers();
        var all = await servers.Gather("Ann", "Bob");
        // Ann has to be on the board first, since the hall is read from its ranking.
        await all[0].Ask("user.updateRank", ("rankName", "power_rank_1"), ("rankValue", "900"));
        // The numbers are days that pass before each like. Bob's second like falls on the same day
        // as the first and doesn't count, the third comes a day later, so three requests make two
        // likes.
        foreach (int days in new[] { 0, 0, 1 })
        {
            servers.Clock.Pass(days);
            await all[1].Ask("user.like", ("userid", all[0].Id), ("itemName", "peak_power_rank"));
        }
        var hall = await all[1].Ask("user.getPeakRank", ("rankName", "power_rank_1"), ("length", "5"));
        Assert.Equal(["Ann 900 2"], hall.Show("rank", "displayName rankValue like"));
    }

    /// <summary>The server has to answer or to refuse each request, but it must never fail.</summary>
    [Fact]
    public async Task Every_request_of_the_game_is_answered()
    {
        await using var servers = new TestServers();
        var ann = await servers.Join(await servers.Start());
        var refused = new List<(string Name, string Code)>();
        // The requests go out without any parameters, so refusals are normal. They are collected
        // in the order of Requests.Names, and the list below has to match in that order too: a
        // request that starts or stops refusing such a call changes the test.
        foreach (string name in Requests.Names)
        {
            try
            {
                await ann.Ask(name);
            }
            catch (RefusedException refusal)
            {
                refused.Add((name, refusal.Message));
            }
        }
        Assert.Equal(
            [
                ("account.alogin", RefusalCode.NotAccepted),
                ("account.ulogin", RefusalCode.NoSuchZone),
                ("user.updateRank", RefusalCode.OutOfBounds),
                ("user.pushRollingNotification", RefusalCode.NotAccepted),
                ("user.claimMail", RefusalCode.OutOfBounds),
                ("user.updateOrderRefundStatus", RefusalCode.NotAccepted),
                ("user.savePlayerBigData", RefusalCode.NotAccepted),
                ("user.pay", RefusalCode.OutOfBounds),
                ("user.updateAdultStatus", RefusalCode.OutOfBounds),
                ("user.getHuntingInfo", RefusalCode.OutOfBounds),
            ],
            refused.Where(r => !r.Name.StartsWith("guild.") && !r.Name.StartsWith("mine."))
        );
        // This covers the guild and mine requests as well, whose refusals the list above leaves
        // out.
        Assert.DoesNotContain(refused, r => r.Code == RefusalCode.SystemError);
        Assert.Equal(RefusalCode.NotAccepted, await ann.Refusal("game.paid", ("orderNo", "1"))); // a payment can't be reported by a request from outside
    }

    [Fact]
    public async Task The_reply_to_the_first_login_holds_zones_updates_and_season()
    {
        await using var servers = new TestServers();
        var server = await servers.Start(new ServerSettings { FirstDay = 8 });
        var ann = await servers.Join(server);
        var account = await ann.Ask("account.alogin", ("sdkId", "brenmar_1"), ("sdkToken", "secret"));
        Assert.Equal(
            ("open", "1", "True"),
            (
                account.GetProperty("versionState").GetString(),
                account.GetProperty("servers")[0].GetProperty("id").GetString(),
                account.GetProperty("dlc_1").GetString()
            )
        );
        var season = account.GetProperty("event");
        // Day 8 is the first day of the second week, hence curWeek 2. The number of the season is
        // sent as text and the week as a number, and the game's format depends on that.
        Assert.Equal(
            ("1", 2),
            (season.GetProperty("seasonNo").GetString(), season.GetProperty("curWeek").GetInt32())
        );
        // The account is the one that Join used, so its player must be listed here. The token of
        // this login is then needed to enter the zone.
        Assert.Equal(ann.Id, account.GetProperty("users")[0].GetProperty("id").GetString());
        ann.Token = account.GetProperty("access_token").GetString()!;
        var zone = await ann.Ask("account.ulogin", ("zoneId", "1"), ("force", "0")); // 0: Ann doesn't force her way into a full zone
        long opened = zone.GetProperty("serverStartat").GetInt64(),
            now = zone.GetProperty("time").GetInt64();
        const int day = 86400,
            aheadOfUtc = 8 * 3600;
        // Seven full days since the opening, divided as whole numbers, plus 1 make day 8. The
        // opening must also fall on midnight at eight hours ahead of UTC, so adding 28800 seconds
        // has to give a multiple of 86400.
        Assert.Equal((8, 0), ((now - opened) / day + 1, (opened + aheadOfUtc) % day));
    }

    [Fact]
    public async Task A_settings_file_needs_to_name_only_what_differs()
    {
        string path = Path.GetTempFileName();
        // The text holds a comment and a trailing comma on purpose, since Load has to accept both.
        await File.WriteAllTextAsync(
            path,
            """
            {
              "firstDay": 8,      // new zones begin with their second week
              "zones": [{ "id": "1", "name": "A" }, { "id": "2", "name": "B", "status": "3" }],
              "switches": { "open_diary": "" },
              "mails": [{ "id": 1, "title": "a", "content": "b", "rewards": [{ "name": "other3", "count": 500 }] }],
              "patch": { "version": 1.002, "url": "https://example.com/p.zip" },
            }
            """
        );
        var settings = ServerSettings.Load(path);
        File.Delete(path);
        // Naming one switch must not drop the others: open_diary takes the empty text from the
        // file, while open_code keeps its default.
        Assert.Equal(
            ("", "open", 500),
            (
                settings.Switches["open_diary"],
                settings.Switches["open_code"],
                settings.Mails[0].Rewards[0].Count
            )
        );

        await using var servers = new TestServers();
        var game = new Player((await servers.Start(settings)).Address);
        // Only a game older than the patch is told to update: 1.001 lies below 1.002, and 1.002
        // itself is up to date.
        Assert.Equal(
            1,
            (await game.Ask("game.getVersion", ("version", "1.001"))).GetProperty("update").GetInt32()
        );
        Assert.Equal(
            0,
            (await game.Ask("game.getVersion", ("version", "1.002"))).GetProperty("update").GetInt32()
        );
        await Assert.ThrowsAsync<RefusedException>(() => game.Login("brenmar_1", secret: "", zone: "2"));
    }

    [Fact]
    public async Task A_full_zone_still_lets_its_own_players_in()
    {
        await using var servers = new TestServers();
        // Ann gets her player while the zone is open. The second server then calls the same zone
        // full, so her id proves that she came back to her old player, while a new account is
        // turned away.
        var ann = await servers.Join(await servers.Start());
        var full = await servers.Start(
            new ServerSettings { Zones = [new(Id: "1", "A", Full), new(Id: "2", "B")] }
        );
        var back = new Player(full.Address);
        await back.Login("brenmar_1", "secret", zone: "1");
        Assert.Equal(ann.Id, back.Id);
        Assert.Equal(
            RefusalCode.ZoneFull,
            (await Assert.ThrowsAsync<RefusedException>(() => servers.Join(full))).Message
        );
    }

    /// <summary>
    /// While the other zone has room, the newcomer is sent away even with force. If both are full,
    /// he would have nowhere to go, so he is let in, and code 0 means success.
    /// </summary>
    [Theory]
    [InlineData(Open, RefusalCode.ZoneFull)]
    [InlineData(Full, "0")]
    public async Task A_newcomer_is_let_into_a_full_zone_only_if_the_other_zone_is_full_too(
        string other,
        string code
    )
    {
        await using var servers = new TestServers();
        var server = await servers.Start(
            new ServerSettings { Zones = [new(Id: "1", "A", Full), new(Id: "2", "B", other)] }
        );
        var ann = new Player(server.Address);
        var account = await ann.Ask("account.alogin", ("sdkId", "brenmar_ann"), ("sdkToken", "secret"));
        ann.Token = account.GetProperty("access_token").GetString()!;
        // 1: the newcomer tries to force his way into this full zone
        Assert.Equal(code, await ann.Code("account.ulogin", ("zoneId", "1"), ("force", "1")));
    }

    [Fact]
    public async Task During_maintenance_every_login_is_refused()
    {
        await using var servers = new TestServers();
        var server = await servers.Start(new ServerSettings { Maintenance = "back at ten" });
        // The refusal has to come at the first step, before a token is given.
        Assert.Equal(
            RefusalCode.Closed,
            await new Player(server.Address).Refusal("account.alogin", ("sdkId", "brenmar_1"))
        );
    }
}
