namespace EmberWilds.KorruEngine;

/// <summary>A short burst of speed, on the ground or in the air.</summary>
public class DashState : KorruState
{
    public const string idString = "Dashing";

    public bool canJump;
}
