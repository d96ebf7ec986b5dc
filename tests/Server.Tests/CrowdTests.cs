/*
 * Puts 1300 players straight into the store and then checks which places and neighbours the
 * servers tell Ann, who asks through ordinary requests. The expected numbers follow from the
 * integer divisions in the insert loop, so the loop and the asserts must change together. The
 * steps also build on each other, because Ann's last reported depth decides her place.
 */
using EmberWilds.Server.Calls;
using EmberWilds.Server.Social;

namespace EmberWilds.Server.Tests;

/// <summary>Tests answers that the server computes in another way when there are many players.</summary>
public class CrowdTests
{
    public static TheoryData<string> Engines => TestServers.Engines;

    [Theory, MemberData(nameof(Engines))]
    public async Task The_server_finds_places_far_down_a_ranking_and_players_of_a_similar_level(string engine)
    {
        await using var servers = new TestServers(engine);
        var ann = (await servers.Gather("Ann"))[0];
        using var store = servers.Open();
        void Report(Store.Session session, long player, int depth) =>
            Scores.Report(new Actor(session, new(), servers.Clock.Seconds, player), "deep_hole", $"{depth}");
        await store.Work(session =>
        {
            // Integer division gives eight neighbouring numbers the same level and a hundred the
            // same score: player 232 gets level 30 and score 3.
            for (int id = 1; id <= 1300; id++)
            {
                session.Run(
                    $"""
                    INSERT INTO players(id, account, zone, name, level, registered, seen, downloads, downloads_week, heard)
                    VALUES({id}, {-id}, '1', '', {1 + id / 8}, 0, 0, 0, 0, 0)
                    """
                );
                Report(session, id, 1 + id / 100);
            }
        });
        async Task<string> PlaceWith(int depth)
        {
            await ann.Ask("user.updateRank", ("rankName", "deep_hole"), ("rankValue", $"{depth}"));
            return (await ann.Ask("user.getRank", ("rankName", "deep_hole"), ("length", "1"))).Show(
                "myRankNo"
            );
        }

        async Task AwaitPlace(int depth, string place)
        {
            // The full count comes some time after a request, so the place is asked for up to 300
            // times, 0.1 seconds apart.
            servers.Clock.Pass(hours: 1);
            for (int tries = 0; tries < 300 && await PlaceWith(depth) != place; tries++)
                await Task.Delay(100);
            Assert.Equal(place, await PlaceWith(depth));
        }

        Assert.Equal("501", await PlaceWith(depth: 0)); // a request counts 500 places; the rest is counted later
        await AwaitPlace(depth: 0, place: "1301");
        await store.Work(session => Report(session, player: 1, depth: 99));
        // Players 400 to 1300 have 5 or more, which makes 901; player 1 with his new 99 and Ann
        // herself add one each. Equal scores thus stand before hers.
        await AwaitPlace(depth: 5, $"{901 + 1 + 1}");
        Assert.Equal(
            [$"{501 + 1 + 1}", $"{401 + 1 + 1}"],
            [await PlaceWith(depth: 9), await PlaceWith(depth: 10)]
        );

        var levels = (await ann.Ask("user.getClosePlayers")).Show("rank", "rankValue");
        // Players 232 to 239 are the eight at level 30.
        Assert.Equal(Enumerable.Repeat("30", 8), levels[..8]);
        Assert.Equal(["29", "31"], levels[8..].Distinct().Order());
    }
}
