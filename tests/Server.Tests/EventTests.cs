/*
 * Moves the test clock through the calendar of contests, hunts, gift rounds and supplies and
 * checks what the server accepts and announces at each point. Scores go in through Report, whose
 * result says whether the board was open, and come back through Board as lines in the server's
 * order. Time moves by Clock.Pass, or a server is started with a later FirstDay, so the order of
 * passes and requests within a test is part of what it checks. Many tests run once for each engine
 * in TestServers.Engines.
 */
using System.Text.Json;

namespace EmberWilds.Server.Tests;

/// <summary>Each test begins at noon on 1 March 2027.</summary>
public class EventTests
{
    public static TheoryData<string> Engines => TestServers.Engines;

    /// <summary>
    /// Gives false when the server refuses the score, which the tests use to tell an open board
    /// from a closed one.
    /// </summary>
    private static Task<bool> Report(Player player, string board, int value) =>
        player.Agrees("user.updateRank", ("rankName", board), ("rankValue", $"{value}"));

    private static async Task<string[]> Board(Player player, string board) =>
        (await player.Ask("user.getRank", ("rankName", board))).Show("rank", "displayName rankValue");

    private const string HuntDay = "1",
        RestDay = "2";

    /// <summary>
    /// Fails if the answer has no "hunting" part. The tests send HuntDay while a hunt is on and
    /// RestDay on the day after it.
    /// </summary>
    private static async Task<JsonElement> Hunting(Player player, int hunt, string status = HuntDay) =>
        (
            await player.Ask(
                "user.getHuntingInfo",
                ("rank_name", $"hunting_rank_{hunt}"),
                ("hunting_status", status)
            )
        ).GetProperty("hunting");

    [Theory, MemberData(nameof(Engines))]
    public async Task A_round_takes_scores_from_its_first_second_to_its_last(string engine)
    {
        const string board = "lottery_rank_20270304";
        await using var servers = new TestServers(engine);
        var all = await servers.Gather("Ann", "Bob", "Cat");
        var (ann, bob, cat) = (all[0], all[1], all[2]);
        // From noon on 1 March this leads to 23:59:59 on 3 March, one second before the round
        // whose id is 20270304.
        servers.Clock.Pass(days: 2, hours: 12, seconds: -1);
        Assert.False(await Report(ann, board, 900));
        Assert.False(
            (await ann.Ask("game.getLotteryRankReward", ("id", "20270304"))).TryGetProperty("rank", out _)
        );

        servers.Clock.Pass(seconds: 1);
        Assert.Equal("20270304", (await ann.Ask("game.getLottery")).Show("id"));
        await Report(ann, board, 50);
        // The later report replaces the earlier one even though it is lower, so the final board
        // shows 20 for Ann. Cat's 0 doesn't bring her onto the board.
        await Report(ann, board, 20);
        await Report(cat, board, 0);

        // Now it is 23:59:59 on 10 March, the last second of the seven days. One second later
        // scores are refused, but the board can still be read.
        servers.Clock.Pass(days: 7, seconds: -1);
        Assert.True(await Report(bob, board, 30));
        servers.Clock.Pass(seconds: 1);
        Assert.False(await Report(ann, board, 900));
        Assert.False((await ann.Ask("game.getLottery")).TryGetProperty("title", out _));
        Assert.Equal(["Bob 30", "Ann 20"], await Board(cat, board));
    }

    [Theory]
    [InlineData(290, '0')] // 16 December
    [InlineData(292, '1')] // 18 December
    [InlineData(306, '0')] // 1 January
    public async Task The_server_announces_the_Christmas_guest_of_the_camp_only_in_the_last_days_of_the_year(
        int daysLater,
        char comes
    )
    {
        await using var servers = new TestServers();
        var ann = await servers.Join(await servers.Start(new()));
        servers.Clock.Pass(days: daysLater);
        // The guest is told by the first character alone; the rest of the value isn't checked
        // here.
        Assert.Equal(comes, (await ann.Ask("user.getNotice")).Show("real_set_1")[0]);
    }

