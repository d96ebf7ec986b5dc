/*
 * Checks what the server stores and hands back: saves, names, rankings, friendships, mails, gift
 * codes and payments. Tests that take an engine run once for each entry in Engines, so the same
 * behaviour is demanded of every database that TestServers offers. Servers started from one
 * TestServers work on the same data, which several tests use to write through one and read through
 * another. Time comes from the clock in TestServers and moves when a test calls Pass, so order and
 * waiting periods don't depend on real time. Two tests go below the requests and use the store or
 * the database file directly.
 */
using System.Text.Json;
using EmberWilds.Server.Accounts;
using EmberWilds.Server.Store;
using EmberWilds.Wire;

namespace EmberWilds.Server.Tests;

public class StoreTests
{
    /// <summary>
    /// MemberData looks for its source in the test class itself, so the list is passed on here for
    /// nameof to find.
    /// </summary>
    public static TheoryData<string> Engines => TestServers.Engines;

    /// <summary>
    /// Returns the names in the order of the reply, so callers can check sorting as well. The list
    /// has a different key in different replies, such as "rank" or "visitors"; if the key is
    /// missing, GetProperty throws and the test fails.
    /// </summary>
    private static string[] Names(JsonElement reply, string list = "list") =>
        [
            .. reply
                .GetProperty(list)
                .EnumerateArray()
                .Select(row => row.GetProperty("displayName").GetString()!),
        ];

    /// <summary>
    /// Join alone leaves a player without a display name, so it is saved in a second step. A name
    /// that the server won't take comes back as ok = false and not as an error, hence the
    /// assertion: otherwise a test would go on with a nameless player.
    /// </summary>
    private static async Task<Player> Named(
        TestServers servers,
        GameServer server,
        string name,
        string zone = "1"
    )
    {
        var player = await servers.Join(server, zone);
        Assert.True(
            (await player.Ask("user.savePlayerData", ("keys", "displayName"), ("displayName", name)))
                .GetProperty("ok")
                .GetBoolean()
        );
        return player;
    }

    [Theory, MemberData(nameof(Engines))]
    public async Task Saves_that_players_send_to_one_server_can_be_read_from_the_other(string engine)
    {
        await using var servers = new TestServers(engine);
        // Both servers use the same store. What the first one writes must be visible to the second
        // at once, without a restart.
        var (first, second) = (await servers.Start(), await servers.Start());
        var ann = await Named(servers, first, "安");
        // Holds what could break on the way: the separators of the save format, a plus and a
        // percent sign, a quote and an SQL comment, and enough Chinese characters to make 210,000
        // bytes in UTF-8.
        string pack = "zd3_1_a###1|2+3 50% 'x';--@@@zd3_1_b###" + new string('中', 70_000);
        await ann.Ask(
            "user.savePlayerBigData",
            ("keys", "playerAllDataByHand|level"),
            ("playerAllDataByHand", pack),
            ("level", "31")
        );
        // The automatic save lies beside the one made by hand and doesn't replace it. Its text
        // contains a NUL character, which is dropped: "n\0ew" is read back as "new" further down.
        await ann.Ask(
            "user.savePlayerBigData",
            ("keys", "playerAllData|level"),
            ("playerAllData", "n\0ew"),
            ("level", "32")
        );

        var elsewhere = new Player(second.Address);
        // TestServers.Join has given Ann, the first player, this account
        var joined = await elsewhere.Login("brenmar_1", "secret", zone: "1");
        // The second server finds the same player instead of creating one. The counter
        // download_last_count is 1 although nobody has saved it yet.
        Assert.Equal(
            (ann.Id, "false", 1),
            (
                elsewhere.Id,
                joined.GetProperty("new_account").GetString(),
                joined.GetProperty("download_last_count").GetInt32()
            )
        );
        // Each of the two kinds of save has its own row with its own level; byhand tells them
        // apart.
        var copies = (await elsewhere.Ask("user.getPlayerBigDataList")).GetProperty("list");
        Assert.Equal(
            [("32", 0), ("31", 1)],
            copies
                .EnumerateArray()
                .Select(c => (c.GetProperty("level").GetString()!, c.GetProperty("byhand").GetInt32()))
        );
        Assert.Equal(
            "new",
            (await elsewhere.Ask("user.getPlayerBigData", ("keys", "playerAllData")))
                .GetProperty("bigdata")
                .GetString()
        );
        Assert.Equal(
            pack,
            (await elsewhere.Ask("user.getPlayerBigData", ("keys", "playerAllDataByHand")))
                .GetProperty("bigdata")
                .GetString()
        );

        // Saves 0 and then 9, and the login below still reports 0: once the counter is used up,
        // the client can't raise it again.
        await elsewhere.Ask(
            "user.savePlayerData",
            ("keys", "download_last_count"),
            ("download_last_count", "0")
        );
        await elsewhere.Ask(
            "user.savePlayerData",
            ("keys", "download_last_count"),
            ("download_last_count", "9")
        );
        Assert.Equal(
            0,
            (await elsewhere.Login("brenmar_1", "secret", zone: "1"))
                .GetProperty("download_last_count")
                .GetInt32()
        );
    }

