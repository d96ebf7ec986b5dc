namespace EmberWilds.KorruEngine;

/// <summary>A platform that goes to and fro and takes its passengers along.</summary>
public class MovingPlatform : PhysicsMover
{
    public Vector2 GetVelocity() => NotBuilt.Yet<Vector2>();
}
