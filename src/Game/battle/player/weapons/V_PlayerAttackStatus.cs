namespace EmberWilds;

/// <summary>Passes the calls of the gun hand's animations on to the player.</summary>
public sealed class V_PlayerAttackStatus : Component
{
    public void ShootNow() => Registry.Hero?.ShootNow();

    public void ShootIdleEnd() => Registry.Hero?.ShootEnd(mayFireAgain: true);

    public void ShootMoveEnd() => Registry.Hero?.ShootEnd(mayFireAgain: true);
}
