/*
 * Sends competing requests through AtOnce and then checks that exactly as many succeeded as the
 * rule allows, and that the losers were refused for an expected reason. Most tests run once for
 * each engine of TestServers, with players gathered anew. A test first brings the data to the edge
 * of a limit one request at a time, such as 39 friends of 40, and then lets several players race
 * for the last place. The helpers of GuildPlay turn replies into codes, and OneWins judges these.
 * Time passes only through the clock of the servers, so days and fights need no waiting.
 */
using EmberWilds.Wire;
using static EmberWilds.Server.Tests.GuildPlay;

namespace EmberWilds.Server.Tests;

/// <summary>
/// Tests that limits, such as "only one" or "at most three", hold when requests reach two servers at the same moment.
/// </summary>
public class RaceTests
{
    /// <summary>The full health of each boss that a young guild finds.</summary>
    private const string WholeBoss = "2";

    /// <summary>
    /// MemberData looks for this name in the test class itself, so the list is passed on here.
    /// </summary>
    public static TheoryData<string> Engines => TestServers.Engines;

    /// <summary>
    /// Sends one request for each player, all at the same moment. The players connect beforehand, since otherwise the
    /// first request would be finished before the second player is connected.
    /// </summary>
    private static async Task<T[]> AtOnce<T>(Player[] runners, Func<Player, int, Task<T>> run)
    {
        await Task.WhenAll(runners.Select(runner => runner.Ask("game.getServerTime")));
        // The results come in the order of the runners, not in that in which the replies arrive,
        // and run gets the runner's index, so a caller can give players different parts.
        return await Task.WhenAll(runners.Select(run));
    }

    /// <summary>
    /// Of eight codes, one must be Done and the other seven must be among the refusals. A second
    /// winner fails the first assertion, and an unexpected error fails the second.
    /// </summary>
    private static void OneWins(string[] codes, params string[] refusals)
    {
        Assert.Single(codes, Done);
        Assert.All(codes, code => Assert.Contains(code, refusals.Append(Done)));
    }

    [Theory, MemberData(nameof(Engines))]
    public async Task Only_one_of_two_players_gets_a_name(string engine)
    {
        await using var servers = new TestServers(engine);
        var all = await servers.Gather(8);
        // Five rounds give an unlucky overlap five chances to show. In each, exactly one of the
        // eight players may get true.
        foreach (string name in new[] { "Lamp", "Moles", "Ash1", "Ash2", "Ash3" })
            Assert.Single(
                await AtOnce(
                    all,
                    (player, _) =>
                        player.Agrees("user.savePlayerData", ("keys", "displayName"), ("displayName", name))
                ),
                true
            );
        OneWins(
            await AtOnce(all, (player, _) => player.Code("guild.createGuild", ("guild_name", "Lamp"))),
            GuildRefusal.NameTaken
        );
    }

    [Theory, MemberData(nameof(Engines))]
    public async Task Nobody_has_more_than_forty_friends(string engine)
    {
        await using var servers = new TestServers(engine);
        var star = (await servers.Gather("Star"))[0];
        // All 48 requests are sent while there is still room. Then 39 fans accept one after the
        // other, and the remaining nine race for the fortieth place, of whom one may succeed.
        var fans = await servers.Gather(48);
        foreach (var fan in fans)
            await star.DoTo("user.sendFriendRequest", fan);
        const int most = 40;
        foreach (var fan in fans[..(most - 1)])
            await fan.DoTo("user.acceptFriendRequest", star);
        Assert.Single(
            await AtOnce(
                fans[(most - 1)..],
                (fan, _) => fan.Agrees("user.acceptFriendRequest", ("userid", star.Id))
            ),
            true
        );
    }

    /// <summary>
    /// Bob needs both ties to Ann: likes and visits come to him from a friend, and news of a beaten
    /// boss from his guild.
    /// </summary>
    private static async Task<(Player Ann, Player Bob)> FriendsInOneGuild(TestServers servers)
    {
        var all = await servers.Gather("Ann", "Bob");
        var (ann, bob) = (all[0], all[1]);
        await ann.FoundGuild("Lamp", bob);
        await ann.DoTo("user.sendFriendRequest", bob);
        await bob.DoTo("user.acceptFriendRequest", ann);
        return (ann, bob);
    }

