/*
 * Keeps the current input manager for all who ask through Instance, and the touch manager that
 * Awake finds in the scene, whose answers a subclass may add to its own while UseTouchInput is
 * true.
 */
namespace EmberWilds.KorruEngine;

public abstract class InputManager : Stepped, IInputManager
{
    protected static InputManager? instance;

    protected ITouchInputManager? touchInputManager;

    /// <summary>
    /// A manager that no longer exists counts as null, so callers need only one check.
    /// </summary>
    public static IInputManager? Instance => instance is { Exists: true } ? instance : null;

    public static void SetInstance(InputManager manager) => instance = manager;

    bool IInputAnswers.Enabled
    {
        get => Enabled;
        set
        {
            // Without the identity check, a manager that is its own touch manager would call this
            // setter without end.
            if (touchInputManager != null && !ReferenceEquals(touchInputManager, this))
                touchInputManager.Enabled = value;
            Enabled = value;
        }
    }

    public ITouchInputManager? TouchInputManager => touchInputManager;

    public virtual bool UseTouchInput => touchInputManager is { Enabled: true };

    protected override void Awake() => touchInputManager = Object.Find<ITouchInputManager>();

    public abstract bool GetButton(int playerId, InputAction action);
    public abstract bool GetButtonDown(int playerId, InputAction action);
    public abstract bool GetButtonUp(int playerId, InputAction action);
    public abstract float GetAxis(int playerId, InputAction action);
}