    /// <param name="first">
    /// "20 a.b" is a save with level 20 that was played in the sessions a and b. In "a*7", the session a has gone 7 steps.
    /// </param>
    /// <param name="kept">The level of the first save if the server keeps a copy of it.</param>
    [Theory]
    [InlineData("20 a", "21 a.b", "")]
    [InlineData("20 ", "20 ", "")] // an older version of the game, which doesn't note where the player has played
    [InlineData("20 a.b", "20 a.c", "20")]
    [InlineData("20 a", "19 a", "20")] // an older file of the save was put back
    [InlineData("20 ", "20 a", "20")]
    [InlineData("20 a*9", "20 a*9.b*1", "")]
    [InlineData("20 a*9", "20 a*3.b*1", "20")]
    public async Task A_copy_that_the_sender_has_not_seen_is_kept(string first, string second, string kept)
    {
        // A copy is kept when the second save doesn't build on the first. "21 a.b" contains the
        // session a of "20 a", so nothing is lost. "20 a.c" lacks the b of "20 a.b", so the first
        // is kept. "20 a*3.b*1" knows the session a only up to step 3, while the first save had
        // reached step 9, so that one is kept too.
        await using var servers = new TestServers();
        var ann = await servers.Join(await servers.Start());
        foreach (string save in new[] { first, second })
        {
            // "20 a*9.b*1" becomes level 20 and the sessions a*9 and b*1. In "20 " the second part
            // is empty, and removing empty entries turns it into a list without sessions.
            string[] parts = save.Split(' ');
            var sittings = new Sittings([
                .. parts[1].Split('.', StringSplitOptions.RemoveEmptyEntries).Select(Sitting.Read),
            ]);
            // The marks and steps of the sessions travel inside the save's text as two further
            // records, where the server reads them.
            string signs =
                $"@@@zd3_1@{Sittings.MarksKey}###{sittings.Marks}@@@zd3_1@{Sittings.EarlierKey}###{sittings.Steps}";
            // The save's short form is written into its first record, so that the test can
            // recognise later which of the two saves a copy holds.
            await ann.Ask(
                "user.savePlayerBigData",
                ("playerAllData", $"zd3_1@a###{save}{signs}"),
                ("level", parts[0])
            );
            // Gives the two saves different times. A kept copy is fetched by its time, so the
            // times have to be distinct.
            servers.Clock.Pass(seconds: 60);
        }
        var copies = (await ann.Ask("user.getPlayerBigDataList"))
            .GetProperty("kept")
            .EnumerateArray()
            .ToList();
        // Without a kept copy the joined text is empty, which matches the "" in the cases above.
        Assert.Equal(kept, string.Join(' ', copies.Select(copy => copy.GetProperty("level").GetString())));
        // Fetches the copy by the time given in the list and checks that it is the first save, the
        // one that was overwritten. The pattern matches a list of exactly one; the assertion
        // before it has already settled how many there are.
        if (copies is [var copy])
            Assert.StartsWith(
                $"zd3_1@a###{first}",
                (
                    await ann.Ask(
                        "user.getPlayerBigData",
                        ("keys", "keptData"),
                        ("made", $"{copy.GetProperty("updatedat")}")
                    )
                ).Show("bigdata")
            );
    }

