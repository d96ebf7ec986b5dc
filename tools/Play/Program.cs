/*
 * Runs the command given in the arguments and tells by the exit code how it went: 0 for success, 1
 * for a failure, 2 for arguments that can't be read. A few commands report for themselves and
 * return early; the others go through the Runner and end with a table and a count.
 */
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

// Kept before the console is silenced, so that only what is written to it still appears.
var results = Console.Out;
Console.SetOut(TextWriter.Null);
Console.SetError(TextWriter.Null);

using var studio = options is { Shots: null, Film: null, SlowFrameMilliseconds: null } ? null : new Studio();
if (options.Words is ["prove", .. var which])
    return new Proof(options.Shots, studio).Of(which, results) ? 0 : 1;

if (options.Words is ["rush", .. var rushed])
    return BlindRunner.Try(rushed, options.Times, results) ? 0 : 1;

if (options.Words is ["traps", .. var searched])
    return TrapSearch.Try(searched, options.Seed, results) ? 0 : 1;

if (options.Words is ["kills"])
{
    using var killings = new Killings(options, results);
    return killings.Play() ? 0 : 1;
}

if (options.Words is ["damage"])
    return DamageRuns.Play(options, results) ? 0 : 1;

List<Outcome> outcomes = [];
foreach (var outcome in new Runner(options, studio, results.WriteLine).Play(runs))
{
    results.WriteLine(outcome);
    outcomes.Add(outcome);
}
foreach (string line in Measures.Table(outcomes))
    results.WriteLine(line);
int failed = outcomes.Count(outcome => outcome.HasFailed);
results.WriteLine($"{outcomes.Count} played, {failed} failed");
// Having played nothing counts as a failure too.
return failed > 0 || outcomes.Count == 0 ? 1 : 0;
