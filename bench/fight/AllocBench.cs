/*
 * Lets a crowded fight run for a given time while each frame is also drawn, and divides the bytes
 * allocated on this thread by the number of frames. The fight is warmed up before the counting
 * starts, with the drawing already attached.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace Bench;

/// <summary>Measures the garbage of a crowded fight that is drawn: the bytes a frame, and whether a garbage collection happens.</summary>
public static class AllocBench
{
    private const int FramesASecond = (int)SessionSetup.FewestFramesASecond;

    public static Result Run(BenchOptions options)
    {
        int seconds = options.Get("seconds", otherwise: 60);
        using var studio = new Studio();
        var setup = new SessionSetup { FramesASecond = FramesASecond, Screen = new(320, 180) };
        using var fight = new CrowdedFight(
            setup,
            options.Get("monsters", otherwise: CrowdedFight.DefaultMonsters),
            strayBullets: options.Get("bullets", otherwise: 0)
        );
        // Attached before the warm-up, so that pictures are loaded by then and the drawing's
        // garbage counts too.
        fight.Session.BeforeFrame += () => studio.Draw(fight.Session.World);
        fight.WarmUp(seconds: 10);

        GC.Collect();
        // Read after the forced collection, which therefore isn't counted.
        int collections = GC.CollectionCount(generation: 0);
        long before = GC.GetAllocatedBytesForCurrentThread();
        fight.Session.Run(seconds);
        double bytes = (GC.GetAllocatedBytesForCurrentThread() - before) / (double)(seconds * FramesASecond);
        collections = GC.CollectionCount(generation: 0) - collections;
        Console.WriteLine($"{fight}, {collections} collections");
        // An idle fight fails as well, since its low number would prove nothing.
        return new Result(
            "alloc",
            bytes,
            Result.NoReference,
            Limit: 1024,
            "bytes",
            HasFailed: collections > 0 || fight.IsIdle
        );
    }
}
