namespace ContentBuild;

/// <summary>What can be asked of the content instead of building it.</summary>
public static class Reports
{
    /// <summary>By the word that asks for each.</summary>
    public static readonly Dictionary<string, Action<Build>> All = new()
    {
        ["sizes"] = Data.Sizes.Print,
        ["maps"] = Maps.MapReport.Print,
        ["takes"] = Sound.FirstTakes.Write,
    };
}
