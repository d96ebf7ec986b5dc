/*
 * Changes the weapon in hand and remembers a change that can't happen yet. changeCurUseWeapon
 * either puts the old weapon away and draws the new one at once, or leaves the slot in
 * _slotAskedFor. TakeWeaponAskedFor tries that slot again later, and ForgetWeaponAskedFor drops
 * it.
 */
namespace EmberWilds;

public partial class V_PlayerInput
{
    /// <summary>The slot of the weapon in hand outside the survival mode.</summary>
    public int lastNormalWeaponNum;

    /// <summary>The slot of the weapon in hand in the survival mode.</summary>
    public int lastLiveWeaponNum;
    public float canClickTime;
    public ref float ChangesAgainAt => ref canClickTime;

    private int? _slotAskedFor;

    /// <summary>
    /// Returns the field itself, so assigning to it stores the slot for the current mode and leaves
    /// the other mode's slot alone.
    /// </summary>
    private ref int SlotInHand => ref Registry.IsInSurvival ? ref lastLiveWeaponNum : ref lastNormalWeaponNum;

    /// <summary>Takes the weapon of a slot in hand.</summary>
    public void changeCurUseWeapon(int slot)
    {
        // Each call replaces the earlier request: it is kept during a shot or while frozen or
        // stunned, and otherwise cleared, even if the slot is already in hand.
        _slotAskedFor = player.isShooting || V_Player.IsFrozenOrStunned ? slot : null;
        var weapons = Registry.Player.Weapons;
        if (V_Player.IsFrozenOrStunned || player.IsMech || slot == SlotInHand)
            return;
        if (weapons.Slots.ElementAtOrDefault(slot) is not { } weapon)
            return;
        if (Clock.Now <= ChangesAgainAt)
        {
            string text = LangUtil.getStr(
                "等待{0}秒可以再次更换武器。",
                $"{Consts.const_delay_change_weapon_cd}"
            );
            Registry.Hud?.showErrTxt(text);
            _slotAskedFor = slot;
            // One frame's time is added because TakeWeaponAskedFor needs the clock to be past
            // ChangesAgainAt, not just equal to it.
            After(ChangesAgainAt - Clock.Now + Clock.Delta, TakeWeaponAskedFor);
            return;
        }
        // The slot was remembered above, so the change waits for a later call of
        // TakeWeaponAskedFor.
        if (player.isShooting)
            return;
        ChangesAgainAt = Clock.Now + Consts.const_delay_change_weapon_cd;
        Registry.IsChangingWeapon = true;
        try
        {
            // Must run before SlotInHand changes, since it resets the combo only if the old slot
            // is the melee one.
            PutWeaponAway();
            SlotInHand = slot;
            weapons.setCurWeapon(slot);
            Draw(weapon, slot);
        }
        finally
        {
            Registry.IsChangingWeapon = false;
        }
    }

    public void TakeWeaponAskedFor()
    {
        if (_slotAskedFor is { } slot && Clock.Now > ChangesAgainAt)
            changeCurUseWeapon(slot);
    }

    public void ForgetWeaponAskedFor() => _slotAskedFor = null;

    private void PutWeaponAway()
    {
        Registry.Hud?.stopAttackOp();
        player.CancelReload();
        player.BreakOffAttack();
        if (SlotInHand == EquipType.Melee)
            player.ComboStep = V_Player.FirstComboStep;
    }

    private void Draw(WeaponObj weapon, int slot)
    {
        player.updateHandAnimByWeapon(weapon.Item.Record.pb_key, takesInHand: true);
        Audio_Util.Play(
            slot switch
            {
                EquipType.Melee => "near_1",
                EquipType.Handgun => "glock_reload_over",
                _ => "ak_reload_over",
            }
        );
        if (weapon.RoundsInClip < 1)
            player.Reload();
        // A time in the past keeps the old weapon's wait from delaying the new weapon's first
        // attack.
        player.NextAttackAt = Clock.Now - 1;
    }
}
