namespace EmberWilds.SpaceShooter;

/// <summary>The toll booth: swings at the right edge and fires fans.</summary>
public sealed class AttackBoss_1 : BobbingBoss
{
    protected override void Arrive() => bulletSpawner?.StartShotRoutine();

    protected override void Update()
    {
        if (canMove && !Field.isPause)
            Bob();
    }
}
