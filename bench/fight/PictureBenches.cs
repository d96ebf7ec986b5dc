/*
 * Draws frames of a running game and reports the worst one against a limit. Draws and Fill hand
 * their way of counting to Most, which samples a crowded fight at intervals. Glyphs instead plays
 * through the entrance and the time after it, and draws before each frame, because a glyph counts
 * as new only in the frame that first needs it.
 */
using System.Numerics;
using EmberWilds;
using EmberWilds.Rehearsal;
using Engine;
using Microsoft.Xna.Framework.Graphics;

namespace Bench;

/// <summary>Counts the draw calls, the filled pixels and the new glyphs of a frame.</summary>
public static class PictureBenches
{
    private const int Samples = 50;
    private const float SecondsBetweenSamples = 0.3f;

    private const int FullestMap = 30;

    public static Result Draws(BenchOptions options) =>
        Most(
            "draws",
            limit: 30,
            "calls",
            options,
            monsters: CrowdedFight.DefaultMonsters,
            (studio, world) => studio.Draw(world).DrawCalls
        );

    public static Result Fill(BenchOptions options) =>
        Most("fill", limit: 4, "screens", options, FullestMap, FilledScreens);

    public static Result Glyphs(BenchOptions options)
    {
        using var studio = new Studio();
        using var session = new Session(
            new SessionSetup
            {
                StaysAtTitle = true,
                FramesASecond = SessionSetup.FewestFramesASecond,
                Screen = new(640, 360),
            }
        );
        var world = session.World;
        (int Glyphs, float At) most = default;
        // Hooked up before Enter, so glyphs that the title and the entrance need are made by then
        // and don't burden the first frame after the arrival. Of equal frames, the earliest is
        // kept.
        session.BeforeFrame += () =>
        {
            int before = world.Fonts.GlyphsMade;
            studio.Draw(world);
            int made = world.Fonts.GlyphsMade - before;
            if (Entrance.HasArrived && made > most.Glyphs)
                most = (made, world.Clock.RealNow);
        };
        session.Enter();
        float arrival = world.Clock.RealNow;
        new TestPlayer(session).PlayFor(options.Get("seconds", otherwise: 40));
        Console.WriteLine(
            $"{world.Fonts.GlyphsMade} in all, most {most.At - arrival:0.0} s after the arrival"
        );
        return new Result("glyphs", most.Glyphs, Result.NoReference, Limit: 50, "glyphs");
    }

    private static Result Most(
        string name,
        double limit,
        string unit,
        BenchOptions options,
        int monsters,
        Func<Studio, World, double> cost
    )
    {
        using var studio = new Studio();
        using var fight = new CrowdedFight(
            new(),
            options.Get("monsters", monsters),
            strayBullets: options.Get("bullets", otherwise: 0)
        );
        // Lets the crowd form first and clears the counters, so that IsIdle judges only the 50
        // samples, which span 50 * 0.3 = 15 s of the game.
        fight.WarmUp(seconds: 3);
        double[] costs = new double[Samples];
        for (int i = 0; i < Samples; i++)
        {
            fight.Session.Run(SecondsBetweenSamples);
            costs[i] = cost(studio, fight.Session.World);
        }
        // One more drawing of the state that the last sample saw, for the picture and the number
        // of quads; it isn't among the costs.
        var last = studio.Draw(fight.Session.World);
        if (options.Text("shot") is { } path)
            last.Save(path);
        Console.WriteLine($"{fight}, {last.Batch.Quads} quads, median {Measure.Median(costs):0.##} {unit}");
        // The worst sample is held against the limit; the median is only printed.
        return new Result(name, costs.Max(), Result.NoReference, limit, unit, HasFailed: fight.IsIdle);
    }

    private static double FilledScreens(Studio studio, World world)
    {
        // This drawing only yields the batch to watch. The next one is counted, and then the
        // watcher is taken off so that later drawings add nothing.
        var batch = studio.Draw(world).Batch;
        double pixels = 0;
        batch.DrawCallWatcher = (corners, target) =>
        {
            for (int i = 0; i < corners.Length; i += 4)
                pixels += AreaInside(corners.Slice(i, 4), target);
        };
        studio.Draw(world);
        batch.DrawCallWatcher = null;
        // Overlapping quads count each time, so 4 means that the area of the screen was painted
        // four times over.
        return pixels / (world.Camera.Screen.X * world.Camera.Screen.Y);
    }

    private static float AreaInside(ReadOnlySpan<VertexPositionColorTexture> quad, Vector2 target)
    {
        Vector2 a = At(quad[0]),
            b = At(quad[1]),
            c = At(quad[2]),
            d = At(quad[3]);
        // Half the cross product of the diagonals, which needs the corners in order around the
        // quad. For 10 by 4 the diagonals (10, 4) and (-10, 4) give 80 / 2 = 40.
        float area = Math.Abs((c - a).X * (d - b).Y - (c - a).Y * (d - b).X) / 2;
        // Also guards the division below, since a box without width or height has no area.
        if (area == 0)
            return 0;
        Vector2 low = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)),
            high = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        // The part of the bounding box within the target: from -5 to 5 in X, half remains. This is
        // exact for upright rectangles and an estimate for turned ones.
        var share =
            (Vector2.Clamp(high, default, target) - Vector2.Clamp(low, default, target)) / (high - low);
        return area * share.X * share.Y;

        static Vector2 At(VertexPositionColorTexture corner) => new(corner.Position.X, corner.Position.Y);
    }
}
