/*
 * Checks the rules of guilds from the outside: players send requests to a test server, and the
 * tests compare the codes and answers that come back. Most tests gather players, found a guild
 * through GuildPlay and then move the servers' clock to reach a daily limit or a deadline. The
 * order of steps matters, since guilds, applications and used-up limits stay in the database from
 * one step to the next. Two tests go further in: one calls Joining and Deeds directly within a
 * store session, and one checks the arithmetic of GuildGrowth without a server.
 */
using EmberWilds.Server.Calls;
using EmberWilds.Server.Guilds;
using EmberWilds.Wire;
using static EmberWilds.Server.Tests.GuildPlay;

namespace EmberWilds.Server.Tests;

public class GuildRuleTests
{
    /// <summary>
    /// Theories that name this member run once for each engine in it.
    /// </summary>
    public static TheoryData<string> Engines => TestServers.Engines;

    /// <summary>
    /// Bob stays without a guild through all the cases, so that his refusals come from the name or
    /// the level alone.
    /// </summary>
    [Fact]
    public async Task Founding_a_guild_needs_level_18_and_a_name_that_no_other_guild_has()
    {
        await using var servers = new TestServers();
        var (ann, bob) = ((await servers.Gather("Ann"))[0], (await servers.Gather("Bob"))[0]);
        // These two guilds must exist before the cases run, since the cases for taken names are
        // measured against them. "ドlＩ1" counts as taken because its signs look like those of
        // "ドIIl", though no sign after the first is the same.
        await ann.FoundGuild("灯塔");
        await (await servers.Gather("Cat"))[0].FoundGuild("ドIIl");
        (string Name, string Code)[] cases =
        [
            ("灯", GuildRefusal.NameLength),
            ("一二三四五六", GuildRefusal.NameLength),
            ("灯塔", GuildRefusal.NameTaken),
            ("ドlＩ1", GuildRefusal.NameTaken),
            ("[b]x", GuildRefusal.NameSigns),
            ("a|bc", GuildRefusal.NameSigns),
            ("NULL", GuildRefusal.NameSigns),
            ("\u3164\u3164", GuildRefusal.NameSigns),
        ];
        // The name stands on both sides of the comparison, so a failure shows which case broke.
        foreach (var (name, code) in cases)
            Assert.Equal((name, code), (name, await bob.Code("guild.createGuild", ("guild_name", name))));
        // Ann already leads a guild, so she is refused whatever name she picks.
        Assert.Equal(GuildRefusal.NoRight, await ann.Code("guild.createGuild", ("guild_name", "Second")));
        await (await servers.Gather("王𬱖"))[0].FoundGuild("𠮷野"); // C# stores each of these rare characters as two chars
        // One level short of the 18 that founding needs.
        await bob.Ask("user.savePlayerData", ("keys", "level"), ("level", "17"));
        Assert.Equal(GuildRefusal.LevelTooLow, await bob.Code("guild.createGuild", ("guild_name", "Young")));
    }

