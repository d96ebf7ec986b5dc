namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    /// <summary>The weapon in the other player's hands comes first.</summary>
    [Count(3)]
    public WornSlot[] other_player_weapon_slots;

    public WeaponObj? curOhterPlayerWeapon;

    public void otherPlayerWpClick(int slot) => PreviewOthers(other_player_three_weapon_obj_arr[slot]?.Item);

    /// <summary>
    /// Shows the other player's weapons. The weapon in his hands is the last one in <paramref name="profile"/>, but the
    /// first one in the window.
    /// </summary>
    private void ShowOthersWeapons(OtherProfile profile)
    {
        var told = profile.Things("weapon_list", slots: 4, ItemKind.Weapon);
        var held = told[^1];
        held?.updateEquipAllClac(isOtherPlayers: true, gearBreak: curOhterPlayerBreakListObj?.Weapons);
        var carried = told[..^1].OfType<CollectObj>().Where(weapon => weapon.Key != held?.Key);
        other_player_three_weapon_obj_arr =
        [
            .. carried
                .Prepend(held)
                .Concat([null, null])
                .Take(3)
                .Select(weapon => weapon == null ? null : Held(weapon)),
        ];
        curOhterPlayerWeapon = other_player_three_weapon_obj_arr[0];

        foreach (var (slot, weapon) in other_player_weapon_slots.Zip(other_player_three_weapon_obj_arr))
        {
            slot.Object.Active = weapon != null || slot == other_player_weapon_slots[0];
            int ring =
                weapon == curOhterPlayerWeapon ? RingOf(curOhterPlayerBreakListObj?.Weapons) : Rarity.White;
            Show(slot, weapon?.Item, ring);
        }
        other_player_held_weapon.Art = held == null ? "" : ItemPictures.Icon(held);

        static WeaponObj Held(CollectObj weapon) => new(weapon.Record.link_key, weapon, FighterId.OtherPlayer);
    }
}
