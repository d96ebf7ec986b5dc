/*
 * Starts a small and a large server, fills both with players and runs the same tour of requests
 * against them in turn. A request is known by its position in the tour, and its median time in the
 * crowd is set against its median on the small server. The step with the worst ratio becomes the
 * result, which counts as failed if the tour left out a known request.
 */
using EmberWilds.Server.Calls;

namespace Bench;

/// <summary>
/// Measures every request in a zone with 100,000 players and 2,000 guilds, against the same request in a zone with 1,000
/// players and 20 guilds.
/// </summary>
public static class CrowdBench
{
    private const double MostTimesSlower = 3;
    private const int FewPlayers = 1_000,
        PlayersAGuild = 50,
        WarmUp = 30,
        StepsShown = 6;

    public static Result Run(BenchOptions options) =>
        Compare(options.Get("players", otherwise: 100_000), options.Get("rounds", otherwise: 60))
            .GetAwaiter()
            .GetResult();

    private static async Task<Result> Compare(int players, int rounds)
    {
        await using BenchServer small = await BenchServer.Start(),
            large = await BenchServer.Start();
        await Crowd.Fill(small, FewPlayers, FewPlayers / PlayersAGuild);
        await Crowd.Fill(large, players, players / PlayersAGuild);

        List<List<Timing>> few = [],
            many = [];
        // Both servers are timed in each round, so that a slow spell of the machine weighs on both
        // sides alike.
        for (int round = 0; round < WarmUp + rounds; round++)
        {
            few.Add(await Time(small));
            many.Add(await Time(large));
        }
        // Slow first runs would distort the medians. At least one round must remain after this,
        // because many[0] is read below.
        few.RemoveRange(0, WarmUp);
        many.RemoveRange(0, WarmUp);

        // Names repeat within a tour, as guild.sign does, so the step's number joins the name and
        // pairs the two medians. Each tour must therefore make its requests in the same order.
        Result[] steps =
        [
            .. many[0]
                .Select(
                    (request, step) =>
                        new Result(
                            $"{request.Name} ({step})",
                            Median(many, step),
                            Median(few, step),
                            MostTimesSlower
                        )
                )
                .OrderByDescending(result => result.Ratio),
        ];
        foreach (var step in steps.Take(StepsShown))
            Console.WriteLine(step);
        var slowest = many.SelectMany(tour => tour).MaxBy(request => request.Milliseconds)!;
        Console.WriteLine(
            $"the slowest single request in the crowd: {slowest.Name}, {slowest.Milliseconds:0} ms"
        );

        string[] untried = [.. Requests.Names.Except(many[0].Select(request => request.Name))];
        if (untried.Length > 0)
            Console.WriteLine($"the tour lacks {string.Join(", ", untried)}");
        return steps[0] with { Name = "crowd, the worst request", HasFailed = untried.Length > 0 };
    }

    private static async Task<List<Timing>> Time(BenchServer server)
    {
        var timings = new List<Timing>();
        server.Skip(TimeSpan.FromSeconds(30));
        await Tour.Make(server, (name, milliseconds) => timings.Add(new(name, milliseconds)));
        return timings;
    }

    private static double Median(List<List<Timing>> tours, int step) =>
        Measure.Median([.. tours.Select(tour => tour[step].Milliseconds)]);

    private sealed record Timing(string Name, double Milliseconds);
}
