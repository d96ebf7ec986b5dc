/*
 * Searches each chosen level and difficulty for winning runs, one from the start and one from each
 * checkpoint, and hands them to RunBook. Find lets a RouteFinder search in one LevelStage, then
 * Wins replays the holds in a second stage, so a run counts as proven only if it also wins outside
 * the world it was found in. With "stale", the same replay decides whether saved runs may stay.
 * Each pair of level and difficulty that is searched ends with a picture, if a folder and a studio
 * were given.
 */
using System.Diagnostics;
using EmberWilds;
using EmberWilds.KorruEngine;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Finds runs through the levels, and saves them for the test that replays them all.</summary>
internal sealed class Proof(string? shots, Studio? studio)
{
    public static readonly Game_Adventure_Type[] Difficulties =
    [
        Game_Adventure_Type.simple,
        Game_Adventure_Type.difficult,
    ];

    /// <summary>In time steps of 0.02 s; a player can't control the hero more finely.</summary>
    private static int StepsOfHold(Game_Adventure_Type difficulty) =>
        difficulty == Game_Adventure_Type.simple ? 10 : 6;

    /// <summary>True when all runs were found.</summary>
    /// <param name="which">
    /// Numbers of levels, and perhaps the name of a difficulty; none = all. With "stale", levels whose saved runs still
    /// win are left out.
    /// </param>
    public bool Of(string[] which, TextWriter results)
    {
        // A word that begins with a digit must be a whole number, or the parse throws; an empty
        // word throws as well.
        int[] levels = [.. which.Where(static word => char.IsAsciiDigit(word[0])).Select(int.Parse)];
        var chosen = Difficulties.Where(difficulty => which.Contains($"{difficulty}")).ToArray();
        bool isProven = true;
        foreach (int level in levels.Length > 0 ? levels : LevelSource.All)
        foreach (var difficulty in chosen.Length > 0 ? chosen : Difficulties)
        {
            if (which.Contains("stale") && IsStillProven(level, difficulty))
                continue;
            // Failed runs go only into tried, so RunBook gets just the proven ones, which may be
            // an empty list.
            List<LevelRun> found = [],
                tried = [];
            foreach (string flag in StartsOf(level, difficulty))
            {
                var run = new LevelRun(level, difficulty, flag, Holds: []);
                long begin = Stopwatch.GetTimestamp();
                string failure = Find(ref run);
                results.WriteLine(
                    $"{run.Name, -32} {(failure.Length > 0 ? $"FAILED  {failure}" : $"proven  {run.Steps * Clock.StepSeconds:0} s of play")}"
                        + $"  (searched for {Stopwatch.GetElapsedTime(begin).TotalSeconds:0} s)"
                );
                tried.Add(run);
                if (failure.Length == 0)
                    found.Add(run);
                else
                    isProven = false;
            }
            RunBook.Keep(level, difficulty, found);
            // The first run tried starts at FirstFlag, as StartsOf puts that flag first. If it
            // failed, its holds are those that led furthest, so the picture shows how far the
            // search came.
            Draw(tried[0]);
        }
        return isProven;
    }

    private static string[] StartsOf(int level, Game_Adventure_Type difficulty)
    {
        using var stage = new LevelStage(level, difficulty);
        return [LivesManager.FirstFlag, .. stage.AllOf<Checkpoint>().Select(static flag => flag.id)];
    }

    private static bool IsStillProven(int level, Game_Adventure_Type difficulty)
    {
        // The saved start flags must match those of the level exactly: a new or a removed
        // checkpoint makes the runs stale before any is replayed. No saved runs at all counts as
        // stale too, since StartsOf gives at least one flag.
        var runs = RunBook.Of(difficulty).Where(run => run.Level == level).ToArray();
        return runs.Select(static run => run.StartFlag).ToHashSet().SetEquals(StartsOf(level, difficulty))
            && Array.TrueForAll(runs, Wins);
    }

    private void Draw(LevelRun run)
    {
        if (shots == null || studio == null)
            return;
        Directory.CreateDirectory(shots);
        LevelPicture.Save(studio, run, Path.Combine(shots, $"{run.Level:00}-{run.Difficulty}.png"));
    }

    /// <summary>Says why the run doesn't get to the end; empty if it does.</summary>
    private static string Find(ref LevelRun run)
    {
        var source = LevelSource.Of(run.Level);
        // The block disposes the searched stage before Wins sets up its own.
        using (var stage = new LevelStage(run.Level, run.Difficulty, run.StartFlag))
        {
            var goals = WayThrough.Goals(stage, source.Route(run.Difficulty));
            var finder = new RouteFinder(stage, goals, source.Keys(), StepsOfHold(run.Difficulty));
            var holds = finder.Find();
            run = run with { Holds = holds ?? finder.Furthest };
            if (holds == null)
                return $"{finder.OutOfReach?.Name} is out of reach";
        }
        return Wins(run) ? "" : "the run ends elsewhere in a fresh world";
    }

    /// <summary>
    /// The first exit to trigger decides: with 3 of 4 bolts taken the answer is false, even if
    /// holds remain. Once the hero is hurt no more frames are played, and the loop runs out to
    /// false.
    /// </summary>
    private static bool Wins(LevelRun run)
    {
        using var stage = new LevelStage(run.Level, run.Difficulty, run.StartFlag);
        var exits = stage.AllOf<SceneLoader>().ToArray();
        foreach (var hold in run.Holds)
        {
            hold.PressKeys(stage.World.Input);
            for (int step = 0; step < hold.Steps && stage.IsUnhurt; step++)
            {
                stage.Frame();
                if (exits.Any(static exit => exit.hasTriggeredLoad))
                    return Registry.BoltsTaken == Registry.BoltsInLevel;
            }
        }
        return false;
    }
}
