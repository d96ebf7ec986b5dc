/*
 * Passes a new gravity scale on to the bodies in physicsObjects, at once through SetGravityScale,
 * or after the bodies have moved when gravityScale was written directly.
 */
namespace EmberWilds.KorruEngine;

// Gravity, which a level may weaken or turn over
public partial class PhysicsManager
{
    public const float Upright = 1;

    /// <summary>Below 0 everything falls upwards.</summary>
    public float gravityScale = 1;
    public float previousGravityScale = 1;

    public void SetGravityScale(float g)
    {
        gravityScale = g;
        for (int i = physicsObjects.Count - 1; i >= 0; i--)
            physicsObjects[i].SyncGravityScale();
    }

    public void FlipGravity() => SetGravityScale(-gravityScale);

    public void CheckGravityScale()
    {
        // Catches direct writes to the field, which reach no body by themselves.
        if (gravityScale != previousGravityScale)
            SetGravityScale(gravityScale);
        previousGravityScale = gravityScale;
    }
}
