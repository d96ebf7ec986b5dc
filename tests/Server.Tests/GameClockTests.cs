namespace EmberWilds.Server.Tests;

public class GameClockTests
{
    /// <param name="machine">What the machine's clock shows at each start, in days since the first one.</param>
    /// <param name="told">What the server tells the game at each of these starts.</param>
    [Theory]
    [InlineData("0 4 44 444", "0 4 44 444")]
    [InlineData("0 -2000 1", "0 0 1")]
    [InlineData("0 -2000 -1999 -2000 5", "0 0 1 1 5")]
    [InlineData("0 3 1 2 3 4 5 6", "0 3 3 3.5 4 4.5 5 6")] // the clock was ahead, and the server's time runs at half speed until the clock has caught up
    [InlineData("0 2000 1 2 5", "0 2000 2000 2001 2004")] // the clock was years ahead, and the server's time goes on from there
    [InlineData("0 100 1 41", "0 100 100 130")] // the clock is far behind the told time, so only 30 of the 40 days count
    [InlineData("0 -20 -19 1.5", "0 0 1 1.5")]
    public async Task Time_never_goes_back(string machine, string told)
    {
        await using var servers = new TestServers();
        await servers.Join(await servers.Start());
        using var store = servers.Open();
        long first = servers.Clock.Seconds;
        var heard = new List<double>();
        foreach (double day in machine.Split(' ').Select(double.Parse))
        {
            servers.Clock.Pass(seconds: (int)(first + day * Calendar.OneDay - servers.Clock.Seconds));
            await store.Work(session =>
            {
                var clock = GameClock.Load(session, servers.Clock);
                heard.Add((double)(clock.Now() - first) / Calendar.OneDay);
                clock.Note(session);
            });
        }
        Assert.Equal(told.Split(' ').Select(double.Parse), heard);
    }

    [Theory, MemberData(nameof(TestServers.Engines), MemberType = typeof(TestServers))]
    public async Task A_server_that_starts_in_1970_changes_no_dates(string engine)
    {
        await using var servers = new TestServers(engine);
        var ann = await servers.Join(await servers.Start());
        async Task<string> Dates(GameServer server) =>
            (await new Player(server.Address).Login("brenmar_1", "secret", zone: "1")).Show(
                "register_time serverStartat regionStartat time"
            );

        string before = await Dates(await servers.Start());
        int years = (int)servers.Clock.Seconds;
        servers.Clock.Pass(seconds: -years);
        var server = await servers.Start();
        Assert.Equal(before, await Dates(server));
        servers.Clock.Pass(seconds: years);
        Assert.Equal(before, await Dates(server));
    }

    [Fact]
    public async Task Dates_are_moved_when_a_clock_that_stood_in_2020_is_set_right()
    {
        await using var servers = new TestServers();
        servers.Clock.Pass(days: -2600);
        await servers.Join(await servers.Start());
        async Task<string> Days(GameServer server)
        {
            var login = await new Player(server.Address).Login("brenmar_1", "secret", zone: "1");
            var first = login.Show("register_time serverStartat regionStartat").Split(' ').Select(long.Parse);
            long today = Calendar.Day(servers.Clock.Seconds);
            return string.Join(' ', first.Select(time => today - Calendar.Day(time) + 1));
        }

        servers.Clock.Pass(days: 2);
        var server = await servers.Start();
        Assert.Equal("3 3 3", await Days(server));
        servers.Clock.Pass(days: 2598);
        Assert.Equal("3 3 3", await Days(await servers.Start()));
        servers.Clock.Pass(days: 1);
        Assert.Equal("4 4 4", await Days(server));
    }
}
