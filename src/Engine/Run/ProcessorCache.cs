using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics.X86;

namespace Engine;

/// <summary>
/// Lets the processor fetch a thing from memory before its turn comes: thousands of them don't fit into its caches, and
/// it would wait for each. Changes nothing but the time that a crowd takes.
/// </summary>
internal static class ProcessorCache
{
    private const int CacheLine = 64;

    /// <param name="bytes">So much of it will be looked at.</param>
    public static unsafe void Prefetch(object thing, int bytes)
    {
        if (!Sse.IsSupported)
            return;
        byte* start = *(byte**)Unsafe.AsPointer(ref thing); // may be where it was a moment ago: then nothing is gained
        for (int at = 0; at < bytes; at += CacheLine)
            Sse.Prefetch0(start + at);
    }
}
