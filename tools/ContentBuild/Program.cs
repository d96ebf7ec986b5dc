/*
 * Sorts the arguments into names and options, sets up a Build from the options, and then makes a
 * patch, prints a report or runs build steps. Faults gather in the build and are printed at the
 * end of a report or of the steps. The exit code is 2 for a bad option and 1 for faults.
 */
using System.Diagnostics;
using ContentBuild;
using ContentBuild.Patches;

// dotnet run --project tools/ContentBuild -- [step …] [--source DIR] [--output DIR] [--game DLL] [--again]
// dotnet run --project tools/ContentBuild -- sizes | maps | takes
// dotnet run --project tools/ContentBuild -- patch PUBLISHED publisher.pem patch.zip [LAST.zip]
var names = new List<string>();
var options = new Dictionary<string, string>();
// An option with a value also uses up the next argument: "--output out sizes" stores output = out
// and leaves sizes as the only name.
for (int i = 0; i < args.Length; i++)
{
    if (!args[i].StartsWith("--"))
        names.Add(args[i]);
    else if (args[i] == "--again")
        options["again"] = "yes";
    else if (args[i] is not ("--source" or "--output" or "--game"))
    {
        Console.Error.WriteLine($"no option {args[i]}");
        return 2;
    }
    else if (i + 1 < args.Length)
        options[args[i][2..]] = args[++i];
    else
    {
        Console.Error.WriteLine($"{args[i]} needs a value");
        return 2;
    }
}

string root = Build.FindRoot();
var build = new Build(
    source: options.GetValueOrDefault("source", Path.Combine(root, "content")),
    output: options.GetValueOrDefault("output", Path.Combine(root, "artifacts", "content")),
    gameAssembly: options.GetValueOrDefault("game")
)
{
    Progress = new Terminal().Tell,
};

if (names is [PatchCommand.Name, .. var words])
    return PatchCommand.Run([.. words], build.Output);

// A report must be the only name; beside others it counts as an unknown step below.
if (names is [var question] && Reports.All.TryGetValue(question, out var answer))
{
    answer(build);
    foreach (string line in build.Faults.Lines)
        Console.Error.WriteLine(line);
    return build.Faults.Any ? 1 : 0;
}

// The steps keep the order of Steps.All, whatever the order on the command line.
var steps = Steps.All.Where(s => names.Count == 0 || names.Contains(s.Name)).ToList();
foreach (string unknown in names.Where(n => Steps.All.All(s => s.Name != n)))
    build.Faults.AddWithHint(
        "command line",
        line: 0,
        $"no step \"{unknown}\"",
        unknown,
        Steps.All.Select(s => s.Name).Concat(Reports.All.Keys)
    );

try
{
    // Faults are checked once, before the first step: an unknown name stops all steps, but a fault
    // from one step doesn't keep this loop from the next.
    foreach (var step in build.Faults.Any ? [] : steps)
    {
        var watch = Stopwatch.StartNew();
        bool ran = build.Run(step, again: options.ContainsKey("again"));
        if (ran)
            build.Progress($"{step.Name} {watch.Elapsed.TotalSeconds:0.0} s");
    }
    build.ListFiles();
}
catch (Exception busy) when (busy is IOException or UnauthorizedAccessException)
{
    build.Faults.Add("content", line: 0, $"{busy.Message} If a game runs with it, end that and build again.");
}
foreach (string line in build.Faults.Lines)
    Console.Error.WriteLine(line);
return build.Faults.Any ? 1 : 0;
