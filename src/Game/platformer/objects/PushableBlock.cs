/*
 * Carries its riders by handing its own body to Carry, and notes how far it has moved.
 */
namespace EmberWilds.KorruEngine;

/// <summary>A crate that takes along those who stand on it.</summary>
public sealed class PushableBlock : PhysicsMover
{
    public KorruPhysics? physicsObject;
    public Vector2 distanceMovedThisFrame;

    protected override void Awake()
    {
        physicsObject ??= Object.Find<KorruPhysics>();
        framesBeforeRemoval = 0;
    }

    public Vector2 GetVelocity() => physicsObject?.properties.velocity ?? default;

    public void SetPosition(Vector2 point)
    {
        Position = point;
        // Sets the present and the previous position alike, so that a jump to a new place leaves
        // no difference between the two that could pass for movement.
        if (physicsObject is { } body)
            body.properties.position = body.previousFrameProperties.position = point;
    }

    public override void MovePhysics(KorruPhysics rider)
    {
        distanceMovedThisFrame = physicsObject?.GetPositionChangeFromLastFrame() ?? default;
        Carry(physicsObject, rider);
    }
}
