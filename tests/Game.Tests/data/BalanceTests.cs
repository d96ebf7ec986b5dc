/*
 * Works out fights between the usual player and the monsters at rising levels and checks that
 * their length, danger and dodging stay within set ranges. Working them out touches static state
 * of the game, so that state is kept before the test and put back after it.
 */
using Balance;
using Engine;

namespace EmberWilds.Tests;

public sealed class BalanceTests : IDisposable
{
    private readonly Statics _before = new(typeof(GameWorld).Assembly);

    public void Dispose() => _before.Reset();

    /// <summary>docs/data.md says how to mend a failure of this test.</summary>
    [Fact]
    public void The_usual_player_is_a_match_for_the_monsters_of_every_level()
    {
        var plan = new Plan();
        List<Fight> alone = [.. new[] { 1, 5, 10, 20, 40, 60 }.Select(level => new Fight(plan, level))],
            withAllies = [.. new[] { 90, 120, 160, 200, 240 }.Select(level => new Fight(plan, level))];
        // Up to level 60 the player fights alone. From level 90 on, fights may take more shots and
        // he may fall after fewer hits.
        Assert.All(alone, f => Assert.InRange(f.Shots, 2.5, 11));
        // The player survives more hits at level 1 than later
        Assert.InRange(alone[0].HitsToDie, 25, 35);
        Assert.All(alone.Skip(1), f => Assert.InRange(f.HitsToDie, 5.5, 25));
        Assert.All(withAllies, f => Assert.InRange(f.Shots, 8, 28));
        Assert.All(withAllies, f => Assert.InRange(f.HitsToDie, 3.5, 10));
        Fight[] climb = [.. alone, .. withAllies];
        Assert.All(climb, f => Assert.InRange(f.DodgedShare, 0, 0.04));
        Assert.All(climb, f => Assert.InRange(f.DodgedShareOfNimble, 0.001, 0.16));
        // Power must not drop from one level to the next. Equal neighbours pass, because the sort
        // keeps their order.
        Assert.Equal(climb.OrderBy(f => f.Power), climb);
    }
}
