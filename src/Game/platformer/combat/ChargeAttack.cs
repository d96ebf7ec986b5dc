/*
 * Turns the time a button is held into a choice between attacks. In each step Decide either adds
 * to currentChargeTime or, on release, fires the best charged attack and sets the time back to 0;
 * the bar and the blinking sprite then follow from that time. The attacks stay switched off
 * between shots, and Fire switches one on just long enough to start it.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Fires a small attack when its button goes down, and a charged one when the button is let go.</summary>
public sealed class ChargeAttack : AttackBase
{
    public sealed class Slots
    {
        public KorruActor? actor;
    }

    public sealed class AttacksWithTiming
    {
        public Attack attack = null!;
        public float chargeTime;
    }

    private const float BlinkSeconds = 0.1f;
    private static readonly Colour Dim = new(0.5f, 0.5f, 0.5f);

    public Attack? initialAttack;

    /// <summary>Shows in a bar how far the charge has got.</summary>
    public Energy? chargeDisplayEnergy;

    public int currentAttack;
    public float currentChargeTime;

    public List<AttacksWithTiming> chargedAttacks = [];
    public Slots slots = new();

    public Drawable? spriteToFlash;
    /// <summary>
    /// Start raises this to the longest chargeTime in the list; a larger preset value stays. It is
    /// the time at which the bar is full.
    /// </summary>
    public float totalChargeTime;

    private bool HasDisplay =>
        chargeDisplayEnergy != null && chargedAttacks is [{ attack.ui.onlyShowWhenEnabled: true }, ..];

    protected override void Awake() => slots.actor ??= Object.FindInParents<KorruActor>();

    protected override void Start()
    {
        if (initialAttack != null)
            initialAttack.isEnabled = false;
        foreach (var charged in chargedAttacks)
        {
            charged.attack.isEnabled = false;
            totalChargeTime = MathF.Max(totalChargeTime, charged.chargeTime);
        }
    }

    protected internal override void Decide()
    {
        if (!isEnabled || slots.actor is not { slots.input: not null } actor)
            return;
        if (IsAttackAttempted())
        {
            // A time of 0 marks the first step of a press, so the initial attack fires once per
            // press.
            if (currentChargeTime == 0)
                Fire(initialAttack);
            currentChargeTime += Clock.StepSeconds;
        }
        else if (currentChargeTime > 0)
        {
            // Takes the last entry that is both charged and affordable, so the list must run from
            // short to long times. With 0.5, 1 and 1.5 s, a release after 1.2 s picks index 1, or
            // index 0 if the energy is too low for 1. An actor without mp can afford everything,
            // because a comparison with null is false.
            int best = chargedAttacks.FindLastIndex(charged =>
                charged.chargeTime <= currentChargeTime && !(actor.mp?.current < charged.attack.energyCost)
            );
            if (best >= 0)
                Fire(chargedAttacks[currentAttack = best].attack);
            currentChargeTime = 0;
        }
        SetEnergyBar();
        FlashSprite();
    }

    public bool IsAttackAttempted() => IsPressed(slots.actor?.slots.input, onlyFresh: false);

    private static void Fire(Attack? attack)
    {
        if (attack == null)
            return;
        // CanInitiate is asked with the attack switched on; switching it off afterwards keeps it
        // from answering to its own button.
        attack.isEnabled = true;
        if (attack.CanInitiate())
            attack.ForceBegin();
        attack.isEnabled = false;
    }

    public void SetEnergyBar()
    {
        if (chargeDisplayEnergy is not { } display)
            return;
        float share = totalChargeTime > 0 ? Math.Clamp(currentChargeTime / totalChargeTime, 0, 1) : 0;
        // The cast rounds down: 1 s of 1.5 s with a max of 10 shows 6.
        display.SetValue((int)(share * display.max));
    }

    public void FlashSprite()
    {
        // White for the first 0.1 s and dim for the next, over and over. At time 0 the result is
        // white, which is why OnDisabled clears the time before it calls this.
        if (spriteToFlash is { } drawn)
            drawn.Tint = currentChargeTime % (2 * BlinkSeconds) > BlinkSeconds ? Dim : Colour.White;
    }

    public override void OnEnabled()
    {
        if (HasDisplay)
            chargeDisplayEnergy!.bar?.Show();
        initialAttack?.Enable(); // the attack now also answers to its own button, until Fire switches it off
        chargedAttacks.ForEach(static charged => charged.attack.OnEnabled());
    }

    public override void OnDisabled()
    {
        if (HasDisplay)
            chargeDisplayEnergy!.bar?.Hide();
        currentChargeTime = 0;
        FlashSprite();
        initialAttack?.Disable();
        chargedAttacks.ForEach(static charged => charged.attack.Disable());
    }
}
