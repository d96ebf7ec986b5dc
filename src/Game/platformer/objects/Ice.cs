namespace EmberWilds.KorruEngine;

/// <summary>A floor on which everybody starts slowly and stops late.</summary>
public sealed class Ice : PhysicsMover
{
    /// <summary>By how much a body's speed may change at each time step: as it starts, and as it stops.</summary>
    public float acceleration = 0.25f,
        deceleration = 0.1f;

    public override void MovePhysics(KorruPhysics body)
    {
        float facing = 1;
        if (body.korruObject?.slots.controller is { } controller)
        {
            if (controller.StateID() == DashState.idString)
                return;
            facing = (int)controller.direction.horizontal;
        }
        body.properties.FloorAcceleration.X = facing * acceleration;
        body.properties.FloorDeceleration.X = deceleration;
    }

    /// <summary>Ends the effect of the ice, unless another floor, platform or belt also carries the body.</summary>
    public override void OnRemove(KorruPhysics body)
    {
        if (body.physicsMovers.Count > 1)
            return;
        body.properties.FloorAcceleration.X = body.properties.FloorDeceleration.X = 0;
        if (body.properties.deceleration.X == 0)
            body.SetVelocityX(0);
    }
}
