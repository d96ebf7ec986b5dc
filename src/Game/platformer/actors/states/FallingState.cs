namespace EmberWilds.KorruEngine;

/// <summary>The actor is in the air without a jump.</summary>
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
