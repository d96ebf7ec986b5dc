namespace EmberWilds;

/// <summary>Passes what the clips of a gun hand call on to the player.</summary>
/// <remarks>The clips of swings are the body's, and call the player on the same object themselves.</remarks>
public sealed class V_PlayerAttackStatus : Component
{
    public void ShootNow() => Registry.Hero?.ShootNow();

    public void ShootIdleEnd() => Registry.Hero?.ShootEnd(mayFireAgain: true);

    public void ShootMoveEnd() => Registry.Hero?.ShootEnd(mayFireAgain: true);
}
