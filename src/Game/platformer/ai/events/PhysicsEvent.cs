/*
 * Listens to the collisions of the actor's body from Enable on, and activates at the first new
 * contact on the chosen side. The handler then unsubscribes itself, so the event happens at most
 * once for each Enable.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Happens when the actor's body has just met a wall, a floor or a ceiling.</summary>
public sealed class PhysicsEvent : KorruAIEvent
{
    public CollisionSide collisionSide;
    public KorruPhysics? physicsObject;

    public override EventType GetEventType() => EventType.Physics;

    public override void Enable()
    {
        // Must run before physicsObject is replaced. Otherwise a second Enable would subscribe
        // twice to the same body, or leave the handler on the old one.
        Disable();
        base.Enable();
        physicsObject = aiRoutine?.slots.controller?.slots.physicsObject;
        if (physicsObject != null)
            physicsObject.OnPhysicsCollision += OnPhysicsCollision;
    }

    public override void Disable()
    {
        base.Disable();
        if (physicsObject != null)
            physicsObject.OnPhysicsCollision -= OnPhysicsCollision;
    }

    protected override void OnDestroy() => Disable();

    private void OnPhysicsCollision(KorruObject.Side side, Collider collider, KorruObject.CollisionType type)
    {
        if (type != KorruObject.CollisionType.Enter || !Matches(side))
            return;
        // Unsubscribes before the activation, so that an Enable made in response to it keeps its
        // new subscription.
        physicsObject!.OnPhysicsCollision -= OnPhysicsCollision;
        OnEventActivated();
    }

    private bool Matches(KorruObject.Side side)
    {
        // Side names are fixed in space, but floor and ceiling follow gravity: with a scale of -1,
        // Floor matches Side.Top.
        bool isUpright = physicsObject!.GravityScale() >= 0;
        return collisionSide switch
        {
            CollisionSide.EitherWall => side is KorruObject.Side.Left or KorruObject.Side.Right,
            CollisionSide.LeftWall => side == KorruObject.Side.Left,
            CollisionSide.RightWall => side == KorruObject.Side.Right,
            CollisionSide.Floor => side == (isUpright ? KorruObject.Side.Bottom : KorruObject.Side.Top),
            _ => side == (isUpright ? KorruObject.Side.Top : KorruObject.Side.Bottom),
        };
    }
}
