/*
 * Uses a Session with the Late account, whose large profile and guild rights reach parts of the
 * server that a new player can't. AwaitReply sends a request and returns its data; calls without a
 * data callback are sent first and then carried out by session.Frame. The tests then read the
 * result back through other requests, so a value has to survive both the game's writing and the
 * server's storing.
 */
using System.Text.Json;
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

/// <summary>Checks that the server accepts everything that the game sends for a player who owns all that there is.</summary>
public sealed class LateAccountOnServerTests
{
    /// <summary>On Tuesdays the ore vein is open.</summary>
    private const int FirstTuesday = 2;

    [Fact]
    public void The_server_accepts_the_whole_profile_and_all_titles()
    {
        using var session = new Session(Account.Late);
        string me = Registry.UserId;
        var titles = session.Player.Titles;
        // Showing every title gives the longest list of name flags that the server may have to
        // accept.
        titles.allTitleList.ForEach(title => title.IsSeenByOthers = 1);
        // Changes the experience after the session has begun, so a profile that the server already
        // held wouldn't pass the check below.
        session.Player.TotalExperience += 1;

        MyHttpUtil.updatePlayerTitle();
        Assert.True(MyHttpUtil.SendWholeProfile());
        session.Frame();

        var profile = session.AwaitReply(tell => MyHttpUtil.getPlayerData(me, tell));
        string[] basics = profile.Text("base_info").Split('|');
        // base_info is one text with fields split by '|': the name is field 0 and the experience
        // field 9.
        var (name, experience) = (basics[0], basics[9]);
        Assert.Equal((Account.Late.PlayerName, $"{session.Player.TotalExperience}"), (name, experience));
        var found = session.AwaitReply(tell => MyHttpUtil.searchPlayerById(tell, me));
        Assert.Equal(titles.NameFlags(), Assert.Single(found.List<FriendPlayer>("list")).flag);
    }

    [Fact]
    public void What_a_guild_leader_does_in_a_day_reaches_the_server()
    {
        // The mining calls further down depend on the ore vein, so the day isn't left to the
        // default.
        using var session = new Session(new SessionSetup { Account = Account.Late, Day = FirstTuesday });
        // Asks the server again on each use, so the check after the two changes sees the stored
        // guild and not the first reply.
        JsonElement Own() =>
            session.AwaitReply(tell => MyHttpUtil.getUserGuildInfo(tell)).GetProperty("guild");
        // Reads one member from every row of a list in the reply; an empty list gives an empty
        // array.
        string[] Column(Action<Action<JsonElement>> ask, string list, string member) =>
            [.. session.AwaitReply(ask).GetProperty(list).EnumerateArray().Select(row => row.Text(member))];
        // The debuff needs a target other than the player's own guild. First throws if the ranking
        // holds no other guild.
        string me = Registry.UserId,
            guild = Own().Text("guildid"),
            rival = Column(tell => MyHttpUtil.getGuildZoneRank(tell), "guilds", "guildid")
                .First(id => id != guild);

        // The space, the plus sign and the Chinese characters would show a mistake in escaping the
        // text.
        session.AwaitReply(tell => MyHttpUtil.updateGuildAnnouncement("八点 挖矿+1", tell));
        session.AwaitReply(tell => MyHttpUtil.setGuildAutoReview(leaderDecides: Noted.Yes, tell));
        Assert.Equal(("八点 挖矿+1", "1"), (Own().Text("announcement"), Own().Text("review")));

        session.AwaitReply(tell =>
            MyHttpUtil.guildSignIn(
                $"{GuildSignInData.WithGold}",
                exp: "300",
                contribution: "150",
                tell,
                failCallback: () => { }
            )
        );
        // These two give no data back, so a frame carries them out before the mine is used; the
        // logs below prove that they arrived.
        MyHttpUtil.guildDonate(ItemKey.MineralWater, exp: "50", contribution: "25");
        MyHttpUtil.commitActivity();
        session.Frame();
        MyHttpUtil.commitMineral(mineral: 120);
        MyHttpUtil.commitBuff(RunBuffKind.MoveSpeed, strength: 0.05f);
        MyHttpUtil.commitDebuff(rival, RunBuffKind.MoveSpeed, strength: 0.05f);
        session.Frame();
        Assert.Contains(me, Column(tell => MyHttpUtil.getGuildSignLog(tell), "logs", "userid"));
        Assert.Contains(me, Column(tell => MyHttpUtil.getGuildDonateLog(tell), "logs", "userid"));
        Assert.Contains("120", Column(tell => MyHttpUtil.getGuildMineLog(tell), "logs", "mineral"));
        Assert.Contains(guild, Column(tell => MyHttpUtil.getGuildMineRank(tell), "rank", "guildid"));
        Assert.NotEmpty(
            session
                .AwaitReply(MyHttpUtil.getGuildMineInfo)
                .GetProperty("mine")
                .GetProperty("buff")
                .EnumerateArray()
        );

        // The search has to come before the list, since the index [0] below fails if no boss was
        // found.
        session.AwaitReply(MyHttpUtil.searchGuildBoss);
        string boss = Column(
            tell => MyHttpUtil.getGuildBossList(looksForBoss: true, tell),
            "boss",
            "cache_id"
        )[0];
        session.AwaitReply(tell => MyHttpUtil.checkGuildBossChallengeStatus(boss, tell));
        // With no callback to wait for, the frame completes the request. The damage of 0.5 is
        // taken from the health of 2.
        MyHttpUtil.commitGuildBossDamage(boss, damage: 0.5f, resultCallback: null);
        session.Frame();
        Assert.Equal(
            "1.5", // this guild meets the weakest kind of boss, which begins with a health of 2
            session
                .AwaitReply(tell => MyHttpUtil.getGuildBossInfo(boss, tell))
                .GetProperty("boss")
                .Text("remaining_hp")
        );
        Assert.Contains(
            Account.Late.PlayerName,
            Column(tell => MyHttpUtil.getGuildBossLog(boss, tell), "logs", "username")
        );
    }
}
