using EmberWilds.Rehearsal;
using Engine;

namespace Bench;

internal static class DrawnFrames
{
    private const int Frames = 300;

    /// <summary>Returns the garbage of a frame in bytes, and the most draw calls of any frame.</summary>
    public static (long Bytes, long Draws) CostOf(Session session, Studio studio)
    {
        long draws = 0;
        for (int i = 0; i < Frames; i++)
            Draw();
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < Frames; i++)
            Draw();
        return ((GC.GetAllocatedBytesForCurrentThread() - before) / Frames, draws);

        void Draw()
        {
            session.Frame();
            draws = Math.Max(draws, studio.Draw(session.World).DrawCalls);
        }
    }
}
