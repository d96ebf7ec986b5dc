namespace EmberWilds.SpaceShooter;

/// <summary>A part of a boss that turns; a hand of the punch clock races only while it flies.</summary>
public sealed class Wheel : Component
{
    public float degreesASecond;

    /// <summary>Turns only while this boss moves.</summary>
    public AttackBoss? whileMoving;

    protected override void Update()
    {
        if (whileMoving is not { canMove: false })
            Object.LocalAngle += degreesASecond * Clock.Delta;
    }
}
