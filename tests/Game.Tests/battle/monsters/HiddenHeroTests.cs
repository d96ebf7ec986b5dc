using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class HiddenHeroTests
{
    [Theory]
    [InlineData("lin_di_boss_2")]
    [InlineData("lin_di_boss_5")]
    public void A_boss_whose_blow_carries_him_over_the_hero_lets_him_be_seen(string record)
    {
        const float firstBlowSeconds = 12,
            fadeSeconds = 0.2f;
        using var session = new Session(Account.Mid);
        var boss = new Arena(session).ReleaseBoss(record, new(2.2f, 0.3f));
        long health = session.Player.Health;
        session.RunUntil(() => boss.isAttacking && session.Player.Health < health, firstBlowSeconds);
        session.Run(fadeSeconds);
        Assert.NotNull(boss.sp.Thin);
    }
}
