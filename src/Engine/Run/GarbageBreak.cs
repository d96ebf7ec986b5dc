using System.Runtime;

namespace Engine;

/// <summary>Runs work that makes many objects at once without a search for garbage. Nearly all of them stay, so the search would be in vain.</summary>
public static class GarbageBreak
{
    /// <summary>Bytes that the work can make before garbage is searched after all. All windows take 23 MB.</summary>
    private const long MostBytes = 40L << 20;

    public static T During<T>(Func<T> make)
    {
        bool isOn = Begin();
        try
        {
            return make();
        }
        finally
        {
            if (isOn)
                End();
        }
    }

    /// <returns>False when there is too little memory. Garbage is then collected as usual.</returns>
    private static bool Begin()
    {
        try
        {
            return GC.TryStartNoGCRegion(MostBytes, disallowFullBlockingGC: true);
        }
        catch (Exception refusal) when (refusal is ArgumentOutOfRangeException or InvalidOperationException)
        {
            return false;
        }
    }

    private static void End()
    {
        try
        {
            if (GCSettings.LatencyMode == GCLatencyMode.NoGCRegion)
                GC.EndNoGCRegion();
        }
        catch (InvalidOperationException)
        {
            // Another thread has made so much just now that the break is over already
        }
    }
}
