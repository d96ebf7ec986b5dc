namespace ContentBuild;

/// <summary>Reports that this tool can make about the content instead of building it.</summary>
public static class Reports
{
    public static readonly Dictionary<string, Action<Build>> All = new()
    {
        ["sizes"] = Data.Sizes.Print,
        ["maps"] = Maps.MapReport.Print,
        ["takes"] = Sound.FirstTakes.Write,
    };
}
