using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class ShooterTests
{
    [Theory]
    [InlineData("police")]
    [InlineData("robot1")]
    public void Nobody_takes_aim_from_off_the_screen(string kind)
    {
        using var session = new Session(Account.Camp);
        var shooter = new Arena(session).Release(kind, new(0, 2.4f)); // within its range, but above the upper edge
        Assert.False(shooter.IsOnScreen);
        session.RunUntil(() => shooter.isAttacking);
        Assert.True(shooter.IsOnScreen);
    }
}
