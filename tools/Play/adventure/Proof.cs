using EmberWilds;
using EmberWilds.KorruEngine;
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Shows that a level can be won: finds a run for each of its tracks, and keeps it for the test that replays them all.</summary>
internal sealed class Proof(string? shots, Studio? studio)
{
    public static readonly Game_Adventure_Type[] Tracks = [Game_Adventure_Type.simple, Game_Adventure_Type.difficult];

    /// <summary>Finer than a player's fingers no level may ask for.</summary>
    private static int StepsOfHold(Game_Adventure_Type track) => track == Game_Adventure_Type.simple ? 10 : 6;

    /// <summary>One line for each run; true when all were found.</summary>
    public bool Of(IEnumerable<int> levels, TextWriter results)
    {
        bool isProven = true;
        foreach (int level in levels)
        foreach (var track in Tracks)
        {
            long start = System.Diagnostics.Stopwatch.GetTimestamp();
            var run = Find(level, track, LivesManager.FirstFlag, out string failure);
            double seconds = System.Diagnostics.Stopwatch.GetElapsedTime(start).TotalSeconds;
            isProven &= run != null;
            if (run != null)
                RunBook.Keep(level, track, [run]);
            Draw(level, track, run);
            results.WriteLine(
                $"{level:00} {track, -9} {(run == null ? $"FAILED  {failure}" : $"proven  {run.Steps * Clock.Step:0} s of play")}  (searched for {seconds:0} s)"
            );
        }
        return isProven;
    }

    private void Draw(int level, Game_Adventure_Type track, LevelRun? run)
    {
        if (shots == null || studio == null)
            return;
        Directory.CreateDirectory(shots);
        LevelPicture.Save(studio, level, track, run, Path.Combine(shots, $"{level:00}-{track}.png"));
    }

    private static LevelRun? Find(int level, Game_Adventure_Type track, string flag, out string failure)
    {
        failure = "";
        var source = LevelSource.Of(level);
        IReadOnlyList<Hold>? holds;
        using (var stage = new LevelStage(level, track, flag))
        {
            var finder = new RouteFinder(stage, Goals(source, track), source.Keys(), StepsOfHold(track));
            holds = finder.Find();
            failure = finder.OutOfReach is { } goal ? $"{goal.Name} is out of reach" : "";
        }
        if (holds == null)
            return null;
        var run = new LevelRun(level, track, flag, holds);
        if (Wins(run))
            return run;
        failure = "the run ends elsewhere in a fresh world";
        return null;
    }

    private static List<Goal> Goals(LevelSource source, Game_Adventure_Type track)
    {
        var level = KorruSceneManager.Instance;
        var bolts = level
            .InLevel<ScorePowerup>()
            .Where(static bolt => bolt.Object.ActiveInHierarchy)
            .OrderBy(static bolt => bolt.Position.X)
            .Select(static bolt => (Goal)new BoltGoal(bolt))
            .ToList();
        List<Goal> goals = [];
        foreach (var stop in source.Route(track))
            if (stop.Keys is { } keys)
                goals.Add(new KeysGoal(keys));
            else if (bolts.Find(bolt => bolt.Cell == stop.Cell) is { } bolt)
            {
                goals.Add(bolt);
                bolts.Remove(bolt);
            }
            else
                goals.Add(new CellGoal(stop.Cell));
        return
        [
            .. goals,
            .. bolts,
            new ExitGoal(level.InLevel<SceneLoader>().First(static exit => exit.Object.ActiveInHierarchy)),
        ];
    }

    private static bool Wins(LevelRun run)
    {
        using var stage = new LevelStage(run.Level, run.Track, run.Flag);
        var exits = KorruSceneManager.Instance.InLevel<SceneLoader>().ToArray();
        foreach (var hold in run.Holds)
        {
            hold.Feed(stage.World.Input);
            for (int step = 0; step < hold.Steps && stage.IsUnhurt; step++)
            {
                stage.Frame();
                if (exits.Any(static exit => exit.hasTriggeredLoad))
                    return MyGameGolbal.curMapGetScore == MyGameGolbal.curMapAllScore;
            }
        }
        return false;
    }
}
