/*
 * Turns the words of the options into the runs to be played. The first word selects the kind of
 * run; the rest are mostly beginnings of run names, which Chosen uses as a filter, or numbers of
 * chapters, maps or levels. Words that fit no pattern end in a FormatException.
 */
namespace Play;

public static class Commands
{
    /// <summary>
    /// The order of the arms matters: "groups all" and "chapter all" must stand before the arms
    /// that take numbers, or int.Parse would get "all". Patterns with "_, .." need at least one
    /// more word, so "map" alone is refused. The words "prove", "rush", "traps", "kills" and
    /// "damage" are accepted but yield no runs here.
    /// </summary>
    public static IEnumerable<Run> RunsOf(PlayOptions options) =>
        options.Words switch
        {
            ["monsters", .. var names] => Chosen(MonsterRuns.All(), names),
            ["bosses", .. var names] => Chosen(BossRuns.All(), names),
            ["weapons", .. var names] => Chosen(WeaponRuns.All(), names),
            ["allies", .. var names] => Chosen(AllyRuns.All(), names),
            ["arcade", .. var names] => Chosen(ArcadeRuns.All(), names),
            ["adventure", .. var levels] => AdventureRuns.Of([.. levels.Select(int.Parse)]),
            ["prove", ..] or ["rush", ..] or ["traps", ..] or ["kills"] or ["damage"] => [],
            ["monkey"] or ["monkey", "arcade"] => MonkeyRuns.Of(options),
            ["crawl", .. var names] => Chosen(CrawlRuns.All(options.Steps), names),
            ["windows", .. var names] => Chosen(WindowRuns.All(), names),
            ["dots", .. var names] => Chosen(PromiseRuns.OfDots(options.Account), names),
            ["refusals", .. var names] => Chosen(PromiseRuns.OfKeys(options.Account), names),
            ["reasons", .. var names] => Chosen(PromiseRuns.OfGreyKeys(options.Account), names),
            ["enter", .. var names] => Chosen(EnterRuns.All(options.Account), names),
            ["colours", .. var names] => Chosen(ColourRuns.All(), names),
            ["answers", .. var names] => Chosen(AnswerRuns.All(), names),
            ["breaks", .. var names] => BreakRuns.Of(names, options),
            ["together"] => TogetherRuns.Of(options),
            ["hand"] or ["hand", _] => [HandRun.Of(options)],
            ["start"] => [StartRun.Of()],
            ["life"] => [LifeRun.Of(options)],
            ["month", .. var windows] =>
            [
                new Run("month", Month.Setup, trial => new Month(trial, windows).Play()),
            ],
            ["mode", .. var names] => ModeRuns.Of(names, options),
            ["endings", .. var names] => Chosen(EndingRuns.All(options.AtMoment), names),
            ["nooks", .. var maps] => NookRuns.Of([.. maps.Select(int.Parse)]),
            ["map", _, ..] => MapRuns.Of(options.Words.Skip(1).Select(int.Parse), options.AccountAtLevel),
            ["groups", "all"] => GroupRuns.Of(ChapterRuns.All, options.Difficulty),
            ["groups", _, ..] => GroupRuns.Of(options.Words.Skip(1).Select(int.Parse), options.Difficulty),
            ["tale", .. var places] => Tale.Of(places, options),
            ["chapter", "all"] => ChapterRuns.Of(ChapterRuns.All, options.Difficulty),
            ["chapter", _, ..] => ChapterRuns.Of(options.Words.Skip(1).Select(int.Parse), options.Difficulty),
            _ => throw new FormatException("what shall be played?"),
        };

    /// <summary>
    /// Keeps the order of the runs, not of the names: "arcade space 2048" plays 2048 first, and
    /// "arcade j" is enough for jewels. Names that match nothing give an empty sequence, not an
    /// error. "all" has its special meaning only when it is the sole name.
    /// </summary>
    public static IEnumerable<Run> Chosen(IEnumerable<Run> runs, string[] names) =>
        runs.Where(run => IsChosen(run.Name, names));

    /// <summary>No names, or "all", choose every run.</summary>
    public static bool IsChosen(string run, string[] names) =>
        names is [] or ["all"] || names.Any(name => run.StartsWith(name, StringComparison.Ordinal));
}
