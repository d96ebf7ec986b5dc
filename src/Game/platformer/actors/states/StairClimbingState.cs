namespace EmberWilds.KorruEngine;

/// <summary>Up and down stairs that one can also pass by.</summary>
public class StairClimbingState : KorruState
{
    public const string idString = "StairClimbing";

    public bool canJump,
        canDropThrough = true;

    public void Drop() => NotBuilt.Yet();
}
