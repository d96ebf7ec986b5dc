/*
 * Maps a lone command-line word to the action run instead of build steps.
 */
namespace ContentBuild;

public static class Reports
{
    public static readonly Dictionary<string, Action<Build>> All = new()
    {
        ["sizes"] = Data.Sizes.Print,
        ["maps"] = Maps.MapReport.Print,
        ["takes"] = Sound.FirstTakes.Write,
    };
}
