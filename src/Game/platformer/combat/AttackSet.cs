/*
 * Keeps a list of attacks of which one is switched on, and currentAttack as its index. Start
 * switches on the default attack alone; later changes go through EnableSpecificAttack, either
 * directly or from the two toggle buttons that Decide reads.
 */
namespace EmberWilds.KorruEngine;

/// <summary>A set of weapons, one of which is in hand.</summary>
public sealed class AttackSet : Stepped
{
    public sealed class Slots
    {
        public KorruActor? actor;
    }

    public bool isEnabled = true;
    public Slots slots = new();
    public List<AttackBase> attacks = [];

    public AttackBase? defaultAttack;

    public bool allowFastToggle;

    public int currentAttack;

    protected override void Awake() => slots.actor ??= Object.FindInParents<KorruActor>();

    protected override void Start()
    {
        for (int i = 0; i < attacks.Count; i++)
        {
            bool isDefault = attacks[i] == defaultAttack;
            if (isDefault)
                currentAttack = i;
            // Written directly, so the default attack starts without a call of OnEnabled, while
            // the others do get OnDisabled.
            attacks[i].isEnabled = isEnabled && isDefault;
            if (!attacks[i].isEnabled)
                attacks[i].OnDisabled();
        }
    }

    protected internal override void Decide()
    {
        if (!isEnabled || !allowFastToggle || PauseManager.Instance.isPaused)
            return;
        if (slots.actor?.slots.input is { isMisc_1ButtonDownThisFrame: true })
            ToggleLeft();
        else if (slots.actor?.slots.input is { isMisc_2ButtonDownThisFrame: true })
            ToggleRight();
    }

    public void Enable()
    {
        isEnabled = true;
        defaultAttack?.Enable();
    }

    public void Disable()
    {
        isEnabled = false;
        attacks.ForEach(static attack => attack.Disable());
    }

    public void ToggleLeft() => Toggle(by: -1);

    public void ToggleRight() => Toggle(by: 1);

    /// <summary>
    /// Adding Count keeps the remainder from going negative: with three attacks, left from 0 gives
    /// (0 - 1 + 3) % 3 = 2, and right from 2 gives 6 % 3 = 0.
    /// </summary>
    private void Toggle(int by)
    {
        if (isEnabled && attacks.Count > 0)
            EnableSpecificAttack((currentAttack + by + attacks.Count) % attacks.Count);
    }

    public void EnableSpecificAttack(int index)
    {
        currentAttack = index;
        EnableSingleAttack();
    }

    /// <summary>
    /// Switches off before it switches on, so the old attack's OnDisabled runs before the new one's
    /// OnEnabled. currentAttack must be a valid index.
    /// </summary>
    public void EnableSingleAttack()
    {
        foreach (var attack in attacks)
            if (attack.isEnabled)
                attack.Disable();
        attacks[currentAttack].Enable();
    }
}
