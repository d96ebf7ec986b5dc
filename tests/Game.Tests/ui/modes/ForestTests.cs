/*
 * Checks the forest trail, where seven guardians are fought one after another over several days.
 * ForestTrail is tested as plain arithmetic on the day and the guardians' health, and the last
 * reward is tested in a running session that has already won the trail.
 */
using EmberWilds.Rehearsal;
using static EmberWilds.Clearing;

namespace EmberWilds.Tests;

public class ForestTests
{
    /// <summary>
    /// Health runs from 1 for an unhurt guardian to 0 for a beaten one, and index 0 belongs to day
    /// 1. On day 3 with the first guardian at .35, clearing 1 is ready, 2 and 3 are barred by it,
    /// and 4 opens tomorrow.
    /// </summary>
    [Theory]
    [InlineData(
        3,
        new float[] { .35f, 1, 1, 1, 1, 1, 1 },
        new[] { Ready, Barred, Barred, Tomorrow, Later, Later, Later }
    )]
    [InlineData(
        2,
        new float[] { 0, 0, 1, 1, 1, 1, 1 },
        new[] { Passed, Passed, Tomorrow, Later, Later, Later, Later }
    )]
    [InlineData(
        6,
        new float[] { 0, 0, .2f, 1, 1, 1, 1 },
        new[] { Passed, Passed, Ready, Barred, Barred, Barred, Tomorrow }
    )]
    [InlineData(
        9,
        new float[] { 0, 0, 0, 0, 0, 0, 1 },
        new[] { Passed, Passed, Passed, Passed, Passed, Passed, Ready }
    )]
    public void A_clearing_opens_on_its_day_if_the_earlier_guardians_are_beaten(
        int days,
        float[] health,
        Clearing[] expected
    )
    {
        Assert.Equal(
            expected,
            Enumerable.Range(1, health.Length).Select(day => ForestTrail.StateOf(day, days, health))
        );
        Assert.Equal(
            expected.Contains(Tomorrow) && !expected.Contains(Ready),
            ForestTrail.WaitsForTomorrow(days, health)
        );
    }

    [Fact]
    public void The_last_reward_of_the_forest_is_given_once_and_the_trail_begins_anew_the_next_day()
    {
        var way = Ways.Find("forest.won")!;
        using var session = new Session(way.Setup);
        way.Walk(session);
        session.Tap("forstLastRewardBtn");
        // The second tap must not give a second piece.
        session.Tap("forstLastRewardBtn");
        Assert.Equal(1, RedPieces());

        session.Restart();
        Assert.True(Registry.Account.IsForestRewardTaken);
        session.Restart(away: TimeSpan.FromDays(1));
        // The trail starts again only after the new day has been noticed, so the test waits for
        // day 1 before it looks at health and fights.
        session.RunUntil(() => Registry.Account.ForestDay == 1);
        Assert.Equal(
            (1f, 3, false),
            (
                Registry.Account.ForestBossHealth[6],
                Registry.Account.ForestFightsLeft,
                Registry.Account.IsForestRewardTaken
            )
        );

        int RedPieces() =>
            session.Player.Bag.Items.Count(item =>
                item.Record is { type: ItemKind.Equipment, rarity: Rarity.Red }
            );
    }
}
