using System.Runtime;

namespace Engine;

/// <summary>Runs work that makes many objects at once, without any garbage collection meanwhile.</summary>
public static class GarbageBreak
{
    /// <summary>How many bytes the work can make before garbage is collected after all.</summary>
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

    /// <returns>False when garbage is collected as usual.</returns>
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
            // Other threads have made so many objects that the break is over already
        }
    }
}
