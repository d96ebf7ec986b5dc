using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>The platforms and belts on which a body stands.</summary>
public partial class KorruPhysics
{
    /// <summary>Notes that the feet have found a platform or belt, which carries the body from now on.</summary>
    public void AddPhysicsMover(PhysicsMover mover)
    {
        foreach (var known in physicsMovers)
            if (known.physicsMover == mover)
            {
                known.framesBeforeRemoval = mover.framesBeforeRemoval;
                return;
            }
        physicsMovers.Add(new() { physicsMover = mover, framesBeforeRemoval = mover.framesBeforeRemoval });
        mover.NotifyOfObjectOnTop(this);
    }

    public void ApplyPhysicsMovers()
    {
        for (int i = physicsMovers.Count - 1; i >= 0; i--)
        {
            var entry = physicsMovers[i];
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

    /// <summary>
    /// Whether a ray has hit a platform that comes down on the body while the body stands on something else. Such a
    /// platform is no floor for the body.
    /// </summary>
    private bool IsRaycastMovingPlatformOverhead(in RayHit hit)
    {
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
