/*
 * Fills the fields of KorruInput straight from the keyboard, each control from the key set in
 * keycodes, without asking an InputManager. Only SetInputs is replaced: the lock, the clearing and
 * the record of previous axis values come from the base class, so its direction methods work here
 * unchanged.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Controls with keys of their own. No character of the game uses them.</summary>
public sealed class KorruKeycodeInput : KorruInput
{
    public sealed class Keycodes
    {
        public Key dPad_Up = Key.W,
            dPad_Down = Key.S,
            dPad_Left = Key.A,
            dPad_Right = Key.D,
            attack = Key.G,
            subAttack_1 = Key.T,
            subAttack_2 = Key.Y,
            subAttack_3 = Key.U,
            jump = Key.H,
            dash = Key.E,
            run = Key.R,
            misc_1 = Key.I,
            misc_2 = Key.O,
            pause = Key.Enter;
    }

    /// <summary>
    /// Each component has its own set, so changing a key here leaves other actors as they are.
    /// </summary>
    public Keycodes keycodes = new();

    public override void SetInputs()
    {
        // Only the lock matters here; unlike in the base class, a missing InputManager does not
        // clear the input.
        if (IsLocked)
            ClearInput();
        else
        {
            isAttackButtonDown = World.Input.IsDown(keycodes.attack);
            isSubAttackButtonDown = World.Input.IsDown(keycodes.subAttack_1);
            isSubAttack_2ButtonDown = World.Input.IsDown(keycodes.subAttack_2);
            isSubAttack_3ButtonDown = World.Input.IsDown(keycodes.subAttack_3);
            isAttackButtonDownThisFrame = World.Input.Pressed(keycodes.attack);
            isSubAttackButtonDownThisFrame = World.Input.Pressed(keycodes.subAttack_1);
            isSubAttack_2ButtonDownThisFrame = World.Input.Pressed(keycodes.subAttack_2);
            isSubAttack_3ButtonDownThisFrame = World.Input.Pressed(keycodes.subAttack_3);
            isJumpButtonDown = World.Input.IsDown(keycodes.jump);
            isJumpButtonDownThisFrame = World.Input.Pressed(keycodes.jump);
            isDashButtonDown = World.Input.IsDown(keycodes.dash);
            isDashButtonDownThisFrame = World.Input.Pressed(keycodes.dash);
            isRunButtonDown = World.Input.IsDown(keycodes.run);
            isMisc_1ButtonDown = World.Input.IsDown(keycodes.misc_1);
            isMisc_1ButtonDownThisFrame = World.Input.Pressed(keycodes.misc_1);
            isMisc_2ButtonDown = World.Input.IsDown(keycodes.misc_2);
            isMisc_2ButtonDownThisFrame = World.Input.Pressed(keycodes.misc_2);
            // These values are already -1, 0 or 1 and need no rounding. With both keys of an axis
            // held, the first one wins: right and left together give 1, up and down together give
            // 1.
            SetAxes(
                Axis(more: keycodes.dPad_Right, less: keycodes.dPad_Left),
                Axis(more: keycodes.dPad_Up, less: keycodes.dPad_Down)
            );
        }
        // Stands outside the lock, so the pause key is still read at time scale 0 while isEnabled
        // is true. It has to follow ClearInput, which would wipe the value.
        if (isEnabled)
            isPauseButtonDown = World.Input.IsDown(keycodes.pause);
    }

    /// <summary>The value of an axis with a key for each direction.</summary>
    private float Axis(Key more, Key less) =>
        World.Input.IsDown(more) ? 1
        : World.Input.IsDown(less) ? -1
        : 0;
}