    [Theory, MemberData(nameof(Engines))]
    public async Task Names_belong_to_one_player_of_a_zone(string engine)
    {
        await using var servers = new TestServers(engine);
        var server = await servers.Start(
            new ServerSettings { Zones = [new(Id: "1", "A"), new(Id: "2", "B")] }
        );
        // The same name is free again in another zone: Named would fail on its own assertion if
        // the second Ann were refused.
        await Named(servers, server, "Ann");
        await Named(servers, server, "Ann", zone: "2");
        // Cyrillic and Latin letters may be mixed in one name as long as it doesn't look like a
        // name that is already taken.
        var bob = await Named(servers, server, "ДимаPro");
        await Named(servers, server, "夕立10");
        // The first four look like a taken name or are equal to it: a Cyrillic A, full-width
        // letters, and katakana タ with l and O in place of 夕, 1 and 0. The others are empty,
        // contain characters that separate fields elsewhere, spell the NULL that stands for a
        // missing name, or are too long at 17 letters.
        foreach (
            string refused in new[]
            {
                "Ann",
                "Аnn", // its first character is Cyrillic
                "Ａｎｎ",
                "タ立lO",
                "",
                "a|b",
                "a#",
                "NULL",
                "x; DROP TABLE players",
                new string('a', 17),
            }
        )
            Assert.False(
                (await bob.Ask("user.savePlayerData", ("keys", "displayName"), ("displayName", refused)))
                    .GetProperty("ok")
                    .GetBoolean(),
                refused
            );
    }

    [Theory, MemberData(nameof(Engines))]
    public async Task Rankings_keep_the_best_of_each_player_in_his_zone(string engine)
    {
        await using var servers = new TestServers(engine);
        var server = await servers.Start(
            new ServerSettings { Zones = [new(Id: "1", "A"), new(Id: "2", "B")] }
        );
        var (ann, bob, far) = (
            await Named(servers, server, "Ann"),
            await Named(servers, server, "Bob"),
            await Named(servers, server, "Far", zone: "2")
        );

        // Writes a board as "place name value/second value" for each row, then a semicolon and the
        // asking player's own place. A player without an entry gets the JSON value false, which is
        // printed as "False".
        async Task<string> Board(Player player, string board, string length = "10")
        {
            var reply = await player.Ask("user.getRank", ("rankName", board), ("length", length));
            var rows = reply
                .GetProperty("rank")
                .EnumerateArray()
                .Select(r =>
                    $"{r.GetProperty("rankNum")} {r.GetProperty("displayName")} {r.GetProperty("rankValue")}/{r.GetProperty("rankValue2")}"
                );
            return $"{string.Join(", ", rows)}; {reply.GetProperty("myRankNo")}";
        }
        Task Report(Player player, string board, string value) =>
            player.Ask("user.updateRank", ("rankName", board), ("rankValue", value));

        // Bob's later 7 doesn't replace his 30, and Far's 99 is missing from the board because he
        // plays in zone 2.
        await Report(ann, "deep_hole", "12");
        await Report(bob, "deep_hole", "30");
        await Report(bob, "deep_hole", "7");
        await Report(far, "deep_hole", "99");
        Assert.Equal("1 Bob 30/0, 2 Ann 12/0; 2", await Board(ann, "deep_hole"));
        // The board across zones does include Far. Ann learns her place, 3, behind 99 and 30,
        // although a length of 1 returns only the first row.
        Assert.Equal("1 Far 99/0; 3", await Board(ann, "deep_hole_muli_server", length: "1"));

        // On a board of times the smaller value wins, both between a player's own reports (95
        // stays, 120 is ignored) and between players.
        await Report(ann, "ji_xian_time", "95");
        await Report(ann, "ji_xian_time", "120");
        await Report(bob, "ji_xian_time", "99");
        Assert.Equal("1 Ann 95/0, 2 Bob 99/0; 2", await Board(bob, "ji_xian_time"));

        // A chapter is sent as two numbers in one text. "2_7" is stored as 2 and 7, and with equal
        // first numbers the second decides.
        await Report(ann, "chapter", "2_7");
        await Report(bob, "chapter", "2_9");
        Assert.Equal("1 Bob 2/9, 2 Ann 2/7; 2", await Board(ann, "chapter"));

        // One report carries three values, separated by bars; the third one, 300000000, lands on
        // hp_rank.
        await Report(ann, "atk_def_hp_rank_val", "152|83|300000000");
        Assert.Equal("1 Ann 300000000/0; 1", await Board(ann, "hp_rank"));
        // This board is an exception: the latest value counts and not the best, so 400 replaces
        // 500. Far has no entry, hence the False.
        await Report(ann, "power_rank_1", "500");
        await Report(ann, "power_rank_1", "400");
        Assert.Equal("1 Ann 400/0; False", await Board(far, "power_rank_muli_server"));

        // Ann has no entry on power_rank_2, but she is first on power_rank_1, the board before it,
        // and lastMyRankNo gives that place.
        var second = await ann.Ask("user.getRank", ("rankName", "power_rank_2"), ("length", "1"));
        Assert.Equal(
            ("False", "1"),
            (second.GetProperty("myRankNo").ToString(), second.GetProperty("lastMyRankNo").ToString())
        );
        Assert.Equal(
            "False",
            (await ann.Ask("user.getRank", ("rankName", "ying_jiu_time"), ("length", "1")))
                .GetProperty("lastMyRankNo")
                .ToString()
        );
        // Fractions aren't kept: 12.5 appears as 12.
        await Report(ann, "boss_damage", "12.5");
        Assert.Equal("1 Ann 12/0; 1", await Board(ann, "boss_damage"));
        // An unknown board gives an empty list instead of an error. The same query as before then
        // shows that the SQL in the name has had no effect on the stored scores.
        Assert.Equal("; False", await Board(ann, "x'; DELETE FROM scores; --"));
        Assert.Equal("1 Ann 12/0; 1", await Board(ann, "boss_damage"));
    }

