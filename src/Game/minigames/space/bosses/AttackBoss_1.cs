namespace EmberWilds.SpaceShooter;

/// <summary>The boss of the first stage, a toll booth.</summary>
public sealed class AttackBoss_1 : BobbingBoss
{
    protected override void Arrive() => bulletSpawner?.StartShotRoutine();

    protected override void Update()
    {
        if (canMove && !Field.isPause)
            Bob();
    }
}
