using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics.X86;

namespace Engine;

internal static class ProcessorCache
{
    private const int CacheLine = 64;

    public static unsafe void Prefetch(object thing, int bytes)
    {
        if (!Sse.IsSupported)
            return;
        byte* start = *(byte**)Unsafe.AsPointer(ref thing); // the address may be out of date by now, which does no harm
        for (int at = 0; at < bytes; at += CacheLine)
            Sse.Prefetch0(start + at);
    }
}