    [Theory, MemberData(nameof(Engines))]
    public async Task A_barred_player_is_hidden_until_he_may_come_back(string engine)
    {
        await using var servers = new TestServers(engine);
        var both = await servers.Gather("Ann", "Bob");
        var (ann, bob) = (both[0], both[1]);
        foreach (var (player, score) in new[] { (ann, "12"), (bob, "30") })
            await player.Ask("user.updateRank", ("rankName", "deep_hole"), ("rankValue", score));
        await ann.DoTo("user.sendFriendRequest", bob);
        await bob.DoTo("user.acceptFriendRequest", ann);
        // The starting point for the comparisons: Ann is second behind Bob's 30, he is her friend,
        // and he appears among the close players.
        Assert.Equal(("2", "Bob", "Bob"), await Seen());

        var told = new List<string>();
        // Starting a server writes its list of barred players into the shared data. "Eve" matches
        // nobody, so the host is told about that entry, and about that one alone.
        await servers.Start(new() { Barred = [bob.Id, "Eve"] }, tell: told.Add);
        Assert.Contains("\"Eve\"", Assert.Single(told));
        // Ann asks the server that was already running. With Bob hidden she moves up to first
        // place, and he is gone from both lists.
        Assert.Equal(("1", "", ""), await Seen());
        await bob.Login("brenmar_2", "secret", zone: "1"); // on a server that started before he was barred
        await bob.Ask("user.updateRank", ("rankName", "deep_hole"), ("rankValue", "31"));
        // A start without a list lifts the bar. The friendship is back without a new request, so
        // it was hidden and not deleted.
        await servers.Start();
        Assert.Equal(("2", "Bob", "Bob"), await Seen());

        // Looks at the three places where Ann could meet Bob: the ranking, her friends and the
        // players suggested to her. An empty text means that the list had no one in it.
        async Task<(string Place, string Friends, string Found)> Seen() =>
            (
                $"{(await ann.Ask("user.getRank", ("rankName", "deep_hole"), ("length", "5"))).GetProperty("myRankNo")}",
                string.Join(
                    ' ',
                    Names(await ann.Ask("user.getFriendList", ("random", "False"), ("rankCount", "40")))
                ),
                string.Join(' ', Names(await ann.Ask("user.getClosePlayers"), "rank"))
            );
    }

