/*
 * Copies the state of one player's controls into public fields. ReadInput calls SetInputs, which
 * asks the current InputManager about each action, rounds the axes to whole numbers and hands them
 * to SetAxes. SetAxes keeps the former values, and the direction methods at the end compare old
 * with new to find the step at which a direction begins. While the controls are locked, or when
 * there is no manager, ClearInput puts everything to rest instead.
 */
namespace EmberWilds.KorruEngine;

/// <summary>
/// A person's controls on an actor. This component reads them in each time step, and all other code takes them from here.
/// </summary>
public class KorruInput : Stepped
{
    private const float DeadZone = 0.5f;

    /// <summary>
    /// GameManager turns this off while players spawn. The fields are then cleared at the next
    /// SetInputs rather than left as they were.
    /// </summary>
    public bool isEnabled = true;
    public int playerId;
    public bool willAcceptInputWhenPaused;

    public bool isJumpButtonDown,
        isJumpButtonDownThisFrame,
        isDashButtonDown,
        isDashButtonDownThisFrame,
        isRunButtonDown;

    public bool isAttackButtonDown,
        isAttackButtonDownThisFrame;

    public bool isSubAttackButtonDown,
        isSubAttackButtonDownThisFrame;
    public bool isSubAttack_2ButtonDown,
        isSubAttack_2ButtonDownThisFrame,
        isSubAttack_3ButtonDown,
        isSubAttack_3ButtonDownThisFrame;
    public bool isPauseButtonDown;

    public bool isMisc_1ButtonDown,
        isMisc_1ButtonDownThisFrame;

    public bool isMisc_2ButtonDown,
        isMisc_2ButtonDownThisFrame;

    /// <summary>The axes, always -1, 0 or 1.</summary>
    public float horizontalAxis,
        verticalAxis,
        previousHorizontalAxis,
        previousVerticalAxis;

    /// <summary>Has no effect: the keyboard always works.</summary>
    public bool isKeyboardEnabled = true;

    /// <summary>
    /// willAcceptInputWhenPaused outweighs both other conditions: with it set, the controls are
    /// read at time scale 0 and also when isEnabled is false.
    /// </summary>
    protected bool IsLocked => (!isEnabled || Clock.Scale <= 0) && !willAcceptInputWhenPaused;

    /// <summary>
    /// Goes through the virtual SetInputs, so a subclass can take its input from another source and
    /// keep the rest.
    /// </summary>
    protected internal override void ReadInput() => SetInputs();

    public virtual void SetInputs()
    {
        if (IsLocked || InputManager.Instance is not { } manager)
        {
            // Clearing matters here: a button held when the lock began would otherwise stay down
            // for as long as the lock lasts.
            ClearInput();
            return;
        }
        bool Held(InputAction action) => manager.GetButton(playerId, action);
        bool Pressed(InputAction action) => manager.GetButtonDown(playerId, action);
        isAttackButtonDown = Held(InputAction.Attack);
        isSubAttackButtonDown = Held(InputAction.SubAttack);
        isSubAttack_2ButtonDown = Held(InputAction.SubAttack_2);
        isSubAttack_3ButtonDown = Held(InputAction.SubAttack_3);
        isAttackButtonDownThisFrame = Pressed(InputAction.Attack);
        isSubAttackButtonDownThisFrame = Pressed(InputAction.SubAttack);
        isSubAttack_2ButtonDownThisFrame = Pressed(InputAction.SubAttack_2);
        isSubAttack_3ButtonDownThisFrame = Pressed(InputAction.SubAttack_3);
        isJumpButtonDown = Held(InputAction.Jump);
        isJumpButtonDownThisFrame = Pressed(InputAction.Jump);
        isDashButtonDown = Held(InputAction.Dash);
        isDashButtonDownThisFrame = Pressed(InputAction.Dash);
        isRunButtonDown = Held(InputAction.Run);
        // Takes the press, not the hold, so holding the button does not ask for a pause again at
        // each step.
        isPauseButtonDown = Pressed(InputAction.Pause);
        isMisc_1ButtonDown = Held(InputAction.Misc_1);
        isMisc_2ButtonDown = Held(InputAction.Misc_2);
        isMisc_1ButtonDownThisFrame = Pressed(InputAction.Misc_1);
        isMisc_2ButtonDownThisFrame = Pressed(InputAction.Misc_2);
        SetAxes(
            Snapped(manager.GetAxis(playerId, InputAction.MoveHorizontal)),
            Snapped(manager.GetAxis(playerId, InputAction.MoveVertical))
        );
    }

    /// <summary>
    /// Must run once per time step. With the axis going from 0 to 1, the first call leaves previous
    /// 0 and current 1, a new press; a second call leaves 1 and 1, and the press is gone.
    /// </summary>
    protected void SetAxes(float horizontal, float vertical)
    {
        (previousHorizontalAxis, previousVerticalAxis) = (horizontalAxis, verticalAxis);
        (horizontalAxis, verticalAxis) = (horizontal, vertical);
    }

    /// <summary>
    /// The limit itself still counts as rest: 0.5 gives 0, 0.6 gives 1 and -0.6 gives -1.
    /// </summary>
    private static float Snapped(float axis) =>
        axis > DeadZone ? 1
        : axis < -DeadZone ? -1
        : 0;

    public void ClearInput()
    {
        isJumpButtonDown =
            isJumpButtonDownThisFrame =
            isDashButtonDown =
            isDashButtonDownThisFrame =
            isRunButtonDown =
            isPauseButtonDown =
                false;
        isAttackButtonDown = isSubAttackButtonDown = isSubAttack_2ButtonDown = isSubAttack_3ButtonDown = false;
        isAttackButtonDownThisFrame =
            isSubAttackButtonDownThisFrame =
            isSubAttack_2ButtonDownThisFrame =
            isSubAttack_3ButtonDownThisFrame =
                false;
        isMisc_1ButtonDown =
            isMisc_2ButtonDown =
            isMisc_1ButtonDownThisFrame =
            isMisc_2ButtonDownThisFrame =
                false;
        // The previous values are cleared too, so a direction held throughout a lock counts as
        // newly pressed when the lock ends.
        horizontalAxis = verticalAxis = previousHorizontalAxis = previousVerticalAxis = 0;
    }

    /// <summary>
    /// Comparing floats exactly works because the axes hold only whole numbers. A jump straight
    /// from -1 to 1 counts as a press as well.
    /// </summary>
    public bool IsUpButtonDownThisFrame() => verticalAxis == 1 && previousVerticalAxis != 1;

    public bool IsDownButtonDownThisFrame() => verticalAxis == -1 && previousVerticalAxis != -1;

    public bool IsRightButtonDownThisFrame() => horizontalAxis == 1 && previousHorizontalAxis != 1;

    public bool IsLeftButtonDownThisFrame() => horizontalAxis == -1 && previousHorizontalAxis != -1;

    public bool GetIsKeyboardEnabled() => isKeyboardEnabled;
}
