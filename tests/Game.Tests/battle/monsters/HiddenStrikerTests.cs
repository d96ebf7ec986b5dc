using EmberWilds.Rehearsal;
using Engine;

namespace EmberWilds.Tests;

public sealed class HiddenStrikerTests
{
    [Theory]
    [InlineData(Difficulty.Merciless, false)]
    [InlineData(Difficulty.Purgatory, true)]
    public void In_later_fights_a_monster_is_seen_before_the_sparks_until_its_blow(int difficulty, bool isSeen)
    {
        const float largeSpark = 60_000,
            fadeSeconds = 0.2f;
        using var session = new Session(Account.Mid);
        var monster = new Arena(session).Release("peopleA", new(0.5f, 0));
        session.Player.setCurDifficult(difficulty);
        var strikers = Registry.Hero.Object.AllBelow<StrikersInFront>().Single();
        session.BeforeFrame += () =>
        {
            for (int i = 0; i < 10; i++)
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
