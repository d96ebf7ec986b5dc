using System.Numerics;
using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class HiddenStrikerTests
{
    [Theory]
    [InlineData(Difficulty.Merciless, true, false)]
    [InlineData(Difficulty.Merciless, false, false)]
    [InlineData(Difficulty.Purgatory, true, true)]
    [InlineData(Difficulty.Purgatory, false, true)]
    public void In_later_fights_a_monster_is_seen_before_sparks_and_other_monsters_until_its_blow(
        int difficulty,
        bool areSparks,
        bool isSeen
    )
    {
        const float largeSpark = 60_000,
            fadeSeconds = 0.2f;
        using var session = new Session(Account.Mid);
        var arena = new Arena(session);
        var monster = arena.Release("peopleA", new(0.5f, 0));
        var other = areSparks ? null : arena.Release("peopleA", new(0.5f, -0.1f));
        other?.disableAi();
        session.Player.setCurDifficult(difficulty);
        var strikers = Registry.Hero.Object.AllBelow<StrikersInFront>().Single();
        session.BeforeFrame += () =>
        {
            if (other != null)
                other.Position = monster.Position - new Vector2(0, 0.05f);
            for (int i = 0; i < 10 && areSparks; i++)
                session.World.Clutter.Add(monster.Middle.Position, largeSpark);
            session.World.Clutter.Settle();
        };
        session.RunUntil(() => monster.WindsUp);
        session.Run(fadeSeconds);
        Assert.Equal(isSeen ? Pass.Over : Pass.None, strikers.Passes);

        session.RunUntil(() => !monster.WindsUp);
        session.Run(fadeSeconds);
        Assert.Equal(Pass.None, strikers.Passes);
    }
}
