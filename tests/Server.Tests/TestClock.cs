namespace EmberWilds.Server.Tests;

/// <summary>A clock that stands at a Monday's noon in the game's time until a test moves it.</summary>
public sealed class TestClock : TimeProvider
{
    private DateTimeOffset _now = new(2027, 3, 1, 4, 0, 0, TimeSpan.Zero);

    public long Seconds => _now.ToUnixTimeSeconds();

    public override DateTimeOffset GetUtcNow() => _now;

    public void Pass(int days = 0, int hours = 0, int seconds = 0) =>
        _now += new TimeSpan(days, hours, 0, seconds);
}
