/*
 * Starts this program again in a child process, so that the sessions are timed under the DOTNET_
 * settings found in the check file. Run launches the child with AsInTests as its argument and
 * reads its printed lines; RunAsInTests prints those lines, first the late account's time and then
 * the new account's, which becomes the result.
 */
using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Bench;

/// <summary>Measures what every test with a whole game costs.</summary>
public static partial class SessionBench
{
    public const string AsInTests = "session-as-in-tests";

    private const double MostMilliseconds = 150;

    public static Result Run(BenchOptions options)
    {
        string self = typeof(SessionBench).Assembly.Location;
        var tests = new ProcessStartInfo(
            "dotnet",
            [self, AsInTests, $"{options.Get("rounds", otherwise: 10)}"]
        )
        {
            RedirectStandardOutput = true,
        };
        string check = Path.Combine(Folders.Content, "../../check");
        // The runtime reads such settings when a process starts, so they go to the child.
        // DOTNET_gcServer=0 would give the name DOTNET_gcServer and the value 0.
        foreach (Match setting in Setting().Matches(File.ReadAllText(check)))
            tests.Environment[setting.Groups["name"].Value] = setting.Groups["value"].Value;
        using var process = Process.Start(tests)!;
        // Read before waiting: a child that fills the output pipe would block and never exit.
        string[] lines = process.StandardOutput.ReadToEnd().TrimEnd().Split('\n');
        process.WaitForExit();
        Console.WriteLine(lines[^2]);
        return new Result(
            "session",
            double.Parse(lines[^1], CultureInfo.InvariantCulture),
            Result.NoReference,
            MostMilliseconds
        );
    }

    public static void RunAsInTests(int rounds)
    {
        var (fresh, late) = Measure.InTurn(
            () => new Session(Account.New).Dispose(),
            () => new Session(Account.Late).Dispose(),
            rounds,
            warmUp: 3
        );
        Console.WriteLine($"with the late account: {late:0} ms");
        // Must stay the last line and a bare number, because Run parses it.
        Console.WriteLine(fresh.ToString(CultureInfo.InvariantCulture));
    }

    [GeneratedRegex(@"\b(?<name>DOTNET_\w+)=(?<value>\w+)")]
    private static partial Regex Setting();
}
