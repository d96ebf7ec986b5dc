using System.Xml.Linq;

namespace ContentBuild.Levels;

/// <summary>
/// Makes the scene of an adventure level that doesn't belong to the content. <c>world.Scenes.Declare(name,
/// TrialLevel.Make(text))</c> makes it known to a game.
/// </summary>
public static class TrialLevel
{
    private static readonly Lazy<(Build Build, Legend Legend)> Workshop = new(() =>
    {
        string root = Build.FindRoot();
        var build = new Build(
            Path.Combine(root, "content"),
            Path.Combine(root, "artifacts", "trial"),
            gameAssembly: null
        );
        return (build, Legend.Read(build));
    });

    /// <param name="level">The start, the exit and the bolts may be missing, but every character of the grid must be in the legend.</param>
    public static XElement Make(string level)
    {
        var source = XElement.Parse(level);
        var (build, legend) = Workshop.Value;
        lock (build)
        {
            int known = build.Faults.Count;
            var scene = new LevelBuilder(build, file: "", source, legend).Run();
            return
                build
                    .Faults.Lines.Skip(known)
                    .FirstOrDefault(static line => !line.Contains(LevelCheck.MissingOnTrack))
                    is { } fault
                ? throw new FormatException(fault)
                : scene;
        }
    }
}
