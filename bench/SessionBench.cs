using EmberWilds.Rehearsal;

namespace Bench;

/// <summary>What every test with a whole game pays: server, account, title, entering, and the end of it all.</summary>
public static class SessionBench
{
    private const double MostMilliseconds = 150;

    public static Result Run(BenchOptions options)
    {
        var (fresh, late) = Measure.InTurn(
            () => new Session(Account.New).Dispose(),
            () => new Session(Account.Late).Dispose(),
            options.Get("rounds", 10),
            warmUp: 3
        );
        Console.WriteLine($"with the late account: {late:0} ms");
        return new Result("session", fresh, 0, MostMilliseconds);
    }
}
