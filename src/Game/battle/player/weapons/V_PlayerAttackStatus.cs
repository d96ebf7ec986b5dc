namespace EmberWilds;

/// <summary>Tells the player what the animations of his gun hand call.</summary>
public sealed class V_PlayerAttackStatus : Component
{
    public void ShootNow() => Registry.Hero?.ShootNow();

    public void ShootIdleEnd() => Registry.Hero?.ShootEnd(mayFireAgain: true);

    public void ShootMoveEnd() => Registry.Hero?.ShootEnd(mayFireAgain: true);
}
