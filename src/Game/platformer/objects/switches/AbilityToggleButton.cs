/*
 * Turns one of three changes to the player on or off at each press: which weapon he uses, whether
 * he can steer in a jump, or how he speeds up and slows down. The base class calls AddMechanic and
 * then Press, which keeps the button down for a while and raises it for the next press. The
 * private fields hold the parts of the player that were changed, so that OnDisable can put them
 * back.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Switches an ability of duzu on and off.</summary>
public sealed class AbilityToggleButton : AbilityButton
{
    public enum MechanicType
    {
        Weapon,
        FixedJump,
        Acceleration,
    }

    public enum WeaponType
    {
        Melee,
        Projectile,
    }

    private const float SecondsDown = 2.5f,
        OiledAcceleration = 0.25f;

    public MechanicType mechanicType;
    public WeaponType currentWeaponType;

    public bool isJumpFixed;

    public bool isAccelerationEnabled;

    /// <summary>
    /// The steps object that was changed, with its values from before; null while nothing needs to
    /// be put back.
    /// </summary>
    private (MovingState.MovementSpeed Steps, float Acceleration, float Deceleration)? _dry;
    private JumpState? _fixed;
    private ChargeAttack? _gun;

    protected override void Press() => Run(DownAndUp());

    /// <summary>Keeps the button down for some seconds, not counting the time of a talk.</summary>
    private IEnumerator<float> DownAndUp()
    {
        Switch(isDown: true);
        // While time is stopped nothing is subtracted, so the loop only waits. The raised button
        // then accepts a bounce again, as Switch clears hasActivated.
        for (float left = SecondsDown; left > 0; left -= timeStop.isTimeStopped ? 0 : Clock.StepSeconds)
            yield return StepRoutines.NextStep;
        Switch(isDown: false);
    }

    public override void AddMechanic()
    {
        Log.Note($"Adding: {mechanicType}");
        if (mechanicType == MechanicType.Acceleration)
            ToggleAcceleration();
        else if (mechanicType == MechanicType.FixedJump)
            ToggleFixedJump();
        else
            ToggleWeapon();
    }

    public void ToggleWeapon()
    {
        // True if this press leads to the gun: from Melee the type becomes Projectile, the melee
        // attack goes off and the gun moves to the primary button. The next press reverses all
        // three.
        bool shoots = currentWeaponType == WeaponType.Melee;
        currentWeaponType = shoots ? WeaponType.Projectile : WeaponType.Melee;
        Weapons?.meleeAttack?.SetEnabled(!shoots);
        _gun = Weapons?.subweaponAttackSet?.defaultAttack as ChargeAttack;
        if (_gun == null)
            return;
        _gun.input.button = shoots ? AttackBase.AttackImportance.Primary : AttackBase.AttackImportance.Sub;
        if (shoots)
            Weapons!.subweaponAttackSet!.Enable();
        else
            Weapons!.subweaponAttackSet!.Disable();
    }

    public void ToggleFixedJump()
    {
        // Flips even if no jump state is found, and the description follows this flag.
        isJumpFixed = !isJumpFixed;
        _fixed = Controller.Object.Find<JumpState>();
        if (_fixed == null)
            return;
        _fixed.freezeHorizontalMovement = isJumpFixed;
        _fixed.direction = Direction.Horizontal.Neutral; // otherwise duzu might now drift in the direction of his last jump off a wall
    }

    public void ToggleAcceleration()
    {
        isAccelerationEnabled = !isAccelerationEnabled;
        if (!isAccelerationEnabled)
            Dry();
        else if (Controller.movingState?.movementProperties is { } steps)
        {
            // Saves both values before they are overwritten; Dry needs them to undo the change.
            _dry = (steps, steps.acceleration, steps.deceleration);
            steps.acceleration = steps.deceleration = OiledAcceleration;
        }
    }

    private void Dry()
    {
        if (_dry is { } before)
            (before.Steps.acceleration, before.Steps.deceleration) = (
                before.Acceleration,
                before.Deceleration
            );
        // Forgets the saved values, so that a second call, as from OnDisable after a press has
        // already dried the player, does nothing.
        _dry = null;
    }

    /// <summary>
    /// Undoes changes on the player's own parts, which would otherwise outlast the button. The jump
    /// and gun fields stay null until their toggle has found something, so untouched parts are left
    /// alone.
    /// </summary>
    protected override void OnDisable()
    {
        Dry();
        if (_fixed != null)
            _fixed.freezeHorizontalMovement = false;
        if (_gun != null)
            _gun.input.button = AttackBase.AttackImportance.Sub;
        base.OnDisable();
    }

    /// <summary>
    /// Is asked only after the toggle, so each key names the state that the press has brought
    /// about: a change from Melee to Projectile gives "button_to_gun".
    /// </summary>
    public override string GetAbilityDescription() =>
        mechanicType switch
        {
            MechanicType.Weapon => currentWeaponType == WeaponType.Projectile
                ? "button_to_gun"
                : "button_to_wrench",
            MechanicType.FixedJump => isJumpFixed ? "button_fixed" : "button_free",
            _ => isAccelerationEnabled ? "button_oil" : "button_dry",
        };
}
