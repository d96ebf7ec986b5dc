/*
 * Sends the server requests with impossible fields, forged names, floods of messages and a
 * borrowed order number, and checks both the answers and what other players get to see. The
 * refusals run from a table of text lines, each of which is turned into one request. The tests of
 * notices use Tell and Hear from TickerPlay at the end, where Tell always claims a wrong name.
 * Hear moves on through the waiting notices with each call, so the number and order of calls
 * matter there.
 */
using EmberWilds.Wire;

namespace EmberWilds.Server.Tests;

/// <summary>Tests what becomes of requests that no game would send, and what other players see of their sender.</summary>
public class HostilePlayerTests
{
    public static TheoryData<string> Engines => TestServers.Engines;

    /// <summary>
    /// Many of these requests are just beyond what can be reached: level 240, rank 28, title 22, difficulty 15, chapter
    /// 17, 270 stars. "LONG" stands for 9,000 random hexadecimal digits, and "ME" for the player's id.
    /// </summary>
    private static readonly string[] BeyondBounds =
    [
        "account.alogin sdkId=LONG",
        "user.updateRank rankName=LONG",
        "user.updateRank rankName=boss_damage@20000",
        "user.updateRank rankName=ji_xian_t\0ime rankValue=9999",
        "user.updateRank rankName=ji_xian_time rankValue=-1",
        "user.updateRank rankName=ji_xian_time rankValue=NaN",
        "user.updateRank rankName=jump rankValue=1e300",
        "user.updateRank rankName=jump rankValue=271",
        "user.updateRank rankName=ji_xian_time rankValue=0",
        "user.updateRank rankName=instance_time_1_1",
        "user.updateRank rankName=instance_time_1_18 rankValue=300",
        "user.updateRank rankName=chapter rankValue=16_1",
        "user.updateRank rankName=chapter rankValue=1_18",
        "user.updateRank rankName=chapter rankValue=9",
        "user.updateRank rankName=power_rank_1 rankValue=1e15",
        "user.updateRank rankName=power_rank_x rankValue=1",
        "user.updateRank rankName=atk_def_hp_rank_val rankValue=1|1|1e15",
        "user.updateRank rankName=of_my_own rankValue=1",
        "user.getRank rankName=group_hunting_rank_1_x_0",
        "user.getHuntingInfo rank_name=hunting_rank_99999999999",
        "material.getRandUsers length=-1",
        "user.like itemName=LONG",
        "user.pay orderNo=LONG amount=6",
        "user.pay orderNo=A amount=-6",
        "user.operationlog value=LONG",
        "user.mark key=LONG",
        "user.savePlayerData keys=level level=-9223372036854775807",
        "user.savePlayerBigData playerAllData=x level=241",
        "user.savePlayerData keys=level level=241",
        "user.savePlayerData keys=my_column my_column=x",
        "user.savePlayerData keys=item_about_list_2 item_about_list_2=LONG",
        "user.savePlayerData keys=playerStep playerStep=x",
        "user.savePlayerData keys=playerStep playerStep=0",
        "user.savePlayerData keys=playerStep playerStep=29",
        // A name flag is mark,title,title and so on; mark 0 means no mark
        "user.savePlayerData keys=nameFlag nameFlag=0,x",
        "user.savePlayerData keys=nameFlag nameFlag=3",
        "user.savePlayerData keys=nameFlag nameFlag=0,0",
        "user.savePlayerData keys=nameFlag nameFlag=0,23",
        "user.savePlayerData keys=nameFlag nameFlag=0,7,7",
        // The message of a notice is kind|id of the player|his name|item|record of the item|words. Only the server may
        // send kind 1
        "user.pushRollingNotification type=2 message=2|ME|Eve|0|0|x",
        "user.pushRollingNotification type=2 message=2|ME|Eve|../x|../x*1|x",
        "user.pushRollingNotification type=2 message=2|ME|Eve|other2|other3*1|x",
        "user.pushRollingNotification type=2 message=2|ME|Eve|other2|other2*x|x",
        "user.savePlayerData keys=base_info base_info=[url=x]Ann|1",
        // displayName ends with @@like and the name of the ranking in which the visitor liked his host
        "user.visitPlayer displayName=Eve@@like[url=x]",
        "user.visitPlayer displayName=Eve@@likeA,Bob",
        "user.pushRollingNotification type=1 message=1|ME|Eve|0|0|x",
        "user.pushRollingNotification type=4 message=1|ME|Eve|0|0|x",
        "user.pushRollingNotification type=4 message=4|ME|Eve|0|0|[url=x]x",
        "user.pushRollingNotification type=3 message=3|ME|Eve|0|0|x",
        "guild.getGuildList page=9223372036854775807",
        "guild.updateGuildAnnouncement announcement=LONG",
        "guild.sign type=1 exp=101 contribution=50",
        "guild.sign type=3 exp=100 contribution=50",
        "guild.donate goodkey=water1 exp=-50 contribution=25",
        "guild.donate goodkey=nothing exp=50 contribution=25",
        "guild.commitGuildBossDamage damage=NaN",
        "guild.commitGuildBossDamage damage=-1",
        "mine.commitMineral mineral=-1",
        // Buff 10 is the speed of walking, and 4 isn't on offer.
        "mine.commitBuff buff=10 level=-0.1",
        "mine.commitBuff buff=4 level=0.1",
        "mine.commitDebuff buff=10 level=-5",
    ];

