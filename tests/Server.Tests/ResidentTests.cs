/*
 * Checks the survivors played by the server: that they settle once, advance at a believable pace,
 * respond to players and leave without damage to players' guilds. Arrive starts two servers with
 * residents on shared data and adds Ann, and the tests then see the residents only through her
 * requests or the store. Residents don't act by themselves but when a request comes in, so a test
 * moves the clock and then calls PlayOn. Their behaviour varies, so many results are checked
 * against a range instead of an exact value.
 */
using EmberWilds.Server.Residents;
using EmberWilds.Server.Social;
using static EmberWilds.Server.Tests.GuildPlay;

namespace EmberWilds.Server.Tests;

/// <summary>Residents are survivors whom the server plays.</summary>
public class ResidentTests
{
    private static readonly ServerSettings Inhabited = new() { Residents = true };

    public static TheoryData<string> Engines => TestServers.Engines;

    private static async Task<Player> Arrive(TestServers servers)
    {
        // Both servers want residents, so the second start must find those of the first and not
        // move in more. Ann comes last, when they are already there.
        await servers.Start(Inhabited);
        await servers.Start(Inhabited);
        return (await servers.Gather("Ann"))[0];
    }

    /// <summary>The residents act when somebody makes a request, here at both servers at once.</summary>
    private static async Task PlayOn(TestServers servers, Player player, int minutes)
    {
        // Time passes in steps of ten minutes, each followed by requests, since one long leap
        // would give the residents a single chance to act. A rest counts as a full step: 25
        // minutes would make three.
        for (; minutes > 0; minutes -= 10)
        {
            servers.Clock.Pass(seconds: 600);
            await Task.WhenAll(
                servers.Everywhere(player, connections: 2).Select(same => same.Ask("user.getFlag"))
            );
        }
    }

    /// <summary>
    /// The list holds either the full guilds or those with room, so a guild changes lists when its
    /// last seat is taken.
    /// </summary>
    private static async Task<string[]> Guilds(Player player, bool full) =>
        (await player.Ask("guild.getGuildList", ("crowd", full ? "1" : "0"))).Show(
            "ranks",
            "guildname membercount"
        );

    [Theory, MemberData(nameof(Engines))]
    public async Task Residents_move_in_once_and_their_guilds_grow(string engine)
    {
        await using var servers = new TestServers(engine);
        var ann = await Arrive(servers);
        // Ann still gets the first id for players although the residents came before her, so they
        // must not use up ids of that range.
        Assert.Equal($"{Inhabited.FirstPlayer}", ann.Id);
        var near = await ann.Ask("user.getClosePlayers");
        Assert.Equal(["29", "31"], near.Show("rank", "rankValue")[..2].Order());
        // The rows are sorted here so that the test doesn't depend on the order in which the
        // server lists guilds.
        Assert.Equal(
            ["二号站台 5", "夜班互助会 6", "豆子合作社 4"],
            (await Guilds(ann, full: false)).Order(StringComparer.Ordinal)
        );

        // Ann is the only real player, so a list of 20 users can be filled only with residents.
        Assert.Equal(
            20,
            (await ann.Ask("material.getRandUsers", ("length", "20"))).GetProperty("users").GetArrayLength()
        );

        Assert.Equal(Done, await ann.Code("guild.joinGuildQuick"));
        // Each day has just one step of PlayOn, which is enough for the residents to do the work
        // of that day.
        for (int day = 1; day <= 11; day++)
        {
            servers.Clock.Pass(days: 1);
            await PlayOn(servers, ann, minutes: 10);
        }
        Assert.Equal(["十只碗 10"], await Guilds(ann, full: true));
        Assert.InRange(int.Parse((await ann.Hall()).Show("level")), 2, 4);
        Assert.Equal(
            4,
            (await ann.Ask("mine.getGuildMineRank")).Show("rank", "mineral").Count(ore => ore != "0")
        );
        // The boards are of different kinds, and residents have to appear on each of them without
        // flooding it.
        foreach (
            string board in new[]
            {
                "power_rank_2",
                "season_level_1",
                "chapter",
                "instance_time_1_1",
                "boss_damage",
                "hunting_rank_4",
                "holiday_rank_20270311",
            }
        )
            Assert.InRange(
                (await ann.Ask("user.getRank", ("rankName", board))).Show("rank", "userid").Length,
                5,
                40
            );
        string bestStars = (await ann.Ask("user.getRank", ("rankName", "jump"))).Show("rank", "rankValue")[0];
        Assert.InRange(int.Parse(bestStars), 30, 12 * 2 * 3);
    }

