/*
 * Plays the whole life of a guild with three players as one long story, once for each engine. The
 * test gathers the players into fields and then calls the private steps in a fixed order. Each
 * step starts from the experience, members, chapters and used-up daily actions that the earlier
 * ones have left, so moving a step or adding a sign or gift changes the numbers expected later.
 * The clock is moved only between the steps, by one day at a time, which starts a new day for
 * signing and for the vein.
 */
using EmberWilds.Wire;
using static EmberWilds.Server.Tests.GuildPlay;

namespace EmberWilds.Server.Tests;

public sealed class GuildLifeTests
{
    public static TheoryData<string> Engines => TestServers.Engines;

    /// <summary>
    /// Set before the first step. xUnit creates a new object for each case, so the engines don't
    /// share these players or the guild.
    /// </summary>
    private Player _ann = null!,
        _bob = null!,
        _cat = null!;
    private string _guild = "";

    [Theory, MemberData(nameof(Engines))]
    public async Task A_guild_can_be_played_from_its_founding_to_its_end(string engine)
    {
        await using var servers = new TestServers(engine);
        var three = await servers.Gather("Ann", "Bob", "Cat");
        (_ann, _bob, _cat) = (three[0], three[1], three[2]);

        await AnnFoundsAndTheOthersJoin();
        await TheyBeatABoss();
        await TheySignAndDonateUntilLevelTwo();
        await TheyClearAChapter();
        // The vein refuses on the day of the founding. The same call is made again a day later,
        // before the digging.
        Assert.Equal(GuildRefusal.VeinClosed, await _ann.Code("mine.commitActivity"));
        servers.Clock.Pass(days: 1);
        await CatFoundsARivalAndTheyDig();
        servers.Clock.Pass(days: 1);
        var settled = await _bob.Vein();
        // One day after the digging the guild still has its 30 + 102 ore and the second place
        // behind 150, but its buffs are gone.
        Assert.Equal("2 132 []", settled.Show("rank mineral buff"));
        await AnnHandsOverAndAllLeave();
    }

    private async Task AnnFoundsAndTheOthersJoin()
    {
        Assert.False(await _ann.HasGuild());
        _guild = await _ann.FoundGuild("灯塔");
        // Has to come before the review is switched on, because Cat joins at once without
        // anybody's decision, whereas Bob has to apply afterwards.
        Assert.True(await _cat.Agrees("guild.joinGuildQuick"));
        await _ann.Ask("guild.setAutoReview", ("review", "1")); // 1: the leader decides on each applicant
        await _ann.Ask("guild.updateGuildAnnouncement", ("announcement", "50&*$ [url=x]off"));

        // Type 1 means that the leader will decide.
        Assert.Equal("True 1", (await _bob.Ask("guild.applyGuild", ("guildid", _guild))).Show("ok type"));
        var list = await _bob.Ask("guild.getGuildList", ("page", "1"), ("size", "20"), ("crowd", "0"));
        // Two members are Ann and Cat; Bob has only applied, which the 1 after the member counts
        // shows.
        Assert.Equal(
            [$"{_guild} 灯塔 Ann 1 10 2 1 0"],
            list.Show("ranks", "guildid guildname commandername level total membercount applystatus full")
        );
        Assert.Equal("1 1 1", (await _ann.Hall()).Show("guildapply iscommander review"));
        var applicants = await _ann.Ask("guild.getGuildApply", ("guildid", _guild));
        Assert.Equal([$"{_bob.Id} Bob 0 30"], applicants.Show("users", "userid displayname flag level"));
        Assert.Equal(Done, await _ann.DoTo("guild.approveGuildApply", _bob));

        var hall = await _bob.Hall();
        Assert.Equal(
            $"3 0 1000 1 {_ann.Id} 0 1 0",
            hall.Show("membercount exp next_level_exp rank commanderid iscommander chapter chapterschedule")
        );
        // The square brackets of the announcement come back as 【 and 】, while the other signs
        // stay. Bob's joining time can equal the time of the earlier answer because the test
        // doesn't move the clock in between.
        Assert.Equal($"50&*$ 【url=x】off {list.Show("time")}", hall.Show("announcement jointime"));
        Assert.Equal("0", (await _ann.Hall()).Show("guildapply"));
    }

