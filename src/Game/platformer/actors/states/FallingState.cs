/*
 * Sets the id and the knockback and turn animation flags; it adds no movement.
 */
namespace EmberWilds.KorruEngine;

public sealed class FallingState : KorruState
{
    public const string idString = "Falling";

    protected override void Awake()
    {
        id = idString;
        isKnockbackEnabled = doesTurnAnimationHavePriority = true;
        GetController();
    }
}
