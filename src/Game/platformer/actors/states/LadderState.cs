namespace EmberWilds.KorruEngine;

/// <summary>Up and down a ladder.</summary>
public class LadderState : KorruState
{
    public const string idString = "ClimbingLadder";

    public enum OnJump
    {
        Drop,
        Jump,
    }

    public OnJump onJump;
}
