/*
 * Gives the benchmarks their common ground: a table from command-line name to the method that
 * runs, the options it reads, the helpers that time work, and the record that judges the outcome.
 * A benchmark takes its counts from BenchOptions, times its work with Measure, often against a
 * reference that runs in turn with it, and puts the value, the reference and a limit into a
 * Result. The verdict is not stored but worked out from these numbers whenever IsRefused is read.
 */
using System.Diagnostics;
using System.Globalization;
using System.Runtime;

namespace Bench;

public static class Benchmarks
{
    /// <summary>
    /// Building the table runs no benchmark, since it holds delegates. Its keys come out sorted,
    /// whatever their order here.
    /// </summary>
    public static readonly SortedDictionary<string, Func<BenchOptions, Result>> All = new()
    {
        ["alloc"] = AllocBench.Run,
        ["battle"] = BattleBench.Run,
        ["crowd"] = CrowdBench.Run,
        ["draws"] = PictureBenches.Draws,
        ["enter"] = EnterBench.Run,
        ["fill"] = PictureBenches.Fill,
        ["glyphs"] = PictureBenches.Glyphs,
        ["load"] = LoadBench.Run,
        ["login"] = LoginBench.Run,
        ["platformer"] = PlatformerBench.Run,
        ["smooth"] = SmoothBench.Run,
        ["start"] = StartBench.Run,
        ["submit"] = SubmitBench.Run,
        ["server"] = ServerBench.Run,
        ["session"] = SessionBench.Run,
        ["save"] = SaveBench.Run,
        ["scene"] = SceneBench.Run,
        ["shooter"] = ShooterBench.Run,
        ["stats"] = StatsBench.Run,
        ["travel"] = TravelBench.Run,
        ["triggers"] = TriggerBench.Run,
        ["windows"] = WindowsBench.Run,
    };
}

/// <param name="Reference">The cost of the same work without the game's code.</param>
public sealed record Result(
    string Name,
    double Value,
    double Reference,
    double Limit,
    string Unit = "ms",
    bool HasFailed = false
)
{
    public const double NoReference = 0;

    /// <summary>The value as a multiple of the reference; without a reference, the value itself.</summary>
    public double Ratio => Reference > 0 ? Value / Reference : Value;
    /// <summary>
    /// A ratio exactly at the limit still passes: 13 ms against 10 ms gives 1.3, which a limit of
    /// 1.3 allows. HasFailed refuses the result however good its times are.
    /// </summary>
    public bool IsRefused => HasFailed || Ratio > Limit;

    public override string ToString() =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"{Name}  {Value:0.####} {Unit}  {(Reference > 0 ? $"{Reference:0.####} {Unit}" : "-")}  {Ratio:0.###}  {Limit:0.###}  {(IsRefused ? "over" : "ok")}"
        );
}

public sealed class BenchOptions(string[] args)
{
    public int Get(string name, int otherwise) =>
        Text(name) is { } text ? int.Parse(text, CultureInfo.InvariantCulture) : otherwise;

    public string? Text(string name)
    {
        // For the arguments "--rounds 20", Text("rounds") finds index 0 and returns "20". A
        // missing option gives null, which makes Get fall back to its default.
        int at = Array.IndexOf(args, "--" + name);
        return at < 0 ? null : args[at + 1];
    }
}

public static class Measure
{
    /// <summary>Runs two pieces of work in turn, after a warm-up, and returns the median milliseconds of each.</summary>
    public static (double First, double Second) InTurn(Action first, Action second, int rounds, int warmUp) =>
        Medians(() => Time(first), () => Time(second), rounds, warmUp);

    public static (double First, double Second) Medians(
        Func<double> first,
        Func<double> second,
        int rounds,
        int warmUp
    )
    {
        double[] a = new double[rounds],
            b = new double[rounds];
        // Negative indices are the warm-up, whose times are dropped: 7 rounds with a warm-up of 1
        // run from -1 to 6, so each piece of work runs 8 times and 7 times are kept. Taking turns
        // lets a slow spell of the machine fall on both sides.
        for (int i = -warmUp; i < rounds; i++)
        {
            double x = first(),
                y = second();
            if (i >= 0)
                (a[i], b[i]) = (x, y);
        }
        return (Median(a), Median(b));
    }

    /// <summary>Repeats the work until the runtime has optimised all of its code.</summary>
    public static void WarmUp(Action work)
    {
        const int MostTries = 20,
            Repeats = 40,
            Pause = 300;
        long compiled;
        int tries = 0;
        // A batch that compiles no new method ends the loop, and so does the twentieth batch. The
        // pause gives the runtime's background compiler time to finish before the count is read
        // again.
        do
        {
            compiled = JitInfo.GetCompiledMethodCount();
            for (int i = 0; i < Repeats; i++)
                work();
            Thread.Sleep(Pause);
        } while (JitInfo.GetCompiledMethodCount() > compiled && ++tries < MostTries);
    }

    public static double Time(Action work)
    {
        long start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    public static double Median(double[] values)
    {
        // Sorts the caller's array in place, so its order in time is lost. For an even count the
        // upper of the two middle values is taken: 1, 3, 5, 9 gives 5. An empty array throws.
        Array.Sort(values);
        return values[values.Length / 2];
    }
}
