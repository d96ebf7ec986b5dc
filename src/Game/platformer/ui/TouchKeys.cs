/*
 * Keeps the touch buttons in line with what the player can do, and tells which of them lie under a
 * finger. Awake builds the table of keys and offers this object to the touch input manager. Update
 * looks at the player's abilities from time to time, and in each frame shrinks the touched buttons
 * and fades the whole set.
 */
using EmberWilds.KorruEngine;

namespace EmberWilds;

/// <summary>The adventure's buttons on the screen.</summary>
public sealed class TouchKeys : Component
{
    /// <summary>
    /// Opposite directions share one action and differ in the sign of Axis, which stays 0 for plain
    /// buttons. Also names a second action for the same button.
    /// </summary>
    public readonly record struct TouchKey(
        Image Image,
        InputAction Action,
        int Axis = 0,
        InputAction Also = default
    );

    private const float BetweenLooks = 0.3f,
        Pressed = 0.9f,
        SeenThrough = 0.35f,
        FadeSeconds = 0.12f;

    /// <summary>How far a thumb may slip off a button and still hold it, in pixels of the screen.</summary>
    private static readonly Vector2 Reach = new(12);

    public Image left,
        right,
        up,
        down,
        jump,
        attack,
        subAttack,
        dash,
        swap;

    public SceneObject wrench,
        gun;
    private TouchKey[] _keys = [];
    private float _untilLook;
    private Widget _all = null!;
    private float _wantedAlpha = 1;

    protected override void Awake()
    {
        _all = Object.Get<Widget>();
        _keys =
        [
            new(left, InputAction.MoveHorizontal, Axis: -1),
            new(right, InputAction.MoveHorizontal, Axis: 1),
            new(up, InputAction.MoveVertical, Axis: 1),
            new(down, InputAction.MoveVertical, Axis: -1),
            new(jump, InputAction.Jump),
            new(attack, InputAction.Attack),
            new(subAttack, InputAction.SubAttack),
            new(dash, InputAction.Dash, Also: InputAction.Run),
            new(swap, InputAction.Misc_1),
        ];
        // The table is filled before this call, so Under can already answer when the manager gets
        // the object.
        if (InputManager.Instance?.TouchInputManager is KorruTouchInputManager manager)
            manager.CreateTouchControls(this);
    }

    private void LookWhatHeHas()
    {
        if (GameManager.Instance.player is not { } duzu)
            return;
        bool Strikes(AttackBase.AttackImportance button) =>
            duzu.Object.AllBelow<AttackBase>().Any(a => a.isEnabled && a.input.button == button);
        attack.Object.Active = Strikes(AttackBase.AttackImportance.Primary);
        subAttack.Object.Active = Strikes(AttackBase.AttackImportance.Sub);
        gun.Active = duzu
            .Object.AllBelow<ChargeAttack>()
            .Any(static a => a.isEnabled && a.input.button == AttackBase.AttackImportance.Primary);
        // The attack button has two pictures, and exactly one is active: the gun if a primary
        // charge attack is enabled, otherwise the wrench.
        wrench.Active = !gun.Active;
        swap.Object.Active = duzu
            .Object.AllBelow<AttackSet>()
            .Any(static set => set is { isEnabled: true, allowFastToggle: true });
        // One button serves both dashing and running, so either ability is enough to show it.
        dash.Object.Active =
            duzu.Object.FindBelow<DashState>() is { isEnabled: true }
            || duzu.Object.FindBelow<MovingState>() is { runSettings.canRun: true };
    }

    /// <summary>
    /// Hidden buttons never match. Since each area grows by 12 pixels on every side, one finger may
    /// be on two neighbouring buttons at once, and both are returned.
    /// </summary>
    public IEnumerable<TouchKey> Under(Vector2 finger) =>
        _keys.Where(key =>
            key.Image.Object.ActiveInHierarchy
            && World.Interface.PixelsOf(key.Image).Grow(Reach).Contains(finger)
        );

    protected override void Update()
    {
        // The wait starts at 0, so the first frame already looks; after that the search through
        // the player's objects runs only about every 0.3 seconds.
        if ((_untilLook -= Clock.RealDelta) <= 0)
        {
            _untilLook = BetweenLooks;
            LookWhatHeHas();
        }
        bool isTouched = false;
        // All sizes are reset first, so a button that was let go returns to full size without
        // anybody remembering it.
        foreach (var key in _keys)
            key.Image.Object.LocalScale = Vector2.One;
        foreach (var finger in World.Input.Fingers)
        foreach (var key in Under(finger.At))
        {
            key.Image.Object.LocalScale = new(Pressed);
            isTouched = true;
        }
        Fade(isTouched);
    }

    /// <summary>Fades the buttons for a player with a keyboard.</summary>
    private void Fade(bool isTouched)
    {
        // A touch wins over a key held at the same time. With neither, the last wish stays, so the
        // buttons do not flicker between presses.
        if (isTouched)
            _wantedAlpha = 1;
        else if (!World.Input.AreKeysUp)
            _wantedAlpha = SeenThrough;
        // The exponential keeps the fade equally fast at any frame rate: after 0.12 seconds about
        // 63 percent of the way is done, so from 1 towards 0.35 the alpha is then near 0.59.
        _all.Alpha += (_wantedAlpha - _all.Alpha) * (1 - MathF.Exp(-Clock.RealDelta / FadeSeconds));
    }
}
