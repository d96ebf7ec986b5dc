namespace EmberWilds.KorruEngine;

/// <summary>The actor is in the air without a jump. The controller begins this state, and ends it at a landing.</summary>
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
