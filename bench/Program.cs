/*
 * Runs the benchmark named by the first argument, prints its result, and exits with 0 if it
 * passed, 1 if it was refused and 2 for an unknown name. The two special forms are checked first.
 */
using Bench;

// dotnet run -c Release --project bench -- NAME [--option VALUE …]
if (args is ["bare-window"])
{
    StartBench.BareWindow();
    return 0;
}
if (args is [SessionBench.AsInTests, var rounds])
{
    SessionBench.RunAsInTests(int.Parse(rounds));
    return 0;
}
if (args.Length == 0 || !Benchmarks.All.TryGetValue(args[0], out var run))
{
    Console.Error.WriteLine($"which one? {string.Join(" ", Benchmarks.All.Keys)}");
    return 2;
}
var result = run(new BenchOptions(args[1..]));
Console.WriteLine(result);
return result.IsRefused ? 1 : 0;
