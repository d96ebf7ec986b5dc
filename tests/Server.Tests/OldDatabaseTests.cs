/*
 * Fills an empty test database from first-version.sql, lets the server start on it and asks for
 * the old contents through ordinary requests. Prepare has to run before the first Start, because
 * the old tables must be there when the server opens them. The first two tests cover what is kept
 * and what must not be given a second time; the last one makes a database that is ahead of the
 * server and expects it to be refused.
 */
using EmberWilds.Server.Store;
using EmberWilds.Wire;

namespace EmberWilds.Server.Tests;

/// <summary>Tests that the server goes on with a database of its first version, which first-version.sql makes.</summary>
public class OldDatabaseTests
{
    /// <summary>Two players of the same name, whom Ann has met in the old database.</summary>
    private const string Friend = "1000003",
        Namesake = "1000002";

    public static TheoryData<string> Engines => TestServers.Engines;

    [Theory, MemberData(nameof(Engines))]
    public async Task The_first_version_s_database_keeps_all_it_holds(string engine)
    {
        await using var servers = new TestServers(engine);
        servers.Prepare(
            await File.ReadAllTextAsync(Path.Combine(AppContext.BaseDirectory, "first-version.sql"))
        );
        // Adds a value of 60,000 characters for the friend, to see below how the server deals with
        // one so long.
        servers.Prepare($"INSERT INTO profile VALUES({Friend}, 'equip_list', '{new string('x', 60_000)}')");
        // Started twice on purpose: the second start meets tables that the first has already
        // brought up to date, and must leave them whole.
        await servers.Start();
        var ann = new Player((await servers.Start()).Address);
        // The name and password come from the old database, so this also proves that old accounts
        // can still log in.
        await ann.Login("brenmar_ann", "secret", zone: "1");

        Assert.Equal("all she has 6", (await ann.Ask("user.getPlayerBigData")).Show("bigdata totalAmount"));
        Assert.Equal(
            "Ann|2|31",
            (await ann.Ask("game.getOtherPlayerData", ("keys", "base_info"), ("userid", ann.Id))).Show(
                "base_info"
            )
        );
        Assert.True(await ann.Agrees("user.pullChargeResult", ("orderNo", "A1")));
        Assert.Equal([Friend], (await ann.Ask("user.getFriendList")).Show("list", "userid"));
        // The two players share a name, and only their values 30 and 1 tell them apart. Each line
        // ends in a space because equip_list comes back empty, even for the friend with the long
        // value.
        Assert.Equal(
            ["Twin 30 ", "Twin 1 "],
            (await ann.Ask("user.getClosePlayers")).Show("rank", "displayName rankValue equip_list")
        );
        var depths = await ann.Ask("user.getRank", ("rankName", "deep_hole"));
        Assert.Equal(["Twin 30 0", "Ann 12 2"], depths.Show("rank", "displayName rankValue like"));
        Assert.Equal(["Twin"], depths.Show("visitors", "displayName"));
        // In this ranking the smaller value is better, so 95 stands before 99, while deep_hole
        // above puts 30 before 12.
        Assert.Equal(
            ["95", "99"],
            (await ann.Ask("user.getRank", ("rankName", "ji_xian_time_muli_server"))).Show("rank", "rankValue")
        );
        await ann.FoundGuild("灯塔");
        // The old database ends with player 1000003, so the numbering must go on from there and
        // not give out an id in use.
        Assert.Equal("1000004", (await servers.Gather(1))[0].Id);

        // Players who already have a name that looks like another one keep it, but nobody else gets such a name
        Assert.True(await ann.Agrees("user.savePlayerData", ("keys", "displayName"), ("displayName", "Ann")));
        // The first letter is a Cyrillic one that looks like a Latin T, so the name would pass for
        // the existing Twin.
        Assert.False(
            await ann.Agrees("user.savePlayerData", ("keys", "displayName"), ("displayName", "Тwin"))
        );
    }

    /// <summary>
    /// The mail and the code offered here are ones that Ann has already used up in the old
    /// database.
    /// </summary>
    [Theory, MemberData(nameof(Engines))]
    public async Task With_an_old_database_nothing_is_handed_out_twice_and_nothing_that_waits_is_lost(
        string engine
    )
    {
        await using var servers = new TestServers(engine);
        servers.Prepare(
            await File.ReadAllTextAsync(Path.Combine(AppContext.BaseDirectory, "first-version.sql"))
        );
        var server = await servers.Start(
            new()
            {
                Residents = true,
                Mails = [new(Id: 7, Title: "", Content: "", Rewards: [])],
                Codes = [new("OLD", "start", Rewards: [])],
            }
        );
        // Sets the token without a login, so the requests work only if the old session is still
        // valid.
        var ann = new Player(server.Address) { Token = "old token" };

        Assert.Equal(
            "by hand",
            (await ann.Ask("user.getPlayerBigData", ("keys", "playerAllDataByHand"))).Show("bigdata")
        );
        // Looks for this one entry and not for the whole list, as the server runs with Residents
        // and others may be in it.
        Assert.Contains(Namesake, (await ann.Ask("user.getFriendRequestList")).Show("list", "userid"));
        Assert.Equal(
            [$"{Friend} 1"],
            (await ann.Ask("user.getNotice")).Show("friendLike", "userid playerStep")
        );
        Assert.Contains(
            $"3|{Friend}|Twin|0|0|2",
            (await ann.Ask("user.pullRollingNotification")).Show("messages", "message")
        );
        // The old database records mail 7 as claimed. If that record were lost, Ann could take it
        // again; the same goes for the code below.
        Assert.Equal(RefusalCode.NotAccepted, await ann.Code("user.claimMail", ("mailId", "7")));
        Assert.Equal("used", (await ann.Ask("user.useVerifyCode", ("code", "OLD"))).Show("msg"));
        Assert.Equal(
            "1700000000 1700000000",
            (await ann.Login("brenmar_ann", "secret", zone: "1")).Show("serverStartat register_time")
        );
        // Reads the log line from the tables directly, past the server's requests.
        using var store = servers.Open();
        Assert.Equal(
            "1_-20_480_S",
            await store.Work(session => session.Text($"SELECT text FROM log_lines WHERE id = 1"))
        );
    }

    [Fact]
    public async Task A_newer_version_s_database_is_left_alone()
    {
        await using var servers = new TestServers();
        // Takes the next number of the counter for table steps, so the database claims one step
        // more than this server knows. The store is closed again before the next opening.
        using (var store = servers.Open())
            await store.Work(session => session.NextNumber("step of the tables"));
        Assert.Throws<NewerDatabaseException>(servers.Open);
    }
}
