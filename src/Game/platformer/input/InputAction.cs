namespace EmberWilds.KorruEngine;

/// <summary>What a player can want; the two moves are axes, all others buttons.</summary>
public enum InputAction
{
    None,
    Jump,
    Attack,
    SubAttack,
    SubAttack_2,
    SubAttack_3,
    Dash,
    Run,
    MoveHorizontal,
    MoveVertical,
    Pause,
    Misc_1,
    Misc_2,
}
