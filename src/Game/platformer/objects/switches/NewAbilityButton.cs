/*
 * Teaches the player one ability, picked by mechanicType, when AddMechanic is called. AddMechanic
 * hands over to one of the Add methods; each sets its flag on Learnt first and then sets up the
 * ability itself. Flying is the one that finishes later, in the routine GrowWings.
 * GetAbilityDescription picks its string by the same value, so a new MechanicType needs a case in
 * both switches.
 */
namespace EmberWilds.KorruEngine;

/// <summary>A button that stays down and teaches duzu something for this level.</summary>
public sealed class NewAbilityButton : AbilityButton
{
    public enum MechanicType
    {
        Bounce,
        Projectile,
        DoubleJump,
        Flying,
        WallCling,
    }

    private const int Jumps = 2;
    private const float SecondsBeforeWings = 0.525f;

    public MechanicType mechanicType;

    public override void AddMechanic()
    {
        Log.Note($"Adding: {mechanicType}");
        switch (mechanicType)
        {
            case MechanicType.Projectile:
                AddProjectileAttack();
                break;
            case MechanicType.DoubleJump:
                AddDoubleJump();
                break;
            case MechanicType.Flying:
                AddFlying();
                break;
            case MechanicType.WallCling:
                AddWallCling();
                break;
            // Bounce has no case of its own; it and values without a case end here, as in
            // GetAbilityDescription.
            default:
                AddBounce();
                break;
        }
    }

    public void AddBounce()
    {
        Learnt.hasUnlockedBounce = true;
        AddBounceState();
    }

    public void AddProjectileAttack()
    {
        Learnt.hasUnlockedProjectile = true;
        Weapons?.subweaponAttackSet?.Enable();
    }

    public void AddDoubleJump()
    {
        Learnt.hasUnlockedDoubleJump = true;
        // Without a JumpState the flag on Learnt is still set, but no jump number changes.
        if (Controller.Object.Find<JumpState>() is { } jump)
            jump.multipleJumpNumber = Jumps;
    }

    public void AddFlying()
    {
        Learnt.hasUnlockedFly = true;
        Run(GrowWings());
    }

    private static IEnumerator<float> GrowWings()
    {
        // The flag is set at once, but gravity stays on for another 0.525 seconds.
        yield return SecondsBeforeWings;
        (Player as Booster)?.SetToFlyingController();
        // This runs for a Player who isn't a Booster too, and needs a physics object: without one
        // it throws.
        Player.slots.physicsObject!.gravitySettings.usesGravity = false;
        LevelFeedback.AskForShakeInVain();
    }

    public void AddWallCling()
    {
        Learnt.hasUnlockedWallCling = true;
        if (Controller.Object.Find<WallClingState>() is { } cling)
            cling.isEnabled = true;
    }

    public override string GetAbilityDescription() =>
        mechanicType switch
        {
            MechanicType.Projectile => "button_gun",
            MechanicType.DoubleJump => "button_double",
            MechanicType.Flying => "button_wings",
            MechanicType.WallCling => "button_wall",
            _ => "button_bounce",
        };
}
