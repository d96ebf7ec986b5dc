using System.Diagnostics;
using System.Runtime.InteropServices;

namespace EmberWilds.Rehearsal;

/// <summary>Measures how long the current thread has worked.</summary>
public static partial class ThreadTime
{
    private const int OfThisThread = 3;

    /// <summary>In milliseconds. On systems other than Linux it is the time that has passed.</summary>
    public static double Now =>
        OperatingSystem.IsLinux() && clock_gettime(OfThisThread, out var time) == 0
            ? time.Seconds * 1e3 + time.Nanoseconds / 1e6
            : Stopwatch.GetTimestamp() * 1e3 / Stopwatch.Frequency;

    [StructLayout(LayoutKind.Sequential)]
    private struct Moment
    {
        public nint Seconds,
            Nanoseconds;
    }

    [LibraryImport("libc")]
    private static partial int clock_gettime(int clock, out Moment time);
}
