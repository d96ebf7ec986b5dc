using Engine;
using Play;

PlayOptions options;
IEnumerable<Run> runs;
try
{
    options = PlayOptions.Parse(args);
    runs = Commands.RunsOf(options);
}
catch (FormatException wrong)
{
    Console.Error.WriteLine($"{wrong.Message}\n{PlayOptions.Help}");
    return 2;
}

// The game's own notes would bury the results
var results = Console.Out;
Console.SetOut(TextWriter.Null);
Console.SetError(TextWriter.Null);

using var studio = options.Shots == null ? null : new Studio();
int played = 0,
    failed = 0;
foreach (var outcome in new Runner(options, studio).Play(runs))
{
    results.WriteLine(outcome);
    played++;
    failed += outcome.HasFailed ? 1 : 0;
}
results.WriteLine($"{played} played, {failed} failed");
return failed > 0 || played == 0 ? 1 : 0;
