namespace EmberWilds.KorruEngine;

public enum InputAction
{
    None,
    Jump,
    Attack,

    /// <summary>A shot.</summary>
    SubAttack,

    /// <summary>No button has this action or the next one.</summary>
    SubAttack_2,
    SubAttack_3,
    Dash,
    Run,
    MoveHorizontal,
    MoveVertical,
    Pause,

    /// <summary>Takes the previous weapon; <see cref="Misc_2"/> takes the next.</summary>
    Misc_1,
    Misc_2,
}