    [Fact]
    public async Task The_newest_friend_requests_come_first_and_refused_players_have_to_wait()
    {
        await using var servers = new TestServers();
        var all = await servers.Gather("Ann", "Bob", "Eve");
        // One second passes after each request, so that "newest first" has a definite answer.
        foreach (var player in all[1..])
        {
            await player.DoTo("user.sendFriendRequest", all[0]);
            servers.Clock.Pass(seconds: 1);
        }
        Assert.Equal(["Eve", "Bob"], await Asking());
        await all[0].DoTo("user.refuseFriendRequest", all[2]);
        // Eve's new request is answered as if it had been accepted, but it doesn't reach Ann. From
        // the reply Eve can't tell that she was refused.
        Assert.True(await all[2].Agrees("user.sendFriendRequest", ("userid", all[0].Id)));
        Assert.Equal(["Bob"], await Asking());
        // After a day the request gets through again, and being the newest it comes first.
        servers.Clock.Pass(days: 1);
        await all[2].DoTo("user.sendFriendRequest", all[0]);
        Assert.Equal(["Eve", "Bob"], await Asking());

        async Task<IEnumerable<string>> Asking() =>
            Names(await all[0].Ask("user.getFriendRequestList", ("rankCount", "40")));
    }

    [Theory, MemberData(nameof(Engines))]
    public async Task Friend_requests_and_visits_reach_the_other_player(string engine)
    {
        await using var servers = new TestServers(engine);
        var server = await servers.Start();
        var (ann, bob) = (await Named(servers, server, "Ann"), await Named(servers, server, "Bob"));
        // Ann isn't recommended to herself; the only other player is Bob.
        Assert.Equal(["Bob"], Names(await ann.Ask("user.getRecommendFriends"), "rank"));
        await ann.Ask("user.sendFriendRequest", ("userid", bob.Id));
        // Only the player who was asked can accept. Ann sent the request herself, and Bob has sent
        // none yet, so the answer is no.
        Assert.False(
            (await ann.Ask("user.acceptFriendRequest", ("userid", bob.Id))).GetProperty("ok").GetBoolean()
        );
        Assert.Equal(["Ann"], Names(await bob.Ask("user.getFriendRequestList", ("rankCount", "40"))));
        // Now there is a request in each direction. The loop accepts them from both sides and once
        // more, and each time the answer must be yes.
        await bob.Ask("user.sendFriendRequest", ("userid", ann.Id));
        foreach (var (one, other) in new[] { (bob, ann), (ann, bob), (bob, ann) })
            Assert.True(await one.Agrees("user.acceptFriendRequest", ("userid", other.Id)));
        // Becoming friends has also settled the crossed request, and Bob is listed once in spite
        // of the repeated acceptance.
        Assert.Empty(Names(await ann.Ask("user.getFriendRequestList", ("rankCount", "40"))));
        Assert.Equal(
            ["Bob"],
            Names(await ann.Ask("user.getFriendList", ("random", "False"), ("rankCount", "40")))
        );
        Assert.Empty(Names(await ann.Ask("user.getRecommendFriends"), "rank"));

        // Liking all friends and then Bob alone makes a single like in his notice. The second
        // notice is empty because reading it uses it up.
        await ann.Ask("user.batchLikeFriend");
        await ann.Ask("user.likeFriend", ("userid", bob.Id));
        Assert.Equal(["Ann"], Names(await bob.Ask("user.getNotice"), "friendLike"));
        Assert.Empty(Names(await bob.Ask("user.getNotice"), "friendLike"));

        // Bob needs an entry on the board before it can be liked there. Ann likes it twice, and it
        // counts once.
        await bob.Ask("user.updateRank", ("rankName", "chapter"), ("rankValue", "1_3"));
        for (int i = 0; i < 2; i++)
            await ann.Ask("user.like", ("userid", bob.Id), ("itemName", "chapter"));
        // The name sent with a visit also carries what was liked, after "@@", and reaches Bob
        // unchanged.
        await ann.Ask("user.visitPlayer", ("userid", bob.Id), ("displayName", "Ann@@like主线进度榜"));
        await ann.Ask("user.invitePlayer", ("userid", bob.Id), ("displayName", "Ann"));
        var board = await bob.Ask("user.getRank", ("rankName", "chapter"), ("length", "5"));
        Assert.Equal("1", board.GetProperty("rank")[0].GetProperty("like").GetString());
        Assert.Equal(["Ann@@like主线进度榜"], Names(board, "visitors"));
        Assert.Equal(["Ann"], Names(board, "invitees"));
        // Visitors are delivered once: on the second request the whole property is missing, not
        // just empty.
        Assert.False(
            (await bob.Ask("user.getRank", ("rankName", "chapter"), ("length", "5"))).TryGetProperty(
                "visitors",
                out _
            )
        );

        // A message goes to each other player once. Bob gets it on his first request and not on
        // the second, and Ann, who sent it, doesn't get it back.
        await ann.Ask("user.pushRollingNotification", ("type", "4"), ("message", $"4|{ann.Id}|Ann|0|0|hello"));
        Assert.Equal(
            1,
            (await bob.Ask("user.pullRollingNotification")).GetProperty("messages").GetArrayLength()
        );
        Assert.Equal(
            0,
            (await bob.Ask("user.pullRollingNotification")).GetProperty("messages").GetArrayLength()
        );
        Assert.Equal(
            0,
            (await ann.Ask("user.pullRollingNotification")).GetProperty("messages").GetArrayLength()
        );
    }