    /// <summary>
    /// Turns each line of BeyondBounds into a request: the first word is its name, and the others
    /// are fields. Values therefore can't contain a space.
    /// </summary>
    [Theory, MemberData(nameof(Engines))]
    public async Task Fields_beyond_their_bounds_are_refused(string engine)
    {
        await using var servers = new TestServers(engine);
        var eve = (await servers.Gather("Eve"))[0];
        // Eve needs a guild, or the guild requests would be refused for the lack of one and not
        // for their fields.
        await eve.FoundGuild("Lamp");
        // The fixed seed gives the same digits on each run, so a failure can be repeated.
        string noise = new Random(1).GetHexString(9000);
        foreach (string line in BeyondBounds)
        {
            // "ME" is replaced before "LONG", and hexadecimal digits contain neither word, so the
            // two can't disturb each other.
            string[] words = line.Replace("ME", eve.Id).Replace("LONG", noise).Split(' ');
            // Splits only at the first equals sign. Thus "base_info=[url=x]Ann|1" becomes the key
            // base_info and the whole value "[url=x]Ann|1".
            var fields = words[1..].Select(word => word.Split('=', 2)).Select(pair => (pair[0], pair[1]));
            // Both sides carry the line as it stands in the table, so a failure names it without
            // the 9,000 digits.
            Assert.Equal((line, RefusalCode.OutOfBounds), (line, await eve.Code(words[0], [.. fields])));
        }
    }

    /// <summary>
    /// Eve floods Ann with notices and visits under false names, and Bob, who does each only once,
    /// must still be seen.
    /// </summary>
    [Theory, MemberData(nameof(Engines))]
    public async Task Notices_and_visits_bear_the_real_name_and_leave_room_for_others(string engine)
    {
        await using var servers = new TestServers(engine);
        var all = await servers.Gather("Ann", "Bob", "Eve");
        var (ann, bob, eve) = (all[0], all[1], all[2]);
        // Bob speaks before the flood, so his notice would be the first to go if old ones simply
        // gave way to new ones.
        await bob.Tell("[FFE936]hello[-]");
        for (int i = 0; i < 60; i++)
        {
            await eve.Tell("buy");
            // Only the name in front of "###like" is forged. The ending carries a meaning of its
            // own and is kept, as the visitors below show.
            await eve.Ask("user.visitPlayer", ("userid", ann.Id), ("displayName", "[b]Bob###like"));
        }
        // Comes after Eve's sixty visits, so that a list already filled by her would leave Bob
        // out.
        await bob.DoTo("user.visitPlayer", ann);

        string buy = $"4|{eve.Id}|Eve|0|0|buy";
        // Tell claimed to be "[b]Ann" in both cases, but the lines bear the names that belong to
        // the ids. The colour signs within Bob's words stay.
        Assert.Equal([$"4|{bob.Id}|Bob|0|0|[FFE936]hello[-]", buy], await ann.Hear());
        // The second call brings the next notices instead of the same ones: Bob's isn't repeated.
        Assert.Equal([buy, buy], await ann.Hear());
        // Of Eve's sixty visits only three are listed, each with her real name.
        Assert.Equal(
            ["Eve###like", "Eve###like", "Eve###like", "Bob"],
            (await ann.Ask("user.getRank")).Show("visitors", "displayName")
        );
    }

