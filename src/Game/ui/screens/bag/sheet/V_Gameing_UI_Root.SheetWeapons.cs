/*
 * Shows the player's weapons on the sheet, the held one first, and opens the card of the one
 * clicked. ShowSheetWeapons rebuilds three_weapon_obj_arr on each redraw, and playerWpClick reads
 * the same array, so a click finds the weapon that was drawn there.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>The weapon in the player's hands comes first.</summary>
    [Count(3)]
    public WornSlot[] player_weapon_arr;
    /// <summary>
    /// Runs parallel to player_weapon_arr; a null entry is an empty place.
    /// </summary>
    public WeaponObj?[] three_weapon_obj_arr = new WeaponObj?[3];

    public void playerWpClick(int placeOnSheet) => ShowWornCard(three_weapon_obj_arr[placeOnSheet]?.Item);

    private void ShowSheetWeapons()
    {
        var weapons = Registry.Player.UsualWeapons;
        var held = weapons.InHand;
        // Spares keep their slot order. Slots A, B, C with B in hand give B, A, C; slots A, none,
        // C with C in hand give C, A, none.
        var spares = weapons.Slots.Where(weapon => weapon != null && weapon != held);
        three_weapon_obj_arr = [held, spares.ElementAtOrDefault(0), spares.ElementAtOrDefault(1)];
        foreach (var (slot, weapon) in player_weapon_arr.Zip(three_weapon_obj_arr))
        {
            if (weapon == null)
                slot.Empty();
            else if (weapon == held)
                ShowHeldWeapon(slot, weapon.Item);
            else
                slot.Show(weapon.Item);
        }
        player_held_weapon.Art = held == null ? "" : ItemPictures.Icon(held.Item);
    }

    private void ShowHeldWeapon(WornSlot slot, CollectObj weapon)
    {
        // One break record serves the weapons together, and only the held weapon is drawn with its
        // ring and step.
        var breaks = Registry.Player.GearBreaks.Weapons;
        slot.Show(weapon, breaks.getEqBreakRarity(), SheetRules.Step(breaks));
        // The guide shows only before any progress in breaks, and only with enough material to
        // begin.
        guide_for_eq_break_1.Active =
            Registry.Player.curLevel >= LevelOfBreakGuide
            && breaks is { curExp: <= 0, curLevel: <= 0 }
            && Owned(ItemKey.GearAdvance) >= MaterialsOfBreakGuide;
        if (
            SheetRules.IsOutgrown(
                Registry.Player.curLevel,
                weapon.EquipRecord!.level,
                weapon.EquipRecord.sub_type
            )
        )
            // all weapons share this mark
            showEquipNewIcon(EquipType.Melee);
    }
}
