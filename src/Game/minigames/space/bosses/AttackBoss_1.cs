namespace EmberWilds.SpaceShooter;

/// <summary>The boss of the first stage, a toll booth. It swings at the right edge and fires fans of shots.</summary>
public sealed class AttackBoss_1 : BobbingBoss
{
    protected override void Arrive() => bulletSpawner?.StartShotRoutine();

    protected override void Update()
    {
        if (canMove && !Field.isPause)
            Bob();
    }
}