    /// <summary>Each game asks for new notices about every 45 seconds.</summary>
    [Fact]
    public async Task Spam_from_seven_players_hides_no_notice_of_the_others()
    {
        await using var servers = new TestServers();
        var all = await servers.Gather(1 + 7 + 20);
        // Splits the 28 players into one listener, seven who flood and twenty who have one thing
        // to say.
        var (ann, loud, honest) = (all[0], all[1..8], all[8..]);
        var heard = new List<string>();
        // Honest players speak one at a time in the first ten turns and the other ten all at once
        // in the eleventh. The remaining turns bring only spam, and give Ann time to hear what
        // still waits.
        for (int turn = 0; turn < 25; turn++)
        {
            var speakers =
                turn < 10 ? honest[turn..(turn + 1)]
                : turn == 10 ? honest[10..]
                : [];
            // The loud ones speak before and after the others, so being first or last in a turn is
            // no help: 14 notices of spam surround the honest ones each time.
            foreach (var player in (Player[])[.. loud, .. speakers, .. loud])
                await player.Tell(honest.Contains(player) ? "a feat" : "buy");
            heard.AddRange(await ann.Hear());
            // Moves the clock by the time between two requests of a real game; without it all
            // turns would fall into one moment.
            servers.Clock.Pass(seconds: 45);
        }
        // Exactly twenty, so no honest notice was lost and none was heard twice.
        Assert.Equal(20, heard.Count(line => line.EndsWith("|a feat")));
    }

    /// <summary>
    /// Order numbers are sent by the game, so two players can name the same one.
    /// </summary>
    [Theory, MemberData(nameof(Engines))]
    public async Task An_order_belongs_to_the_player_who_has_paid_even_if_somebody_else_has_sent_its_number_first(
        string engine
    )
    {
        await using var servers = new TestServers(engine);
        var server = await servers.Start();
        var (eve, ann) = (await servers.Join(server), await servers.Join(server));
        // Eve comes first in this loop, which is the case that matters. Both are told yes, since
        // status 0 only announces the order.
        foreach (var buyer in new[] { eve, ann })
            Assert.True(await buyer.Agrees("user.pay", ("orderNo", "A1"), ("amount", "6"), ("status", "0")));
        // The payment is booked by player and number together, so it reaches Ann's order and
        // leaves Eve's unpaid.
        await server.MarkPaid(long.Parse(ann.Id), order: "A1");
        Assert.True(await ann.Agrees("user.pullChargeResult", ("orderNo", "A1")));
        Assert.False(await eve.Agrees("user.pullChargeResult", ("orderNo", "A1")));
    }
}

internal static class TickerPlay
{
    /// <summary>
    /// Sends the player's real id but the name "[b]Ann", whoever speaks. Tests can thus see that
    /// the server puts in the true name.
    /// </summary>
    public static Task Tell(this Player player, string feat) =>
        player.Ask(
            "user.pushRollingNotification",
            ("type", "4"),
            ("message", $"4|{player.Id}|[b]Ann|0|0|{feat}")
        );

    /// <summary>
    /// Returns only the texts of the notices, in the order in which the server hands them out.
    /// </summary>
    public static async Task<string[]> Hear(this Player player) =>
        (await player.Ask("user.pullRollingNotification")).Show("messages", "message");
}