    [Theory, MemberData(nameof(Engines))]
    public async Task The_server_tells_a_player_of_each_gift_and_each_visit_only_once(string engine)
    {
        await using var servers = new TestServers(engine);
        var (ann, bob) = await FriendsInOneGuild(servers);
        // Bob asks over eight connections at once, and the rows of the replies are added up. A
        // reply without the list counts as 0, so a sum of 1 means that one connection got the news
        // and seven didn't.
        async Task<int> Told(string request, string list) =>
            (await AtOnce(servers.Everywhere(bob, connections: 8), (same, _) => same.Ask(request))).Sum(
                reply => reply.TryGetProperty(list, out var rows) ? rows.GetArrayLength() : 0
            );

        // The clock moves on after each round, so the four kinds of news have to arrive exactly
        // once on three successive days.
        for (int day = 0; day < 3; day++, servers.Clock.Pass(days: 1))
        {
            await ann.DoTo("user.likeFriend", bob);
            Assert.Equal(1, await Told("user.getNotice", "friendLike"));
            await ann.DoTo("user.visitPlayer", bob);
            Assert.Equal(1, await Told("user.getRank", "visitors"));
            // The message has its kind, Ann's id and name, no item, and the difficulty that she has cleared
            await ann.Ask("user.pushRollingNotification", ("type", "3"), ("message", $"3|{ann.Id}|Ann|0|0|2"));
            Assert.Equal(1, await Told("user.pullRollingNotification", "messages"));
            await ann.Strike(await ann.FindBoss(), damage: WholeBoss);
            Assert.Equal(1, await Told("user.getNotice", "boss_killed"));
        }
    }

    [Theory, MemberData(nameof(Engines))]
    public async Task Gifts_are_told_again_until_the_game_has_heard_of_them(string engine)
    {
        await using var servers = new TestServers(engine);
        var (ann, bob) = await FriendsInOneGuild(servers);
        // Yields the number of the delivery, then its likes and its beaten bosses: "2: 0 1" is
        // delivery 2 with no like and one boss. A reply without gifts becomes "nothing".
        async Task<string> Told(string heard) =>
            (await bob.Ask("user.getNotice", ("heard", heard))) is var notice
            && notice.TryGetProperty("gifts", out var telling)
                ? $"{telling}: {notice.GetProperty("friendLike").GetArrayLength()} {notice.GetProperty("boss_killed").GetArrayLength()}"
                : "nothing";

        await ann.DoTo("user.likeFriend", bob);
        Assert.Equal("1: 1 0", await Told(heard: "0"));
        await ann.Strike(await ann.FindBoss(), damage: WholeBoss);
        // The order of the four calls matters, since heard confirms a delivery. With 0, delivery 1
        // is repeated unchanged, and the boss beaten meanwhile isn't mixed into it. With 1, the
        // boss comes as delivery 2, and again when 1 is repeated. With 2, nothing is left.
        Assert.Equal(
            ["1: 1 0", "2: 0 1", "2: 0 1", "nothing"],
            [await Told(heard: "0"), await Told(heard: "1"), await Told(heard: "1"), await Told(heard: "2")]
        );
    }

    [Theory, MemberData(nameof(Engines))]
    public async Task Only_one_of_several_players_gets_the_last_seat_of_a_guild_or_the_last_blow_at_a_boss(
        string engine
    )
    {
        await using var servers = new TestServers(engine);
        var members = await servers.Gather(9);
        // The leader and eight members take nine of ten seats. Six latecomers apply to this guild
        // and two let the server choose one, so both ways of joining compete for the last seat.
        string guild = await members[0].FoundGuild("Lamp", members[1..]);
        var late = await servers.Gather(8);
        OneWins(
            await AtOnce(
                late,
                (player, i) => i < 6 ? player.Apply(guild) : player.Code("guild.joinGuildQuick")
            ),
            GuildRefusal.Full,
            GuildRefusal.NoneToJoin
        );
        // "crowd" is 1 for guilds that are full, and 0 for those with room
        Assert.Equal(
            ["10 10 1"],
            (await late[0].Ask("guild.getGuildList", ("crowd", "1"))).Show("ranks", "membercount total full")
        );

        // All nine members strike with enough damage to beat the boss alone. Each blow is
        // accepted, but only one may count for 100 percent.
        string boss = await members[0].FindBoss();
        Assert.All(
            await AtOnce(members, (member, _) => member.Strike(boss, damage: WholeBoss)),
            code => Assert.Equal(Done, code)
        );
        var log = await members[0].Ask("guild.getGuildBossLog", ("cache_id", boss));
        // A line of type 2 names the player who has beaten the boss, without any damage. Lines of type 3 are the blows.
        string[] lines = log.Show("logs", "type percent username");
        // The newest line, such as "2 0 Ann", becomes "3 100 Ann" and must equal the single full
        // blow, so the player named as the victor is the one who dealt it.
        Assert.Equal(
            lines[0].Replace("2 0", "3 100"),
            Assert.Single(lines, line => line.StartsWith("3 100 "))
        );
        servers.Clock.Pass(seconds: 61);
        foreach (var player in late)
            if (await player.HasGuild())
                // The boss was beaten longer ago than a fight lasts, so the player can't have begun his fight before that
                Assert.Equal(GuildRefusal.BossBeaten, await player.Strike(boss, damage: WholeBoss));

        await AtOnce(members, (member, _) => member.SignWithGold());
        // Nine sign-ins of 300 make 2700 points. Reaching level 2 uses up 1000, so 1700 remain; a
        // lost update would leave fewer. The new level has 12 seats, so the guild with ten members
        // is listed among those with room again.
        Assert.Equal($"2 {9 * 300 - 1000}", (await members[0].Hall()).Show("level exp"));
        Assert.Equal(
            ["10 12 0"],
            (await late[0].Ask("guild.getGuildList", ("crowd", "0"))).Show("ranks", "membercount total full")
        );
    }