    [Theory, MemberData(nameof(Engines))]
    public async Task Each_mail_and_each_gift_code_is_paid_out_only_once(string engine)
    {
        await using var servers = new TestServers(engine);
        const string gold = "other2",
            coins = "other3";
        // Both codes have the same kind, "start". A player may use only one code of a kind, which
        // the loop over the reasons relies on.
        var server = await servers.Start(
            new ServerSettings
            {
                Mails = [new(Id: 1, "Hello", "text", [new(coins, 100)])],
                Codes =
                [
                    new("EMBER", Kind: "start", [new(gold, 5)]),
                    new("ASH", Kind: "start", [new(gold, 9)]),
                ],
            }
        );
        var ann = await servers.Join(server);
        Assert.Equal("1", (await ann.Ask("user.getNotice")).GetProperty("mail").GetString());
        // The notice shows 1 while the mail is waiting and 0 once it has been claimed. A second
        // claim is refused, so the reward can't be drawn twice.
        await ann.Ask("user.claimMail", ("keys", "mailId"), ("mailId", "1"));
        Assert.Equal(
            RefusalCode.NotAccepted,
            await ann.Refusal("user.claimMail", ("keys", "mailId"), ("mailId", "1"))
        );
        Assert.Equal("0", (await ann.Ask("user.getNotice")).GetProperty("mail").GetString());

        // Spaces around the code and its case don't matter: " ember " is found as EMBER and pays
        // 5.
        Assert.Equal(
            5,
            (await ann.Ask("user.useVerifyCode", ("code", " ember ")))
                .GetProperty("rewards")[0]
                .GetProperty("count")
                .GetInt32()
        );
        // Three failures with three reasons: a code that she has used, another code of a kind that
        // she has used, and one that doesn't exist.
        foreach (
            var (code, reason) in new[] { ("EMBER", "used"), ("ASH", "type_invalid"), ("SOOT", "invalid") }
        )
            Assert.Equal(
                reason,
                (await ann.Ask("user.useVerifyCode", ("code", code))).GetProperty("msg").GetString()
            );

        // Asks for order A1 as the given player. The answer is yes only between the payment being
        // marked and the goods being handed out.
        async Task<bool> IsPaid(Player player) =>
            (await player.Ask("user.pullChargeResult", ("orderNo", "A1"))).GetProperty("ok").GetBoolean();
        await ann.Ask(
            "user.pay",
            ("orderNo", "A1"),
            ("amount", "6"),
            ("status", "0"),
            ("productId", "p"),
            ("func", "1"),
            ("sub_func", "0")
        );
        Assert.False(await IsPaid(ann));
        // The first call changes the order and returns true. The second finds it already paid and
        // returns false, so a payment that is reported twice counts once.
        Assert.True(await server.MarkPaid(long.Parse(ann.Id), order: "A1"));
        Assert.False(await server.MarkPaid(long.Parse(ann.Id), order: "A1"));
        // An order number is valid only together with its player: a newcomer who asks for A1 gets
        // nothing from Ann's payment.
        Assert.False(await IsPaid(await servers.Join(server)));
        Assert.True(await IsPaid(ann));
        await ann.Ask("user.pay", ("orderNo", "A1"), ("status", "2")); // status 2 means that the goods were handed out
        Assert.False(await IsPaid(ann));
    }

