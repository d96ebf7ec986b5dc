namespace EmberWilds.SpaceShooter;

/// <summary>A part of a boss that turns, always or only while the boss flies.</summary>
public sealed class Wheel : Component
{
    public float degreesASecond;

    /// <summary>Null for a part that always turns.</summary>
    public AttackBoss? whileMoving;

    protected override void Update()
    {
        if (whileMoving is not { canMove: false })
            Object.LocalAngle += degreesASecond * Clock.Delta;
    }
}