    /// <summary>The vending machine's first round is on days 4 to 10.</summary>
    [Theory, MemberData(nameof(Engines))]
    public async Task Residents_play_on_while_no_player_is_there(string engine)
    {
        await using var servers = new TestServers(engine);
        var ann = await Arrive(servers);
        // This step falls into the round of the vending machine. The next request comes 400 days
        // later, long after its end, so the residents have to make up for the missed days of the
        // round for the best result to reach 200.
        servers.Clock.Pass(days: 4);
        await PlayOn(servers, ann, minutes: 10);
        servers.Clock.Pass(days: 400);
        await PlayOn(servers, ann, minutes: 10);
        string best = (await ann.Ask("user.getRank", ("rankName", "lottery_rank_20270304"))).Show(
            "rank",
            "rankValue"
        )[0];
        Assert.InRange(int.Parse(best), 200, 700);
    }

    [Fact]
    public async Task Residents_never_reach_more_than_a_player_can()
    {
        await using var servers = new TestServers();
        await Arrive(servers);
        using var store = servers.Open();
        // Only residents of level 70 or more are followed, since they come closest to the limits.
        // The roster knows them by name and the store by id, so names link the two and must be
        // unique.
        var strongest = Roster.All.Where(one => one.Level >= 70).ToDictionary(one => one.Name);
        // The loop reports achievements straight into the store, one day at a time for 400 days,
        // and doesn't wait for requests. An exception from Report ends the test.
        for (int day = 1; day <= 400; day++)
        {
            servers.Clock.Pass(days: 1);
            await store.Work(session =>
            {
                var all = session.Rows(
                    $"SELECT id, name FROM {ResidentInZone.ResidentRows}",
                    row => (Id: row.GetInt64(0), Name: row.GetString(1))
                );
                foreach (var (id, name) in all)
                    if (strongest.TryGetValue(name, out var resident))
                        Achievements.Report(new(session, Inhabited, servers.Clock.Seconds, id, resident)); // the server would refuse a value that no player can reach
            });
        }
    }

    [Theory, MemberData(nameof(Engines))]
    public async Task Residents_answer_a_player_and_look_in_now_and_then(string engine)
    {
        await using var servers = new TestServers(engine);
        var ann = await Arrive(servers);
        // With no other player around, the recommended friend can only be a resident.
        string friend = (await ann.Ask("user.getRecommendFriends")).Show("rank", "userid")[0];
        await ann.Ask("user.sendFriendRequest", ("userid", friend));
        string[] guilds = (await ann.Ask("guild.getGuildList")).Show("ranks", "guildname guildid");
        await ann.Apply(
            guilds.Single(guild => guild.StartsWith("二号站台", StringComparison.Ordinal)).Split(' ')[1]
        );
        // The application isn't answered at once. A minute later the next requests make the
        // residents react, and then the friend has sent a like and the guild has taken Ann in.
        Assert.False(await ann.HasGuild());

        servers.Clock.Pass(seconds: 60);
        Assert.Equal([friend], (await ann.Ask("user.getNotice")).Show("friendLike", "userid"));
        Assert.Equal("二号站台", (await ann.Hall()).Show("guildname"));

        await PlayOn(servers, ann, minutes: 600);
        var visitors = (await ann.Ask("user.getRank")).Show("visitors", "displayName");
        Assert.Equal([false, true], visitors.Select(name => name.Contains("@@like")).Distinct().Order());
        Assert.InRange((await ann.Ask("user.getFriendRequestList")).Show("list", "userid").Length, 1, 15);
        Assert.InRange((await ann.Ask("user.pullRollingNotification")).Show("messages", "type").Length, 1, 15);
    }

    /// <summary>The residents leave the last blow to the player, until he has fought the boss.</summary>
    [Theory, MemberData(nameof(Engines))]
    public async Task Residents_join_a_player_against_the_boss_that_he_has_found(string engine)
    {
        await using var servers = new TestServers(engine);
        var ann = await Arrive(servers);
        await ann.Ask("guild.joinGuildQuick");
        string boss = await ann.FindBoss();
        await PlayOn(servers, ann, minutes: 300);
        var log = (await ann.Ask("guild.getGuildBossLog", ("cache_id", boss))).Show("logs", "type");
        const string struck = "3",
            found = "1";
        // The log begins with the newest line. A beaten boss would put a line of type 2 at the
        // top, so a blow there shows that the residents have struck for five hours without
        // finishing it.
        Assert.Equal((struck, found), (log[0], log[^1]));

        // A tiny blow is enough to count as Ann's fight. After that the residents may finish the
        // boss, and she must be told of it.
        Assert.Equal(Done, await ann.Strike(boss, damage: "0.01"));
        await PlayOn(servers, ann, minutes: 300);
        Assert.Contains(boss, (await ann.Ask("user.getNotice")).Show("boss_killed", "cache_id"));
    }