    /// <summary>
    /// Four kinds of outsiders are tried: a plain member, an applicant's foreign judge, a player
    /// without a guild and the leader of another guild. The refused requests must change nothing,
    /// because the last steps still need the member and the application.
    /// </summary>
    [Theory, MemberData(nameof(Engines))]
    public async Task Only_the_leader_can_use_the_leader_s_rights(string engine)
    {
        await using var servers = new TestServers(engine);
        var all = await servers.Gather(5);
        var (leader, member, applicant, rival, stranger) = (all[0], all[1], all[2], all[3], all[4]);
        string guild = await leader.FoundGuild("Lamp", member);
        await rival.FoundGuild("Moles");
        // Has to come before the application, or the applicant would join at once and there would
        // be nothing to approve or reject.
        await leader.Ask("guild.setAutoReview", ("review", "1")); // 1: the leader decides on each applicant
        await applicant.Apply(guild);

        string[] rights =
        [
            "getGuildApply",
            "approveGuildApply",
            "rejectGuildApply",
            "kickGuildMember",
            "transferGuild",
            "setAutoReview",
            "updateGuildAnnouncement",
        ];
        // Every request gets the fields of all the rights together, so one loop serves them all.
        // The code depends on who asks: a member lacks the right, while a player without a guild
        // is told just that.
        foreach (string right in rights)
        foreach (
            var (who, code) in new[] { (member, GuildRefusal.NoRight), (stranger, GuildRefusal.NotInGuild) }
        )
            Assert.Equal(
                (right, code),
                (
                    right,
                    await who.Code(
                        "guild." + right,
                        ("guildid", guild),
                        ("userid", leader.Id),
                        ("review", "0")
                    )
                )
            );
        foreach (string look in new[] { "guild.getGuildApply", "guild.getGuildMembers" })
            Assert.Equal(GuildRefusal.NoRight, await rival.Code(look, ("guildid", guild)));
        // The rival does have a leader's rights, but the member isn't in his guild, so his data
        // counts as outdated. The true leader can neither kick himself nor hand the guild to
        // himself.
        foreach (string deed in new[] { "guild.kickGuildMember", "guild.transferGuild" })
            Assert.Equal(
                [GuildRefusal.OutdatedGuildData, GuildRefusal.NoRight],
                [await rival.DoTo(deed, member), await leader.DoTo(deed, leader)]
            );
        // The application went to the other guild, so there is none that the rival could approve.
        Assert.Equal(GuildRefusal.OutdatedGuildData, await rival.DoTo("guild.approveGuildApply", applicant));
        // A boss is known only to the guild of the player who found it.
        Assert.Equal(GuildRefusal.NoSuchBoss, await rival.Strike(await member.FindBoss(), damage: "1"));

        Assert.Equal(Done, await leader.DoTo("guild.rejectGuildApply", applicant));
        // The rejection has removed the application, so approving it afterwards comes too late.
        Assert.Equal(GuildRefusal.OutdatedGuildData, await leader.DoTo("guild.approveGuildApply", applicant));
        Assert.Equal(Done, await leader.DoTo("guild.kickGuildMember", member));
        // The kick must show on both sides: the member has no guild to sign in for, and the count
        // falls from 2 to 1.
        Assert.Equal(
            (GuildRefusal.NotInGuild, "1"),
            (await member.Sign(), (await leader.Hall()).Show("membercount"))
        );
    }

    /// <summary>
    /// Ann must send nothing between the five days and the impeachment, since a request of hers
    /// would end her absence.
    /// </summary>
    [Fact]
    public async Task A_leader_who_stays_away_for_five_days_can_be_impeached_but_not_by_new_members()
    {
        await using var servers = new TestServers();
        var all = await servers.Gather("Ann", "Bob", "Eve");
        var (ann, bob, eve) = (all[0], all[1], all[2]);
        string guild = await ann.FoundGuild("Lamp", bob);
        servers.Clock.Pass(days: 3);
        // Any such request counts as a sign of life. Without it Ann would have been away for 3 + 5
        // = 8 days below, and Bob's first try would succeed.
        await ann.Ask("game.getServerTime");
        servers.Clock.Pass(days: 5);
        // Exactly five days aren't enough; one second more is.
        Assert.Equal(GuildRefusal.CannotImpeach, await bob.DoTo("guild.impeachGuildCommander", ann));
        servers.Clock.Pass(seconds: 1);
        await eve.Apply(guild);
        // The flag depends on who asks: in Bob's list Ann can be impeached, in Eve's she can't,
        // because Eve has only just joined.
        foreach (var (member, mayImpeach) in new[] { (bob, 1), (eve, 0) })
            Assert.Equal(
                [$"Ann {mayImpeach}", "Bob 0", "Eve 0"],
                (await member.Ask("guild.getGuildMembers", ("guildid", guild))).Show("members", "name impeach")
            );
        Assert.Equal(GuildRefusal.CannotImpeach, await eve.DoTo("guild.impeachGuildCommander", ann));
        // Comes after Eve's try, since from here on Ann no longer leads and Eve's refusal would
        // prove nothing.
        Assert.Equal(Done, await bob.DoTo("guild.impeachGuildCommander", ann));
        Assert.Equal("Bob 0", (await ann.Hall()).Show("commandername iscommander"));
    }

