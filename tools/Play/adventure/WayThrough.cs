/*
 * Builds the ordered list of goals for a level. The hero's start, the cells of the route and the
 * exit form a line; bolts, flags and bosses are sorted in by where they lie along it.
 */
using System.Numerics;
using EmberWilds.KorruEngine;

namespace Play;

/// <summary>Puts everything that the hero has to do in a level into an order.</summary>
internal static class WayThrough
{
    public static List<Goal> Goals(LevelStage stage, IEnumerable<LevelSource.Stop> route)
    {
        var exit = new ExitGoal(stage.AllOf<SceneLoader>().First());
        // A stop gets its index in this line as its place, and keys get that of the corner before
        // them. Stop, keys, stop gives 1, 1, 2, and a bolt a quarter of the way between the stops
        // gets 1.25.
        List<Vector2> line = [stage.Duzu.Position];
        List<(float Along, Goal Goal)> goals = [];
        foreach (var stop in route)
            if (stop.Keys is { } keys)
                goals.Add((line.Count - 1, new KeysGoal(keys)));
            else
            {
                goals.Add((line.Count, (Goal?)PressGoal.At(stop.Cell, stage) ?? new CellGoal(stop.Cell)));
                line.Add(stop.Cell);
            }
        line.Add(exit.Cell);
        goals.AddRange(
            stage
                .AllOf<ScorePowerup>()
                .OrderBy(bolt => Vector2.DistanceSquared(bolt.Position, line[0]))
                .Select(bolt => (Along(line, bolt.Position), (Goal)new BoltGoal(bolt)))
        );
        goals.AddRange(
            stage.AllOf<Checkpoint>().Select(flag => (Along(line, flag.Position), (Goal)new FlagGoal(flag)))
        );
        // A boss with 3 health gives goals for 2, 1 and 0. They share one place, and stay in this
        // order because OrderBy is stable.
        foreach (var boss in stage.Bosses)
            for (int health = boss.hp!.current - 1; health >= 0; health--)
                goals.Add((Along(line, boss.Position), new HitGoal(boss, health)));
        // The exit is added after sorting, so that nothing can come behind it.
        return [.. goals.OrderBy(static each => each.Along).Select(static each => each.Goal), exit];
    }

    /// <summary>How far along the line a place lies: the number of the corner before it, plus the share of the way to the next corner.</summary>
    private static float Along(List<Vector2> line, Vector2 place)
    {
        float along = 0,
            nearest = float.MaxValue;
        for (int i = 0; i + 1 < line.Count; i++)
        {
            var way = line[i + 1] - line[i];
            // The lower limit of 1 avoids a division by zero where two corners coincide. On the
            // line (0,0), (10,0), (10,10), the place (10,4) has share 0.4 of the second section,
            // so it lies at 1.4.
            float share = Math.Clamp(
                    Vector2.Dot(place - line[i], way) / MathF.Max(way.LengthSquared(), 1),
                    0,
                    1
                ),
                distance = Vector2.DistanceSquared(place, line[i] + way * share);
            // On a tie the earlier section wins.
            if (distance < nearest)
                (nearest, along) = (distance, i + share);
        }
        return along;
    }
}
