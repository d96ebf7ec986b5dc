namespace EmberWilds.KorruEngine;

/// <summary>In the air without a jump. The controller begins it, and ends it at a landing.</summary>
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
