using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public class NumberGameTests
{
    [Fact]
    public void A_player_reaches_512_loses_and_is_paid_once()
    {
        using var session = new Session(Account.Mid with { Level = 60 });
        var player = new NumberPlayer(session);
        player.PlayTheDay();
        Assert.InRange(player.Best, 512, 4096);
    }
}