    /// <summary>
    /// Progress gives the difficulty and the chapter the resident is at. "2,3" stands for the 17
    /// chapters of difficulty 1 and two of difficulty 2, so 19. "15,21" adds up 17, 19, twelve
    /// difficulties of 21 and the first 20 of the fifteenth, so 308.
    /// </summary>
    [Theory]
    [InlineData("1,1", 0)]
    [InlineData("2,3", 17 + 2)]
    // The chapter that the resident is at isn't cleared
    [InlineData("15,21", 17 + 19 + 12 * 21 + 20)]
    public void Residents_race_only_through_chapters_that_they_have_cleared(string progress, int count)
    {
        var profile = new ResidentProfile(new() { ["base_info"] = $"name|30|0|0|{progress}" });
        Assert.Equal(count, profile.ClearedChapters.Distinct().Count());
        // A cleared chapter without bounds would have no board on which a time could be reported.
        Assert.All(
            profile.ClearedChapters,
            cleared => Assert.NotNull(BoardBounds.Of($"instance_time_{cleared.Difficulty}_{cleared.Chapter}"))
        );
    }

    [Fact]
    public async Task A_guild_of_residents_digs_less_when_it_is_burdened() =>
        Assert.InRange(
            await OreOfStrongest(isBurdened: true),
            1,
            0.9 * await OreOfStrongest(isBurdened: false)
        );

    /// <summary>
    /// Returns the ore of the guild that led the ranking before the burden. Ann founds a guild
    /// first because she burdens the rival from there.
    /// </summary>
    private static async Task<int> OreOfStrongest(bool isBurdened)
    {
        await using var servers = new TestServers();
        var ann = await Arrive(servers);
        await ann.FoundGuild("Lamp");
        servers.Clock.Pass(hours: 21);
        string[] First(System.Text.Json.JsonElement ranking) =>
            ranking.Show("rank", "guildid mineral")[0].Split(' ');
        string rival = First(await ann.Ask("mine.getGuildMineRank"))[0];
        // Without a burden the condition is false from the start, so the loop does nothing.
        for (int i = 0; isBurdened && i < 3; i++)
            await ann.Debuff(rival, Attack, share: "0.15");
        await PlayOn(servers, ann, minutes: 14 * 60);
        var ranking = (await ann.Ask("mine.getGuildMineRank")).Show("rank", "guildid mineral");
        // The rival is looked up by its id, since it may have lost the first place in the
        // meantime.
        return int.Parse(ranking.Single(row => row.StartsWith(rival, StringComparison.Ordinal)).Split(' ')[1]);
    }

    [Theory, MemberData(nameof(Engines))]
    public async Task Residents_apply_to_a_player_s_guild_and_leave_a_server_that_wants_none(string engine)
    {
        await using var servers = new TestServers(engine);
        var ann = await Arrive(servers);
        string guild = await ann.FoundGuild("Lamp");
        // While the guild takes anyone, one step brings in one resident. With review switched on,
        // the next two steps bring two applications instead, so the guild has 2 members and 2
        // applicants.
        await PlayOn(servers, ann, minutes: 10);
        await ann.Ask("guild.setAutoReview", ("review", "1"));
        await PlayOn(servers, ann, minutes: 20);
        var applicants = (await ann.Ask("guild.getGuildApply", ("guildid", guild))).Show("users", "userid");
        Assert.Equal(("2", 2), ((await ann.Hall()).Show("membercount"), applicants.Length));
        await ann.Ask("guild.approveGuildApply", ("userid", applicants[0]));
        // The guild is handed to a resident on purpose: when he leaves, the leadership has to fall
        // back to Ann and the guild must survive.
        await ann.Ask("guild.transferGuild", ("userid", applicants[0]));

        // This server has the default settings and shares the data, so starting it removes the
        // residents. Ann's token stays valid, and her guild is the only one left, with her as its
        // only member.
        var shared = new Player((await servers.Start()).Address) { Token = ann.Token };
        Assert.Equal("Ann 1", (await shared.Hall()).Show("commandername membercount"));
        Assert.Equal(["Lamp"], (await shared.Ask("guild.getGuildZoneRank")).Show("guilds", "guildname"));
        Assert.Equal("[]", (await shared.Ask("user.getClosePlayers")).Show("rank"));
    }

    [Fact]
    public async Task A_player_who_came_before_the_residents_keeps_his_name_and_that_of_his_guild()
    {
        await using var servers = new TestServers();
        // The player and his guild take two names of the residents before these arrive.
        var first = (await servers.Gather("三班老赵"))[0];
        await first.FoundGuild("十只碗");
        var later = new Player((await servers.Start(Inhabited)).Address) { Token = first.Token };
        var guilds = (await later.Ask("guild.getGuildZoneRank")).Show("guilds", "guildname commandername");
        // The player's guild stands in for the residents' guild of that name, so there are four in
        // all and not five, and he is still its leader.
        Assert.Equal(4, guilds.Length);
        Assert.Contains("十只碗 三班老赵", guilds);
        Assert.Contains("夜班互助会 不点灯的人", guilds);
    }
}
