/*
 * Builds runs that cross whole chapters, and the accounts with which they start. Of checks the
 * request and makes a run for each chapter; when that run is played, Cross lets the trial's player
 * go on until the map scene changes, and then checks the boss and the saved progress. A failed
 * check throws, which is how a run reports its fault.
 */
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Plays a chapter from its entry to its exit, past its boss, with the usual player of its level.</summary>
internal static class ChapterRuns
{
    private const int MostDeaths = 10,
        WalksBackTimes = 2,
        LastChapter = Consts.LastChapter,
        LastBeforeTheCamp = 2,
        FirstFromShelter = 4;

    public static IEnumerable<int> All => Enumerable.Range(1, LastChapter);

    public static List<Run> Of(IEnumerable<int> chapters, int difficulty)
    {
        if (difficulty is < Difficulty.Normal or > Difficulty.Ruin)
            throw new FormatException($"there are difficulties 1 to {Difficulty.Ruin}");
        if (chapters.Any(chapter => chapter is < 1 or > LastChapter))
            throw new FormatException($"there are chapters 1 to {LastChapter}");
        // The difficulty is raised where a chapter needs it: if 1 is asked and FirstDifficultyWith
        // gives 2, the run is both played and named with 2.
        return
        [
            .. chapters.Select(chapter =>
                Of(chapter, Math.Max(difficulty, Util.FirstDifficultyWith(chapter)))
            ),
        ];
    }

    private static Run Of(int chapter, int difficulty) =>
        new(
            $"chapter_{chapter}_difficulty_{difficulty}",
            new SessionSetup { Account = AccountFor(chapter, difficulty) },
            trial => Cross(trial, chapter)
        );

    /// <summary>Returns the usual account of a player who has just reached the chapter.</summary>
    public static Account AccountFor(int chapter, int difficulty)
    {
        // The key has the difficulty first, as in "1_4". Single throws unless exactly one row has
        // it.
        int level = int.Parse(
            Fights.Rows("chapter_levels").Single(row => row["key"] == $"{difficulty}_{chapter}")["level"]
        );
        if (chapter == MapId.FirstChapter && difficulty == Difficulty.Normal)
            return Account.New;
        // On normal difficulty, chapter 2 gets the Camp account with the systems of the road,
        // chapter 3 the Camp account with its own systems, and chapters from 4 on the Mid account.
        // Higher difficulties use Mid for each chapter.
        bool hasShelter = difficulty > Difficulty.Normal || chapter >= FirstFromShelter;
        var account = hasShelter ? Account.Mid : Account.Camp;
        return account with
        {
            Systems = hasShelter || chapter > LastBeforeTheCamp ? account.Systems : Account.OnTheRoad,
            Level = level,
            Map = chapter,
            Chapter = chapter,
            Difficulty = difficulty,
            Guild = GuildRole.None,
        };
    }

    private static void Cross(Trial trial, int chapter)
    {
        string scene = MapScenes.Of(chapter);
        // The map tells whether the player has left; the save counts the chapter as won as soon as the boss is dead
        bool HasLeft() => Registry.MapScene != scene;
        if (HasLeft())
            throw trial.Player.Failure("the chapter has no map");
        // Must be read before playing, since the current map is another one after the exit. Arenas
        // of the Riders don't count as a boss.
        bool hasBoss = Registry
            .CurrentMap!.Object.AllBelow<Map_Area_Boss_Service>()
            .Any(arena => arena.bossId != ChapterBoss.Riders);
        (trial.Player.Dodges, trial.Player.DeathsBeforeRevival) = (true, WalksBackTimes);
        var before = ProgressOf(trial.Session.Player);
        trial.Measures = new Measures(trial);
        var stretches = new Stretches(trial);
        var lulls = new Lulls(trial);

        trial.Player.PlayUntil(() => HasLeft() || trial.Player.Deaths > MostDeaths);
        // The measurements end before the checks below, which may throw.
        trial.Measures.Stop();
        stretches.Stop();
        lulls.Stop();
        if (!HasLeft())
            throw trial.Player.Failure("the player dies again and again");
        if (hasBoss && Registry.LastWonChapter != chapter)
            throw trial.Player.Failure("the player has left the chapter without beating its boss");
        // Progress has to change, except when it already stood at the last chapter of the highest
        // difficulty.
        if (ProgressOf(trial.Session.Player) == before && before != (Difficulty.Ruin, LastChapter))
            throw trial.Player.Failure("the player has left the chapter without winning it");
        // Leaving isn't the end: the run goes on until the player has arrived and the guide's
        // scene no longer has control.
        trial.Player.PlayUntil(() => Entrance.HasArrived && Registry.InControl != Guide.Scene);
    }

    private static (int Difficulty, int Chapter) ProgressOf(PlayerObj player) =>
        (player.Reached.Difficulty, player.Reached.Chapter);
}
