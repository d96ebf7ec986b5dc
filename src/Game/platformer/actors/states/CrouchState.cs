namespace EmberWilds.KorruEngine;

/// <summary>Makes oneself small, and perhaps creeps on.</summary>
public class CrouchState : KorruState
{
    public const string idString = "Crouching";

    public float moveSpeed = 5;
    public bool canJump,
        allowAccelerationOnMove,
        isSkidComplete;

    public bool CanExitCrouch() => NotBuilt.Yet<bool>();

    public bool WillAllowMovement() => NotBuilt.Yet<bool>();
}
