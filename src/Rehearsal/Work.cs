using System.Runtime;

namespace EmberWilds.Rehearsal;

/// <summary>What a thread has done so far, or between two moments.</summary>
/// <param name="CollectingMilliseconds">The time for which garbage collection stopped all threads.</param>
public readonly record struct Work(
    double Milliseconds,
    double CompilingMilliseconds,
    double CollectingMilliseconds,
    long Bytes
)
{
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