    [Theory, MemberData(nameof(Engines))]
    public async Task Many_players_save_at_once_on_two_servers(string engine)
    {
        await using var servers = new TestServers(engine);
        GameServer[] both = [await servers.Start(), await servers.Start()];
        var players = new List<Player>();
        // Players join one by one and alternate between the servers, six on each, so that both
        // write to the same data at the same time.
        for (int i = 0; i < 12; i++)
            players.Add(await servers.Join(both[i % 2]));
        await Parallel.ForEachAsync(
            players,
            async (player, _) =>
            {
                for (int i = 1; i <= 15; i++)
                {
                    // Each player reports 1 to 15 in rising order and writes a log entry each
                    // time. That makes 360 writes, and a single one lost or refused because of a
                    // conflict would show up here or in the board.
                    await player.Ask("user.updateRank", ("rankName", "deep_hole"), ("rankValue", $"{i}"));
                    await player.Ask("user.operationlog", ("key", "gold"), ("value", $"{i}"));
                }
            }
        );
        var board = await players[0].Ask("user.getRank", ("rankName", "deep_hole"), ("length", "50"));
        Assert.All(
            board.GetProperty("rank").EnumerateArray(),
            row => Assert.Equal(15, row.GetProperty("rankValue").GetInt32())
        );
        // Assert.All also passes on an empty list, so the number of rows has to be checked as
        // well. The length of 50 leaves room for all twelve.
        Assert.Equal(12, board.GetProperty("rank").GetArrayLength());
    }

    [Theory, MemberData(nameof(Engines))]
    public async Task A_step_that_runs_once_per_transaction_runs_again_after_a_rollback(string engine)
    {
        await using var servers = new TestServers(engine);
        using var store = servers.Open();
        // Begin draws 1 inside the attempt, and the exception rolls that back. Afterwards it must
        // run again and draws 1 anew, its second call returns the remembered 1, and the plain call
        // draws 2: together 4. If the remembered value outlived the rollback, the number would not
        // be drawn again and the sum would be 1 + 1 + 1 = 3.
        long last = await store.Work(session =>
        {
            long Begin() => session.OncePerTransaction("begin", () => session.NextNumber("test"));
            session.Attempt<InvalidOperationException>(() =>
                throw new InvalidOperationException($"{Begin()}")
            );
            return Begin() + Begin() + session.NextNumber("test");
        });
        Assert.Equal(1 + 1 + 2, last);
    }

    [Theory, MemberData(nameof(Engines))]
    public async Task A_zone_s_first_day_is_that_of_its_first_player(string engine)
    {
        await using var servers = new TestServers(engine);
        // Whole days since the zone's start, counted from 1: on the day of the start itself the
        // division gives 0 and the result is 1.
        long DayOf(JsonElement login) =>
            (servers.Clock.Seconds - login.GetProperty("serverStartat").GetInt64()) / Calendar.OneDay + 1;

        var server = await servers.Start();
        // Three days go by before anyone plays. They must not count, so the first login is still
        // on day 1.
        servers.Clock.Pass(days: 3);
        var ann = new Player(server.Address);
        Assert.Equal(1, DayOf(await ann.Login("brenmar_ann", "secret", zone: "1")));
        servers.Clock.Pass(days: 3);
        // Another start must not move the stored first day. Three days after the first login it is
        // therefore day 4.
        await servers.Start();
        Assert.Equal(4, DayOf(await ann.Login("brenmar_ann", "secret", zone: "1")));
    }

    [Fact]
    public void A_damaged_file_is_named_and_left_alone()
    {
        string path = Path.GetTempFileName();
        // 9,000 times the letter x is no database. Opening it must fail with the path in the
        // message, and the unchanged length shows that no new database was written over it.
        File.WriteAllText(path, new string('x', 9000));
        Assert.Contains(path, Assert.Throws<InvalidDataException>(() => new Database(path)).Message);
        Assert.Equal(9000, new FileInfo(path).Length);
        File.Delete(path);
    }
}