    /// <summary>
    /// All six guilds review their applicants, so Ann's applications stay open and add up instead
    /// of making her a member.
    /// </summary>
    [Fact]
    public async Task A_player_can_apply_to_at_most_five_guilds_of_his_zone()
    {
        await using var servers = new TestServers();
        // This server has two zones, and the far player joins the second, while the guilds are
        // founded in the first.
        var far = await servers.Join(
            await servers.Start(new() { Zones = [new(Id: "1", "A"), new(Id: "2", "B")] }),
            zone: "2"
        );
        var ann = (await servers.Gather("Ann"))[0];
        var leaders = await servers.Gather(6);
        var guilds = new List<string>();
        foreach (var leader in leaders)
        {
            guilds.Add(await leader.FoundGuild("G" + leader.Id));
            await leader.Ask("guild.setAutoReview", ("review", "1"));
            // The first five applications are accepted and the sixth is refused.
            Assert.Equal(
                guilds.Count <= 5 ? Done : GuildRefusal.TooManyApplications,
                await ann.Apply(guilds[^1])
            );
        }
        // A guild of another zone can't be applied to, even with its right id. Joining quickly
        // finds nothing, as each guild here wants to review first.
        Assert.Equal(
            [GuildRefusal.OutdatedGuildData, GuildRefusal.NoneToJoin],
            [await far.Apply(guilds[0]), await ann.Code("guild.joinGuildQuick")]
        );
        // Withdraws the fifth application, so the list below must show 0 for that guild again.
        await ann.Ask("guild.cancelApplyGuild", ("guildid", guilds[4]));
        // "crowd" is 1 for guilds that are full, and 0 for those with room
        var page = await ann.Ask("guild.getGuildList", ("page", "2"), ("size", "3"), ("crowd", "0"));
        // With three guilds to a page, the second page holds the fourth to the sixth: one still
        // applied to, one withdrawn and one refused.
        Assert.Equal(
            [$"{guilds[3]} 1", $"{guilds[4]} 0", $"{guilds[5]} 0"],
            page.Show("ranks", "guildid applystatus")
        );
        Assert.Equal("6", page.Show("total"));

        await leaders[0].DoTo("guild.approveGuildApply", ann);
        // Ann is a member now, and a member has no application to cancel.
        Assert.Equal(GuildRefusal.NoRight, await ann.Code("guild.cancelApplyGuild", ("guildid", guilds[0])));
        // Ann leaves first so that the next refusal can't come from her being in a guild already.
        await ann.Ask("guild.quitGuild");
        Assert.Equal(GuildRefusal.OutdatedGuildData, await leaders[1].DoTo("guild.approveGuildApply", ann)); // joining has ended the other applications
    }

    /// <summary>
    /// Uses 22 players: the leader, twenty who fill a day's quota and one who is too many.
    /// </summary>
    [Fact]
    public async Task A_guild_takes_twenty_members_a_day_not_counting_those_who_leave_again()
    {
        await using var servers = new TestServers();
        var all = await servers.Gather(22);
        var (leader, last) = (all[0], all[21]);
        string guild = await leader.FoundGuild("Lamp");
        // Writes the experience straight into the table, past all requests. The statement has no
        // condition, which does no harm as there is only one guild. By the end the guild has to
        // hold 22 members.
        using (var store = servers.Open())
            await store.Work(session => session.Run($"UPDATE guilds SET exp = 100000"));
        // Seven players join three times each, which makes 21 joins in one day. That is more than
        // twenty, yet none is refused for the guild's quota, so those who leave again don't count.
        foreach (var restless in all[1..8])
        {
            var codes = new List<string>();
            for (int i = 0; i < 4; i++)
            {
                codes.Add(await restless.Apply(guild));
                // After the fourth, refused application there is no guild to quit, so the code of
                // this request is ignored.
                await restless.Code("guild.quitGuild");
            }
            Assert.Equal([Done, Done, Done, GuildRefusal.UsedUp], codes);
        }
        servers.Clock.Pass(days: 1);
        foreach (var member in all[1..21])
            Assert.Equal(Done, await member.Apply(guild));
        // The same limit has two codes: this one for the applicant, and another for the leader who
        // approves.
        Assert.Equal(GuildRefusal.ThatGuildTookEnough, await last.Apply(guild));
        await leader.Ask("guild.setAutoReview", ("review", "1"));
        await last.Apply(guild);
        Assert.Equal(GuildRefusal.OwnGuildTookEnough, await leader.DoTo("guild.approveGuildApply", last));
        servers.Clock.Pass(days: 1);
        // The application outlives the day on which it couldn't be approved.
        Assert.Equal(Done, await leader.DoTo("guild.approveGuildApply", last));
    }

