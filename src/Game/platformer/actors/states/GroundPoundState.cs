namespace EmberWilds.KorruEngine;

/// <summary>Hovers for a moment and then comes down hard.</summary>
public class GroundPoundState : KorruState
{
    public const string idString = "GroundPound";

    public bool canCancelWithJump,
        isInvincibleDuringGroundPound;
}
