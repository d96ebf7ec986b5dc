/*
 * Holds the state that the actor's other code shares, such as his pools, current attack, power-ups
 * and property groups, and the operations on it that belong to neither hurting nor dying. Awake
 * chooses the sprites that flash and creates the energy bars. Gains of health can bring back the
 * regular controller, while changes of mp are also announced as events so that others can react.
 * Controls are locked for two separate reasons, and input returns only when neither holds.
 */
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>A living thing of the platformer: its health, its hurts and its death, and who steers it.</summary>
public partial class KorruActor : KorruObject
{
    public SlopeRotation slopeRotation = new();
    public event OnDamageTakenDelegate? OnDamageTaken;
    public event OnWeaponEnergyRestoredDelegate? OnWeaponEnergyRestored;
    public event OnWeaponEnergyRestoredDelegate? OnWeaponEnergyDecremented;
    public event OnActorRevivedDelegate? OnActorRevived;
    public readonly List<Powerup> activePowerups = [];

    /// <summary>
    /// Null when no attack is under way; the helpers below then do nothing.
    /// </summary>
    public Attack? currentAttack;

    /// <summary>True while the actor is on his way to another scene, and can't be hurt.</summary>
    public bool isBeingLoadedIntoNewScene;
    public bool isDead;
    public DisableControls disableControls = new();
    public WaterProperties waterProperties = new();
    public Invincibility invincibility = new();
    public DamagedProperties damagedProperties = new();
    public DeathProperties deathProperties = new();

    /// <summary>
    /// Either pool may be missing. Without hp, blows still show their effects but never kill.
    /// </summary>
    public Energy? hp,
        mp;

    public bool canBounceOn = true,
        canGroundPoundOn = true;
    public Vector2 loadedIntoScenePoint;

    protected override void Awake()
    {
        base.Awake();
        // If no sprites are listed, the actor's own is used; with an empty list, neither blink nor
        // flash would show.
        if (damagedProperties.spritesToFlash.Count == 0 && slots.spriteRenderer is { } drawn)
            damagedProperties.spritesToFlash.Add(drawn);
        bool isPlayer = Object.Tag == Tag_Name.Player;
        // The player's bars aren't destroyed when the scene changes; those of other actors are.
        hp?.CreateBar(willDestroyOnLoad: !isPlayer);
        mp?.CreateBar(willDestroyOnLoad: !isPlayer);
    }

    protected override void LateUpdate() => RotateForSlope();

    private void RotateForSlope()
    {
        if (
            !slopeRotation.rotateSpriteOnSlopes
            || slots is not { spriteHolder: { } holder, physicsObject: { } body, controller: { } controller }
        )
            return;
        // Mirror sets the X scale to -1 when the actor faces left, which turns the sense of
        // rotation round, so the angle is given the same sign. A slope of 30 becomes -30 for an
        // upright actor facing left.
        holder.LocalAngle = body.properties.slopeAngle * (int)Object.LocalScale.X * controller.UpSign();
    }

    // ---- energy

    public void RestoreHP(int amount)
    {
        if (hp == null)
            return;
        hp.Restore(amount);
        var damaged = damagedProperties.damagedControllers;
        // The counterpart of the change in Suffer: with a threshold of 1, rising from 1 to 2
        // brings back the regular controller. That one must be set wherever damagedController is.
        if (damaged.damagedController != null && hp.current > damaged.hpThreshold)
            SetController(damaged.regularController!);
    }

    /// <summary>Gives the actor energy.</summary>
    public void RestoreMP(int amount, string energyTag, bool onlyActiveWeapons)
    {
        if (TakesEnergy(energyTag))
            mp!.Restore(amount);
        // Raised even if the actor's own pool doesn't take the energy, so listeners have to check
        // the tag themselves.
        OnWeaponEnergyRestored?.Invoke(amount, energyTag, onlyActiveWeapons);
    }

    public void DecrementMP(int amount, string energyTag, bool onlyActiveWeapons)
    {
        if (TakesEnergy(energyTag))
            mp!.Decrement(amount);
        OnWeaponEnergyDecremented?.Invoke(amount, energyTag, onlyActiveWeapons);
    }

    /// <summary>
    /// Also guards the callers' use of mp, as it is false when there is no pool.
    /// </summary>
    private bool TakesEnergy(string energyTag) =>
        mp != null && (energyTag == mp.energyTag || energyTag == Energy.AllTags);

    public void ShowEnergyBars() => SwitchBars(on: true);

    public void HideEnergyBars() => SwitchBars(on: false);

    private void SwitchBars(bool on)
    {
        if (hp?.bar is { } health)
            health.Object.Active = on;
        if (mp?.bar is { } energy)
            energy.Object.Active = on;
    }

    // ---- attacks and power-ups

    public void CancelAttack() => currentAttack?.Cancel();

    /// <summary>
    /// An attack can be current without being active, so a currentAttack alone isn't enough.
    /// </summary>
    public bool IsAttacking() => currentAttack is { isAttackActive: true };

    /// <summary>The animations of attacks call this.</summary>
    public void CreateProjectile() => currentAttack?.CreateProjectile();

    public void AddToActivePowerups(Powerup powerup) => activePowerups.Add(powerup);

    public void CancelActivePowerups()
    {
        // Counts down so that a power-up which takes itself off the list in RemoveEffect doesn't
        // make the loop skip the next one.
        for (int i = activePowerups.Count - 1; i >= 0; i--)
            activePowerups[i].RemoveEffect(this);
    }

    // ---- controls

    public void RemoveControl(DisableControlsType type)
    {
        Lock(type, on: true);
        if (slots.input != null)
            slots.input.isEnabled = false;
    }

    public void RegainControl(DisableControlsType type)
    {
        Lock(type, on: false);
        // Input comes back only when both locks are open. If movement and dialogue are both
        // locked, regaining dialogue changes nothing until movement is regained too.
        if (slots.input != null && disableControls is { disableForMovement: false, disableForDialogue: false })
            slots.input.isEnabled = true;
    }

    private void Lock(DisableControlsType type, bool on)
    {
        if (type == DisableControlsType.Dialogue)
            disableControls.disableForDialogue = on;
        else
            disableControls.disableForMovement = on;
    }

    public virtual void Reset() { }

    /// <summary>
    /// A subclass can return false to make Damage refuse a blow before anything happens. The
    /// collider is null when the caller of Damage names none.
    /// </summary>
    public virtual bool WillProcessDamageFromObject(Collider? by) => true;
}