    [Theory]
    [InlineData(1, "fun_rank_1")]
    [InlineData(2, "fun_rank_2")]
    [InlineData(4, "hunting_rank_1_2")]
    [InlineData(5, "fun_rank_3")]
    [InlineData(6, "hunting_rank_2_1")]
    public async Task Only_the_contest_of_the_day_takes_scores(int day, string open)
    {
        await using var servers = new TestServers();
        var ann = await servers.Join(await servers.Start(new() { FirstDay = day }));
        // Includes names that are open on none of the tested days, such as number 0 and a hunt
        // without its day.
        string[] boards =
        [
            "fun_rank_0",
            "fun_rank_1",
            "fun_rank_2",
            "fun_rank_3",
            "hunting_rank_0_1",
            "hunting_rank_1",
            "hunting_rank_1_2",
            "hunting_rank_1_3",
            "hunting_rank_2_1",
        ];
        // Pairing the result with the board's name makes a failure say which board was wrongly
        // open or closed.
        foreach (string board in boards)
            Assert.Equal((board, board == open), (board, await Report(ann, board, 5)));
    }

    /// <summary>The rankings of weeks and seasons take no more scores once they are over.</summary>
    [Theory]
    [InlineData(7, "new_server_score power_rank_1 season_level_1 b_floor_level_1")]
    [InlineData(8, "new_server_score_2 power_rank_1 season_level_1 b_floor_level_1")]
    [InlineData(15, "power_rank_2 season_level_1 b_floor_level_1")]
    [InlineData(38, "power_rank_4 season_level_2 b_floor_level_2")]
    public async Task Only_the_rankings_of_this_season_take_scores(int day, string open)
    {
        await using var servers = new TestServers();
        var ann = await servers.Join(await servers.Start(new() { FirstDay = day }));
        var taken = new List<string>();
        string[] boards = ["new_server_score", "new_server_score_2"];
        string[] numbered = ["power_rank_", "season_level_", "b_floor_level_"];
        // Goes through all four numbers of one name before the next name. The accepted boards are
        // collected in this order, and the expected string has to follow it.
        foreach (
            string board in boards.Concat(numbered.SelectMany(_ => "1234", (name, number) => name + number))
        )
            if (await Report(ann, board, 5))
                taken.Add(board);
        Assert.Equal(open, string.Join(' ', taken));
    }

    [Theory, MemberData(nameof(Engines))]
    public async Task Hunters_of_similar_level_are_put_into_groups_of_ten_even_if_they_come_at_the_same_time(
        string engine
    )
    {
        await using var servers = new TestServers(engine);
        var all = await servers.Gather(24);
        await all[0].Ask("user.savePlayerData", ("keys", "level"), ("level", "70"));
        servers.Clock.Pass(days: 2);
        var seats = await Task.WhenAll(all.Select(hunter => Hunting(hunter, hunt: 1)));
        // The hunter of level 70 is alone in his group, and the other 23 fill two groups of ten
        // and one of three.
        Assert.Equal(
            [1, 3, 10, 10],
            seats.CountBy(seat => seat.Show("group")).Select(group => group.Value).Order()
        );
        // Asking again must return the seat already given and not assign a new one.
        Assert.Equal(seats[5].Show("group"), (await Hunting(all[5], hunt: 1)).Show("group"));
    }

    [Theory, MemberData(nameof(Engines))]
    public async Task After_a_hunt_each_player_hears_his_own_place_and_that_of_his_guild(string engine)
    {
        const string places = "lastHuntingRankNo lastGuildHuntingRankNo lastGroupHuntingRankNo";
        await using var servers = new TestServers(engine);
        var all = await servers.Gather("Ann", "Bob", "Cat", "Dan");
        var (ann, bob, cat, dan) = (all[0], all[1], all[2], all[3]);
        // The high level keeps Cat out of the group of Ann and Bob, so her 40 counts in the
        // ranking of all players but not in theirs.
        await cat.Ask("user.savePlayerData", ("keys", "level"), ("level", "70"));
        await ann.FoundGuild("Lamp");
        string moles = await cat.FoundGuild("Moles");
        servers.Clock.Pass(days: 3);
        // Ann's two scores are added up: 5 + 6 gives the 11 on the group's board.
        await ann.Hunt(contestAndDay: "1_1", score: 5);
        await ann.Hunt(contestAndDay: "1_2", score: 6);
        await bob.Hunt(contestAndDay: "1_2", score: 20);
        await cat.Hunt(contestAndDay: "1_2", score: 40);
        string group = (await Hunting(ann, hunt: 1)).Show("group");
        // The ranking's name ends with a season, here 0 for none
        Assert.Equal(["Bob 20", "Ann 11"], await Board(ann, $"group_hunting_rank_1_{group}_0"));
        Assert.Empty(await Board(ann, "group_hunting_rank_1_-1_1"));
        await Report(bob, "power_rank_1", 4_200);
        // With season 1 at the end of the name, rankValue2 carries the score from power_rank_1:
        // 4200 for Bob, and 0 for Ann, who has reported none.
        var withPower = await ann.Ask("user.getRank", ("rankName", $"group_hunting_rank_1_{group}_1"));
        Assert.Equal(["Bob 4200", "Ann 0"], withPower.Show("rank", "displayName rankValue2"));

        servers.Clock.Pass(days: 1);
        await dan.Apply(moles);
        // Dan hasn't hunted, and he joined the Moles only after the hunt, so their place isn't
        // his.
        Assert.Equal("0 0 0", (await Hunting(dan, hunt: 1, RestDay)).Show(places));
        // Ann's 11 is third behind 40 and 20, her guild is second behind the Moles, and she is
        // second to Bob in the group.
        Assert.Equal("3 2 2", (await Hunting(ann, hunt: 1, RestDay)).Show(places));
        servers.Clock.Pass(days: 1);
        // On the first day of the next hunt the places are still those of the last one. Bob is
        // second of all and first in his group, and the 0 stands for having no guild.
        Assert.Equal("2 0 1", (await Hunting(bob, hunt: 2)).Show(places));
    }

