/*
 * Keeps the list of movers, such as platforms, that carry this body. StepOntoMovers adds or renews
 * an entry through AddPhysicsMover, and ApplyPhysicsMovers lets each entry move the body until its
 * countdown runs out.
 */
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

public partial class KorruPhysics
{
    public void AddPhysicsMover(PhysicsMover mover)
    {
        foreach (var known in physicsMovers)
            if (known.physicsMover == mover)
            {
                // Renewing restarts the countdown without a second NotifyOfObjectOnTop.
                known.framesBeforeRemoval = mover.framesBeforeRemoval;
                return;
            }
        physicsMovers.Add(new() { physicsMover = mover, framesBeforeRemoval = mover.framesBeforeRemoval });
        mover.NotifyOfObjectOnTop(this);
    }

    public void ApplyPhysicsMovers()
    {
        // Backwards, so that RemoveAt doesn't shift entries still to be visited.
        for (int i = physicsMovers.Count - 1; i >= 0; i--)
        {
            var entry = physicsMovers[i];
            // A countdown of 2 gives three moves (2, 1, 0); the fourth call finds -1 and removes
            // the entry.
            if (!entry.physicsMover.Exists || entry.framesBeforeRemoval < 0)
            {
                entry.physicsMover.OnRemove(this);
                physicsMovers.RemoveAt(i);
                continue;
            }
            entry.physicsMover.MovePhysics(this);
            entry.framesBeforeRemoval--;
        }
    }

    /// <summary>Whether the ray has met a platform that comes down on the body.</summary>
    private bool IsRaycastMovingPlatformOverhead(in RayHit hit)
    {
        // A body in the air, or one that stands on a mover, gets no exception.
        if (
            !IsOnSurface()
            || properties.surfaceTag == Tag_Name.PhysicsMover
            || hit.Collider.Object.Find<MovingPlatform>() is not { } platform
        )
            return false;
        float fall = platform.GetVelocity().Y;
        return GravityScale() > 0 ? fall < 0 : fall > 0;
    }
}