    private async Task TheyBeatABoss()
    {
        Assert.Equal("0 1", (await _bob.Ask("user.getNotice")).Show("boss boss_search"));
        string boss = await _bob.FindBoss();
        // A second search doesn't bring a second boss but returns the one already found.
        Assert.Equal(boss, await _bob.FindBoss());
        Assert.Equal("1 0", (await _bob.Ask("user.getNotice")).Show("boss boss_search"));
        Assert.True(await _bob.Agrees("guild.checkGuildBossChallengeStatus", ("cache_id", boss)));
        Assert.Equal(Done, await _bob.Strike(boss, damage: "1.1143"));
        Assert.Equal(GuildRefusal.BossFoughtAlready, await _bob.MayFight(boss));
        var seen = (await _bob.Ask("guild.getGuildBossInfo", ("cache_id", boss))).GetProperty("boss");
        // The boss has a health of 2 in all, and 2 - 1.1143 leaves 0.8857.
        Assert.Equal("0.8857 2 0", seen.Show("remaining_hp total_times boss_times"));

        // Cat strikes with more than is left. Her share in the log below counts only the remaining
        // 0.8857 of 2, which is 44.3 percent, so that hers and Bob's 55.7 add up to 100.
        Assert.Equal(Done, await _cat.Strike(boss, damage: "1.1143"));
        Assert.Equal(GuildRefusal.BossBeaten, await _ann.MayFight(boss));
        var bosses = await _ann.Ask("guild.getGuildBossList", ("status", "0"));
        Assert.Equal(
            [$"1 0 2 Bob Cat {bosses.Show("time")} 1"],
            bosses.Show(
                "boss",
                "boss_id remaining_hp boss_hp find_username kill_username kill_time boss_times"
            )
        );
        var log = await _ann.Ask("guild.getGuildBossLog", ("cache_id", boss));
        // The types of the lines: 1 = the player has found the boss, 2 = he has beaten it, 3 = he has taken so many percent of its health
        Assert.Equal(
            ["Cat 2 0", "Cat 3 44.3", "Bob 3 55.7", "Bob 1 0"],
            log.Show("logs", "username type percent")
        );
        Assert.Equal(
            [$"{boss} 1 {_bob.Id} {_cat.Id} Cat"],
            (await _ann.Ask("user.getNotice")).Show(
                "boss_killed",
                "cache_id boss_id find_userid kill_userid kill_username"
            )
        );
        // The news of a beaten boss is told to a player once; the request above has used it up.
        Assert.Equal("[]", (await _ann.Ask("user.getNotice")).Show("boss_killed"));
    }

    private async Task TheySignAndDonateUntilLevelTwo()
    {
        // Signing with coins and signing with gold are separate, and each can be done once a day.
        Assert.Equal(
            [Done, Done, GuildRefusal.SignedWithCoins, GuildRefusal.SignedWithGold],
            [await _ann.Sign(), await _ann.SignWithGold(), await _ann.Sign(), await _ann.SignWithGold()]
        );
        Assert.Equal([Done, Done, Done], [await _bob.Sign(), await _bob.SignWithGold(), await _cat.Sign()]);
        const string water = "water1",
            arrows = "bullet3";
        Assert.Equal([Done, GuildRefusal.GivenAlready], [await _bob.Give(water), await _bob.Give(water)]);
        // Three signs with coins bring 100 each, two with gold 300 each, and the water 50. That
        // makes 950, which is 50 short of level two.
        Assert.Equal($"1 {3 * 100 + 2 * 300 + 50}", (await _cat.Hall()).Show("level exp"));
        // Refused while the guild has level one. Once Cat's arrows have raised it to level two,
        // the same call counts in the next step.
        Assert.Equal(GuildRefusal.NoRight, await _cat.FightChapter());
        await _cat.Give(arrows);
        // The arrows bring the 1000 that level two costs; the experience starts again at 0, and
        // the guild now has room for 12.
        Assert.Equal("2 0 4000 12", (await _cat.Hall()).Show("level exp next_level_exp total"));

        Assert.Equal(
            ["Cat 1 100 50", "Bob 2 300 150"],
            (await _ann.Ask("guild.getGuildSignLog")).Show("logs", "name type exp contribution")[..2]
        );
        Assert.Equal(
            [$"Cat {arrows} 50", $"Bob {water} 50"],
            (await _ann.Ask("guild.getGuildDonateLog")).Show("logs", "name goodkey exp")
        );
        var members = await _cat.Ask("guild.getGuildMembers", ("guildid", _guild));
        // A sign brings its player half of its experience, and so does a gift: Bob has 50 + 150 +
        // 25 = 225, and Cat 50 + 25 = 75.
        Assert.Equal(
            ["Ann 30 200 0", "Bob 30 225 0", "Cat 30 75 0"],
            members.Show("members", "name level contribution impeach")
        );
    }