    /// <summary>
    /// Three members join at once, and the fifth player stays out until the end.
    /// </summary>
    [Fact]
    public async Task A_player_can_fight_three_bosses_a_day_and_bosses_flee()
    {
        await using var servers = new TestServers();
        var all = await servers.Gather(5);
        var (ann, bob, latecomer) = (all[0], all[1], all[4]);
        string guild = await ann.FoundGuild("Lamp", all[1..4]);
        var bosses = new List<string>();
        // Each of the four members finds a boss, and Ann strikes them all. Her strikes of 1 kill
        // none, as the weakest boss has 2, so it is the count of fights that stops her at the
        // fourth.
        foreach (var member in all[..4])
        {
            bosses.Add(await member.FindBoss());
            Assert.Equal(
                bosses.Count <= 3 ? Done : GuildRefusal.FightsUsedUp,
                await ann.Strike(bosses[^1], damage: "1")
            );
        }
        // Ann has spent her search of the day in the loop, where FindBoss made her find the first
        // boss.
        Assert.Equal(GuildRefusal.SearchUsedUp, await ann.Code("guild.searchGuildBoss"));

        servers.Clock.Pass(days: 1, seconds: 20);
        Assert.Equal(
            [GuildRefusal.BossFled, Done],
            [await bob.MayFight(bosses[0]), await bob.Strike(bosses[0], damage: "5.9149")]
        ); // the fight began before the boss fled, and a player of the highest level can do so much damage
        // Now 80 seconds have passed since the end of the day. A strike was still taken after 20
        // seconds, but the time allowed for ending a fight is over.
        servers.Clock.Pass(seconds: 60);
        Assert.Equal(GuildRefusal.BossFled, await bob.Strike(bosses[1], damage: "1"));
        // With this status the request only reads the list
        Assert.Equal(
            [bosses[0]],
            (await bob.Ask("guild.getGuildBossList", ("status", "0"))).Show("boss", "cache_id")
        );
        // Joins only after the strikes, and so gets no news of a boss that was killed before his
        // time.
        await latecomer.Apply(guild);
        Assert.Equal("[]", (await latecomer.Ask("user.getNotice")).Show("boss_killed"));
    }

    /// <summary>
    /// The vein is closed when the clock starts and opens 20 hours later, to the second. The limits
    /// are then used up within one moment, so that no new day can refill them.
    /// </summary>
    [Theory, MemberData(nameof(Engines))]
    public async Task The_ore_vein_opens_at_a_fixed_hour_and_has_limits_for_each_day(string engine)
    {
        await using var servers = new TestServers(engine);
        var all = await servers.Gather(3);
        var (ann, rivals) = (all[0], all[1..]);
        string guild = await ann.FoundGuild("Lamp");
        await rivals[0].FoundGuild("Moles", rivals[1]);
        Assert.Equal(
            [GuildRefusal.VeinClosed, GuildRefusal.VeinClosed],
            [await ann.Buff(Pace, share: "0.05"), await rivals[0].Debuff(guild, Pace, share: "-0.05")]
        );
        // One second before the opening.
        servers.Clock.Pass(hours: 20, seconds: -1);
        Assert.Equal(GuildRefusal.VeinClosed, await ann.Dig(ore: 1));
        servers.Clock.Pass(seconds: 1);
        // Each player has limits of his own: the two rivals are in the same guild, and still each
        // of them gets three debuffs.
        for (int i = 1; i <= 4; i++)
        {
            Assert.Equal(i <= 2 ? Done : GuildRefusal.UsedUp, await ann.Code("mine.commitActivity"));
            Assert.Equal(i <= 3 ? Done : GuildRefusal.UsedUp, await ann.Buff(Defence, share: "-0.05"));
            foreach (var rival in rivals)
                Assert.Equal(
                    i <= 3 ? Done : GuildRefusal.UsedUp,
                    await rival.Debuff(guild, Pace, share: "-0.15")
                );
        }
        Assert.Equal([Done, GuildRefusal.UsedUp], [await ann.Dig(ore: 1500), await ann.Dig(ore: 1500)]);
        // Ann's three shares of -0.05 make -0.15. The rivals' six shares of -0.15 would make -0.9,
        // but the sum stops at -0.6.
        Assert.Equal([$"{Defence} -0.15", $"{Pace} -0.6"], (await ann.Vein()).Show("buff", "name level"));

        servers.Clock.Pass(days: 4);
        // Four days on, the rank, the ore and the buffs of the earlier round are gone.
        Assert.Equal("0 0 []", (await ann.Vein()).Show("rank mineral buff"));
        // The first report comes twice, since its answer was lost.
        foreach (var (ore, dug) in new[] { (7, 7), (7, 7), (5, 20), (0, 20) })
            Assert.Equal(Done, await ann.Dig(ore, dug));
        // The day's total decides, not the sum of the reports: 7 and its repeat leave 7, the
        // report with total 20 lifts it to 20 though it names only 5 more, and the last one
        // changes nothing.
        servers.Clock.Pass(days: 2);
        Assert.Equal("1 20", (await ann.Vein()).Show("rank mineral"));
    }

