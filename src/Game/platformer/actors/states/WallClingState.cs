namespace EmberWilds.KorruEngine;

/// <summary>Holds on to a wall, slides down or climbs it, and jumps off.</summary>
public class WallClingState : KorruState
{
    public const string idString = "WallCling";

    public bool IsWallJumpPossible() => NotBuilt.Yet<bool>();

    public void ResetCooldownFrames() => NotBuilt.Yet();
}