    [Theory, MemberData(nameof(Engines))]
    public async Task A_player_has_only_one_guild_and_signs_in_there_once_a_day(string engine)
    {
        await using var servers = new TestServers(engine);
        var ann = (await servers.Gather("Ann"))[0];
        var leaders = await servers.Gather(5);
        foreach (var leader in leaders)
        {
            string guild = await leader.FoundGuild("G" + leader.Id);
            // With review switched on, Ann's applications stay open, so she can wait at five
            // guilds at once.
            await leader.Ask("guild.setAutoReview", ("review", "1"));
            await ann.Apply(guild);
        }
        // Five leaders approve Ann while she founds a guild of her own: six ways into a guild, of
        // which one may succeed.
        var codes = await AtOnce(
            [.. leaders, ann],
            (player, _) =>
                player == ann
                    ? ann.Code("guild.createGuild", ("guild_name", "Mine"))
                    : player.DoTo("guild.approveGuildApply", ann)
        );
        OneWins(codes, GuildRefusal.OutdatedGuildData, GuildRefusal.NoRight);
        // Whoever wins, the sum is 6: either one guild of two and four of one, or six guilds of
        // one. A seventh would mean that Ann is counted twice.
        Assert.Equal(
            6,
            (await ann.Ask("guild.getGuildZoneRank")).Show("guilds", "membercount").Sum(int.Parse)
        );

        // One player signs in over eight connections, and the seven that come too late must hear
        // that it is already done.
        OneWins(
            await AtOnce(servers.Everywhere(ann, connections: 8), (same, _) => same.Sign()),
            GuildRefusal.SignedWithCoins
        );
    }

    [Theory, MemberData(nameof(Engines))]
    public async Task Guilds_stay_consistent_whatever_their_players_do_at_once(string engine)
    {
        await using var servers = new TestServers(engine);
        var all = await servers.Gather(16);
        // Applying is listed twice and so drawn twice as often as the others, in 2 of 12 cases.
        string[] requests =
        [
            .. "createGuild applyGuild applyGuild joinGuildQuick quitGuild setAutoReview sign".Split(' '),
            .. "approveGuildApply kickGuildMember transferGuild searchGuildBoss getUserGuildInfo".Split(' '),
        ];
        // Sends 20 random requests. Names, guild ids and players are drawn from small ranges so
        // that the players get in each other's way. Refusals are expected, and only SystemError
        // fails. The result exists because AtOnce needs one.
        async Task<bool> Rummage(Player player, int seed)
        {
            var chance = new Random(seed);
            for (int i = 0; i < 20; i++)
            {
                string code = await player.Code(
                    "guild." + requests[chance.Next(requests.Length)],
                    ("guild_name", $"Lamp{chance.Next(3)}"),
                    ("guildid", $"{10_001 + chance.Next(4)}"),
                    ("userid", all[chance.Next(all.Length)].Id),
                    ("review", $"{chance.Next(2)}"),
                    ("type", "1"),
                    ("exp", "100"),
                    ("contribution", "50")
                );
                Assert.NotEqual(RefusalCode.SystemError, code);
            }
            return true;
        }

        using var store = servers.Open();
        // Finds a guild whose stored number of members differs from its rows in guild_members, or
        // whose leader isn't a member. The check runs after all players have finished a day, when
        // no request is under way.
        FormattableString broken = $"""
            SELECT 1 FROM guilds g WHERE members <> (SELECT count(*) FROM guild_members WHERE guild = g.id)
            OR NOT EXISTS (SELECT 1 FROM guild_members WHERE guild = g.id AND player = g.leader)
            """;
        for (int day = 0; day < 4; day++, servers.Clock.Pass(days: 1))
        {
            // Day 2 and player 3 give seed 35. No two runs of Rummage share a seed, so the draws
            // can be repeated, though the timing between players can't.
            await AtOnce(all, (player, i) => Rummage(player, seed: day * all.Length + i));
            Assert.False(await store.Work(session => session.Any(broken)));
        }
    }

    [Theory, MemberData(nameof(Engines))]
    public async Task A_guild_is_never_handed_over_to_a_member_who_leaves_at_the_same_moment(string engine)
    {
        await using var servers = new TestServers(engine);
        // Timing decides which side wins, so six new pairs try it. If the handover comes first,
        // the member is now the leader and can't quit; if he quits first, the leader's view of the
        // guild is outdated.
        for (int round = 0; round < 6; round++)
        {
            var pair = await servers.Gather(2);
            await pair[0].FoundGuild($"Lamp{round}", pair[1]);
            OneWins(
                await AtOnce(
                    pair,
                    (player, i) =>
                        i == 0 ? player.DoTo("guild.transferGuild", pair[1]) : player.Code("guild.quitGuild")
                ),
                GuildRefusal.OutdatedGuildData,
                GuildRefusal.LeaderMustHandOver
            );
        }
    }
}