    private async Task TheyClearAChapter()
    {
        // A player has two fights a day. Ann uses both, so Bob and Cat have to supply the other
        // two that clear the chapter.
        Assert.Equal(
            [Done, Done, GuildRefusal.UsedUp],
            [await _ann.FightChapter(), await _ann.FightChapter(), await _ann.FightChapter()]
        );
        await _bob.FightChapter();
        // Four fights clear the first chapter, and each brings the guild 100 experience
        Assert.Equal("1 75", (await _bob.Hall()).Show("chapter chapterschedule"));
        await _cat.FightChapter();
        Assert.Equal("2 0 400", (await _bob.Hall()).Show("chapter chapterschedule exp"));
        Assert.Equal(
            ["Cat", "Bob", "Ann", "Ann"],
            (await _bob.Ask("guild.getGuildChapterLog")).Show("logs", "name")
        );
    }

    private async Task CatFoundsARivalAndTheyDig()
    {
        Assert.Equal(Done, await _cat.Sign());
        Assert.True(await _cat.Agrees("guild.quitGuild"));
        string rival = await _cat.FoundGuild("Moles");
        // The daily sign belongs to the player and not to the guild, so a new guild doesn't give
        // Cat another one on the same day.
        Assert.Equal(GuildRefusal.SignedWithCoins, await _cat.Sign());
        Assert.Equal(
            ["灯塔 Ann 2 2 2 12", "Moles Cat 1 1 1 10"],
            (await _cat.Ask("guild.getGuildZoneRank")).Show(
                "guilds",
                "guildname commandername level membercount chapter total"
            )
        );

        Assert.Equal("0 0", (await _ann.Vein()).Show("rank mineral"));
        await _ann.Ask("mine.commitActivity");
        Assert.Equal(
            [Done, Done, Done],
            [await _ann.Dig(ore: 30), await _ann.Dig(ore: 102), await _cat.Dig(ore: 150)]
        );
        // This buff changes the attack of the vein's monsters, so a value below 0 helps the guild
        Assert.Equal(
            [Done, Done],
            [await _bob.Buff(Attack, share: "-0.15"), await _bob.Buff(Digging, share: "0.05")]
        );
        // A burden may only be laid on another guild; Cat's attempt on her own is refused and
        // leaves no trace in the asserts below.
        Assert.Equal(
            [Done, GuildRefusal.DebuffOnOwnGuild],
            [await _cat.Debuff(_guild, Attack, share: "0.08"), await _cat.Debuff(rival, Attack, share: "0.08")]
        );
        // Buffs and burdens of the same kind are added: -0.15 + 0.08 = -0.07.
        Assert.Equal(["1 -0.07", "21 0.05"], (await _ann.Vein()).Show("buff", "name level"));
        Assert.Equal(
            ["Moles 150", "灯塔 132"],
            (await _bob.Ask("mine.getGuildMineRank")).Show("rank", "guildname mineral")
        );
        Assert.Equal(
            // The types of the lines: 2 is a burden for a rival, 1 a buff for the player's own guild, and 0 the digging of ore
            ["2 Moles Cat 1 0.08 0", "1 灯塔 Bob 21 0.05 0", "1 灯塔 Bob 1 -0.15 0", "0 灯塔 Ann 0 0 132"],
            (await _bob.Ask("mine.getGuildMineLog")).Show("logs", "type guildname username buff level mineral")
        );
    }

    private async Task AnnHandsOverAndAllLeave()
    {
        // Ann can't quit while she leads the others; after the handover she can. Bob, as the last
        // member, may quit although he leads, and this ends the guild.
        Assert.Equal(GuildRefusal.LeaderMustHandOver, await _ann.Code("guild.quitGuild"));
        Assert.Equal(Done, await _ann.DoTo("guild.transferGuild", _bob));
        Assert.Equal("Bob 0", (await _ann.Hall()).Show("commandername iscommander"));
        await _ann.Ask("guild.quitGuild");
        Assert.False(await _ann.HasGuild());
        await _bob.Ask("guild.quitGuild");
        Assert.Equal(
            ["Moles 1"],
            (await _bob.Ask("guild.getGuildBigZoneRank")).Show("guilds", "guildname zoneid")
        );
        Assert.Equal(["Moles"], (await _bob.Ask("mine.getGuildMineRank")).Show("rank", "guildname"));
        // The name is free again once the old guild has ended.
        await _ann.FoundGuild("灯塔");
    }
}
