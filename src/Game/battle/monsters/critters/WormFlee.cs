namespace EmberWilds;

/// <summary>Lets a critter flee straight from the player while he is near.</summary>
public sealed class WormFlee : WalkerMovement<V_Worm>
{
    private const float SafeDistance = 5;

    protected override void OnStart()
    {
        speed = Me.moveSpeed;
        base.OnStart();
    }

    protected override TaskStatus OnUpdate()
    {
        Vector2 feet = Me.Feet.Position,
            danger = Registry.Hero.getFootPos();
        if (DistanceTo(danger) > SafeDistance)
            Rest();
        else
            WalkTo(feet + Bursts.DirectionFromTo(danger, feet));
        return TaskStatus.Running;
    }
}
