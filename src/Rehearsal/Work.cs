using System.Runtime;

namespace EmberWilds.Rehearsal;

/// <summary>What a thread has done so far, or between two moments: milliseconds in all, those of them that went into compiling, and bytes of new objects.</summary>
/// <param name="CollectingMilliseconds">Milliseconds for which garbage was cleared away while the game stood still, by whatever thread.</param>
public readonly record struct Work(
    double Milliseconds,
    double CompilingMilliseconds,
    double CollectingMilliseconds,
    long Bytes
)
{
    /// <summary>Of the current thread since its beginning.</summary>
    public static Work Now =>
        new(
            ThreadTime.Now,
            JitInfo.GetCompilationTime(currentThread: true).TotalMilliseconds,
            GC.GetTotalPauseDuration().TotalMilliseconds,
            GC.GetAllocatedBytesForCurrentThread()
        );

    public static Work operator -(Work later, Work earlier) =>
        new(
            later.Milliseconds - earlier.Milliseconds,
            later.CompilingMilliseconds - earlier.CompilingMilliseconds,
            later.CollectingMilliseconds - earlier.CollectingMilliseconds,
            later.Bytes - earlier.Bytes
        );
}
