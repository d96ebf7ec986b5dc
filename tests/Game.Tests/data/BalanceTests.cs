using Balance;
using Engine;

namespace EmberWilds.Tests;

public sealed class BalanceTests : IDisposable
{
    private readonly Statics _before = new(typeof(GameWorld).Assembly);

    public void Dispose() => _before.Reset();

    /// <summary>A change of gear, pets or growth that leaves the monsters behind shows here first; docs/data.md says how to mend it.</summary>
    [Fact]
    public void The_usual_player_is_a_match_for_the_monsters_of_every_level()
    {
        var plan = new Plan();
        var fights = new[] { 1, 5, 10, 20, 40, 60, 90, 120, 160, 200, 240 }
            .Select(level => new Fight(plan, level))
            .ToList();
        Assert.All(fights, f => Assert.InRange(f.Shots, 2.5, 7));
        Assert.All(fights, f => Assert.InRange(f.HitsToDie, 9, 40));
        Assert.Equal(fights.OrderBy(f => f.Power), fights);
    }
}
