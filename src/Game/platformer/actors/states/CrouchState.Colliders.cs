/*
 * Resizes the collider of the actor and that of the controller between a standing and a crouching
 * box. GetColliders must store the standing values while the box still has them, because
 * SetToNonCrouchingCollider later writes them back to both.
 */
namespace EmberWilds.KorruEngine;

public partial class CrouchState
{
    public Vector2 colliderSize = new(1, 0.9f),
        colliderOffset = new(0, -0.48f);
    public Collider? actorCollider,
        controllerCollider;
    public Vector2 nonCrouchingColliderSize,
        nonCrouchingColliderOffset;

    public void GetColliders()
    {
        // Once a collider is found, later calls do nothing, so a shrunken box is not recorded as
        // the standing one.
        if (actorCollider != null || Actor.Object.Find<Collider>() is not { } own)
            return;
        actorCollider = own;
        controllerCollider = controller.Object.Find<Collider>();
        (nonCrouchingColliderSize, nonCrouchingColliderOffset) = (own.Size, own.Offset);
    }

    public void SetToCrouchingCollider() => Resize(colliderSize, colliderOffset);

    public void SetToNonCrouchingCollider() => Resize(nonCrouchingColliderSize, nonCrouchingColliderOffset);

    private void Resize(Vector2 size, Vector2 offset)
    {
        foreach (var box in (ReadOnlySpan<Collider?>)[actorCollider, controllerCollider])
            if (box != null)
                (box.Size, box.Offset) = (size, offset);
    }
}