    /// <summary>
    /// Bob scores for one guild, moves to another and scores again within the same hunt.
    /// </summary>
    [Theory, MemberData(nameof(Engines))]
    public async Task A_hunter_s_score_counts_for_one_guild(string engine)
    {
        await using var servers = new TestServers(engine);
        var all = await servers.Gather("Ann", "Bob", "Cat");
        var (ann, bob, cat) = (all[0], all[1], all[2]);
        string lamp = await ann.FoundGuild("Lamp", bob),
            moles = await cat.FoundGuild("Moles");
        servers.Clock.Pass(days: 9); // the second day of the third hunt
        await ann.Hunt(contestAndDay: "3_1", score: 5);
        await ann.Hunt(contestAndDay: "3_2", score: 6);
        await bob.Hunt(contestAndDay: "3_1", score: 20);
        await cat.Hunt(contestAndDay: "3_1", score: 40);
        await bob.Ask("guild.quitGuild");
        await bob.Apply(moles);
        // Counts for neither guild in this hunt: Bob's scores belong to Lamp, which he has left,
        // and Moles mustn't gain by taking him in.
        await bob.Hunt(contestAndDay: "3_2", score: 100);

        var guilds = await ann.Ask("guild.getGuildHuntingRank", ("rank_name", "guild_hunting_rank_3"));
        // Lamp has 5 + 6 from Ann and 20 from Bob, who no longer is a member: 31. Moles has two
        // members but only Cat's 40.
        Assert.Equal(
            ["1 Moles Cat 2 40", "2 Lamp Ann 1 31"],
            guilds.Show("rank", "rankNum guildname commandername membercount rankValue")
        );
        Assert.Equal("2", guilds.Show("myRankNo"));
        var hunters = await cat.Ask(
            "user.getRank",
            ("rankName", $"guild_user_hunting_rank_3_{lamp}"),
            ("length", "50")
        );
        // Bob keeps his place in the list of his old guild with his 20 from the first day; Ann's
        // two days add up to 11.
        Assert.Equal(
            ["1 Bob 30 20", "2 Ann 30 11"],
            hunters.Show("rank", "rankNum displayName level rankValue")
        );
        // Nobody has scored in the fourth hunt, so the list is empty and the own rank is False
        // instead of a number.
        Assert.Equal(
            "[] False",
            (await ann.Ask("guild.getGuildHuntingRank", ("rank_name", "guild_hunting_rank_4"))).Show(
                "rank myRankNo"
            )
        );
    }

    /// <summary>
    /// Calls the code behind the requests directly and then checks through requests that it has
    /// used up the same limits.
    /// </summary>
    [Fact]
    public async Task What_the_server_does_for_a_player_counts_like_his_own_requests()
    {
        await using var servers = new TestServers();
        var all = await servers.Gather("Ann", "Bob");
        using var store = servers.Open();
        // Runs the act within one store session, as an Actor with the player's id and the time of
        // the servers' clock.
        Task As(Player player, Action<Actor> act) =>
            store.Work(session =>
                act(new Actor(session, new(), servers.Clock.Seconds, long.Parse(player.Id)))
            );

        // Filled in by the lambda below, so that call has to be awaited before the guild is used.
        long guild = 0;
        await As(all[0], ann => guild = Joining.Found(ann, "Lamp"));
        await As(all[1], bob => Joining.Apply(bob, guild));
        foreach (string goods in Deeds.Goods[..6])
            await As(all[1], bob => Deeds.Give(bob, goods, Gain.OfGift));
        // Six gifts were given without a request, and the seventh, sent as a request, finds the
        // day's limit reached.
        Assert.Equal(GuildRefusal.UsedUp, await all[1].Give(Deeds.Goods[6]));
        Assert.Equal($"2 {6 * Gain.OfGift.Exp}", (await all[0].Hall()).Show("membercount exp"));
    }

    [Fact]
    public void The_levels_and_chapters_of_a_guild_have_an_end()
    {
        Assert.Equal((20, 400_000, 400_000), GuildGrowth.LevelOf(exp: 99_000_000)); // nothing comes after level 20, so its experience stays full
        // Chapter n takes 4 n fights; the second number is how much of it is done, in percent
        Assert.Equal((40, 99), GuildGrowth.ChapterOf(fights: 4 * (40 * 41 / 2) - 1));
        // The forty chapters take 4 × 820 = 3,280 fights. One fewer leaves 159 of the last 160
        // done, 99.375 percent, which is cut to 99. Fights beyond the end don't open a chapter 41.
        Assert.Equal((40, 100), GuildGrowth.ChapterOf(fights: 9000));
    }
}
