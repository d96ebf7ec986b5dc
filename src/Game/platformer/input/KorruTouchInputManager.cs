/*
 * Turns touches into one state per InputAction, which the query methods read. ReadInput rebuilds
 * the states from the fingers now on the screen and from the touches that Update kept in frames
 * without a time step, and CheckTouchAtPosition finds the keys under each position.
 * CreateTouchControls has to hand over those keys first; until then no touch presses anything.
 */
namespace EmberWilds.KorruEngine;

/// <summary>
/// Tells a level what the player does with the buttons on the screen. A touch that comes and goes between two time
/// steps counts at the next one.
/// </summary>
public sealed class KorruTouchInputManager : Stepped, ITouchInputManager
{
    public sealed class InputState
    {
        public float axisValue;
        public bool isDown,
            wasDown;
    }

    public TouchKeys? touchInterfaceObject;
    /// <summary>
    /// GetInput uses the number of the action as the index, so the values of InputAction must run
    /// from 0 without gaps.
    /// </summary>
    public readonly InputState[] inputStates =
    [
        .. Enum.GetValues<InputAction>().Select(static _ => new InputState()),
    ];

    private readonly List<Vector2> _waiting = [];
    private int _frame = -1;

    /// <summary>
    /// Only NeverDisplay keeps the keys away; DisplayForMobile shows them just as AlwaysDisplay
    /// does.
    /// </summary>
    private static bool IsWanted =>
        ProjectSettingsAsset.Instance.korruSettingsData.touchControlSettings.touchControlDisplay
        != KorruTouchInput.TouchControlDisplay.NeverDisplay;

    bool IInputAnswers.Enabled
    {
        get => IsSwitchedOn;
        set
        {
            // Switching off also hides the keys, but switching on does not show them again; that
            // takes a call of ToggleTouchInterface.
            if (!value)
                ToggleTouchInterface(willShow: false);
            Enabled = value;
        }
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        // Otherwise a button held at this moment would still be reported as down.
        ClearInputs();
    }

    public void CreateTouchControls(TouchKeys keys)
    {
        touchInterfaceObject = keys;
        ToggleTouchInterface(willShow: true);
    }

    public void ToggleTouchInterface(bool willShow)
    {
        if (touchInterfaceObject is { Exists: true } keys)
            keys.Object.Active = willShow && IsWanted;
    }

    // ---- the fingers

    protected internal override void ReadInput()
    {
        bool isNewFrame = _frame != Clock.FrameNumber;
        _frame = Clock.FrameNumber;
        // The right side is read before anything is written, so wasDown gets the state of the last
        // step. A finger that stays gives false then true, a press, and after that true and true,
        // a hold.
        foreach (var state in inputStates)
            (state.wasDown, state.isDown, state.axisValue) = (state.isDown, false, 0);
        // With the player dead, touches are skipped and held buttons come up. A missing player
        // does not block them.
        if (GameManager.Instance.player is not { isDead: true })
        {
            foreach (var finger in World.Input.Fingers)
                CheckTouchAtPosition(finger.At);
            foreach (var touch in _waiting)
                CheckTouchAtPosition(touch);
        }
        if (isNewFrame)
            _waiting.Clear();
    }

    protected override void Update()
    {
        // When a time step has run in this frame, ReadInput has already seen the fingers, and
        // keeping them would count a touch twice.
        if (_frame != Clock.FrameNumber && World.Input.Fingers.Count > 0)
            _waiting.AddRange(World.Input.Fingers.Where(static f => f.Began).Select(static f => f.At));
    }

    private void ClearInputs()
    {
        foreach (var state in inputStates)
            (state.axisValue, state.isDown, state.wasDown) = (0, false, false);
    }

    private void CheckTouchAtPosition(Vector2 position)
    {
        foreach (var key in touchInterfaceObject is { Exists: true } keys ? keys.Under(position) : [])
        {
            var state = GetInput(key.Action);
            // One key can press two actions, but only the first of them gets the axis value.
            state.isDown = GetInput(key.Also).isDown = true;
            // A key without a direction leaves the axis alone. Among several touched keys with
            // one, the last to be checked decides.
            if (key.Axis != 0)
                state.axisValue = key.Axis;
        }
    }

    // ---- what is pressed; playerId has no effect

    public InputState GetInput(InputAction action) => inputStates[(int)action];

    public bool GetButton(int playerId, InputAction action) => GetInput(action).isDown;

    public bool GetButtonDown(int playerId, InputAction action) =>
        GetInput(action) is { isDown: true, wasDown: false };

    public bool GetButtonUp(int playerId, InputAction action) =>
        GetInput(action) is { isDown: false, wasDown: true };

    public float GetAxis(int playerId, InputAction action) => GetInput(action).axisValue;
}