    [Theory, MemberData(nameof(Engines))]
    public async Task Only_players_who_have_signed_up_for_supplies_today_are_named(string engine)
    {
        await using var servers = new TestServers(engine);
        var all = await servers.Gather("Ann", "Bob", "Cat");
        var (ann, bob, cat) = (all[0], all[1], all[2]);
        await ann.Ask("material.join");
        await bob.Ask("material.join");
        servers.Clock.Pass(days: 1);
        await bob.Ask("material.join");
        await bob.Ask("material.join");
        // Ann signed up only the day before, so she is left out. Bob signed up twice today but is
        // named once.
        Assert.Equal("""["Bob"]""", (await cat.Ask("material.getRandUsers", ("length", "50"))).Show("users"));
        // The clock has moved by whole days since noon, so ten hours more lead to 22:00.
        long tenInTheEvening = servers.Clock.GetUtcNow().AddHours(10).ToUnixTimeSeconds();
        Assert.Equal($"{tenInTheEvening}", (await cat.Ask("material.getReceiveTime")).Show("receive_time"));
    }

    [Fact]
    public async Task The_gifts_of_a_round_keep_their_order_across_the_new_year()
    {
        await using var servers = new TestServers();
        servers.Clock.Pass(days: 304); // 30 December
        var ann = await servers.Join(await servers.Start(new() { FirstDay = 4 }));
        // The whole list is compared here: on 30 December it stops with the last day of the year.
        Assert.Equal(
            ["gift1 12.30", "gift2 12.31"],
            (await ann.Ask("game.getLottery")).Show("gifts", "key date")
        );
        servers.Clock.Pass(days: 2);
        // On 1 January the days of gift1 and gift2 are over, and both now show the current day, as
        // gift3 does on its own day. Dates of December would otherwise stand before those of
        // January with a higher month.
        Assert.Equal(
            ["gift1 1.1", "gift2 1.1", "gift3 1.1", "gift4 1.2"],
            (await ann.Ask("game.getLottery")).Show("gifts", "key date")[..4]
        );
    }

    [Theory, MemberData(nameof(Engines))]
    public async Task A_tester_has_the_testers_title_and_gets_his_refund_once(string engine)
    {
        await using var servers = new TestServers(engine);
        var server = await servers.Start(new() { Testers = [new("brenmar_ann", Refund: 120)] });
        var (ann, bob) = (new Player(server.Address), await servers.Join(server));
        Assert.Equal("120", (await ann.Login("brenmar_ann", "secret", zone: "1")).Show("order_refund_price"));
        Assert.Equal((true, false), (await ann.Agrees("user.getFlag"), await bob.Agrees("user.getFlag")));
        // All of Ann's connections claim the refund at the same time, and exactly one of them may
        // succeed. After that the login no longer mentions a refund.
        var codes = await Task.WhenAll(
            servers.Everywhere(ann, connections: 4).Select(same => same.Code("user.updateOrderRefundStatus"))
        );
        Assert.Single(codes, GuildPlay.Done);
        Assert.False(
            (await ann.Login("brenmar_ann", "secret", zone: "1")).TryGetProperty("order_refund_price", out _)
        );
    }
}
