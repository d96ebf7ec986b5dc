using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public class NumberGameTests
{
    [Fact]
    public void A_player_reaches_512_loses_and_is_paid_once()
    {
        using var session = new Session(Ways.Visitor);
        new NumberPlayer(session).PlayTheDay();
    }
}
