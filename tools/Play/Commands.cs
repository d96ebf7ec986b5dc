namespace Play;

/// <summary>The runs that each command stands for.</summary>
public static class Commands
{
    public static IEnumerable<Run> RunsOf(PlayOptions options) =>
        options.Words switch
        {
            ["monsters", .. var names] => Chosen(MonsterRuns.All(), names),
            ["bosses", .. var names] => Chosen(BossRuns.All(), names),
            ["weapons", .. var names] => Chosen(WeaponRuns.All(), names),
            ["allies", .. var names] => Chosen(AllyRuns.All(), names),
            ["chapter", var number] => [ChapterRuns.Of(int.Parse(number))],
            _ => throw new FormatException("what shall be played?"),
        };

    private static IEnumerable<Run> Chosen(IEnumerable<Run> runs, string[] names) =>
        runs.Where(run => names.Length == 0 || names.Any(name => run.Name.StartsWith(name, StringComparison.Ordinal)));
}
