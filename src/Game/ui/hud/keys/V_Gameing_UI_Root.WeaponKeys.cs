/*
 * Keeps the three weapon keys in step with the hero's weapons: the mark of the chosen one, the
 * rounds, the icon and the frame. Melee and Handgun are tested by name, and any other slot number
 * is treated as the long gun. The blade shows no rounds and has no reload key.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public SceneObject weapon_0_OBJ,
        weapon_1_OBJ,
        weapon_2_OBJ,
        weapon_0_choose,
        weapon_1_choose,
        weapon_2_choose;

    public ref SceneObject BladeKey => ref weapon_0_OBJ;

    public ref SceneObject HandgunKey => ref weapon_1_OBJ;

    public ref SceneObject LongGunKey => ref weapon_2_OBJ;

    public Image weapon_0_icon,
        weapon_1_icon;

    public Image weapon_2_icon;

    public Label weapon_1_num,
        weapon_2_num;

    public void setCurUseWeapon(int slot)
    {
        weapon_0_choose.Active = slot == EquipType.Melee;
        weapon_1_choose.Active = slot == EquipType.Handgun;
        weapon_2_choose.Active = slot == EquipType.LongGun;
        ReloadKey.Object.Active = slot != EquipType.Melee;
        Registry.Hero?.ForgetEmptyGun();
        // The weapon now in hand gets no wait and the two others the full delay. With the handgun
        // chosen, the three waits are change, 0 and change.
        float change = Consts.const_delay_change_weapon_cd;
        (timeCanUse1CdTip, timeCanUse2CdTip, timeCanUse3CdTip) = (
            slot == EquipType.Melee ? 0 : change,
            slot == EquipType.Handgun ? 0 : change,
            slot == EquipType.LongGun ? 0 : change
        );
    }

    public void updateOneWeaponBullet(int slot, WeaponObj weapon)
    {
        if (slot != EquipType.Melee)
            (slot == EquipType.Handgun ? weapon_1_num : weapon_2_num).Text =
                $"{weapon.RoundsInClip}/{weapon.SpareRounds}";
        // One round in the clip or in reserve is enough: 0/30 in the gun in hand clears the hero's
        // note of an empty gun, while 0/0 leaves it.
        if (Registry.Player?.Weapons.SlotInHand == slot && weapon.RoundsInClip + weapon.SpareRounds > 0)
            Registry.Hero?.ForgetEmptyGun();
    }

    public void updateOneWeaponIcon(int slot, WeaponObj weapon)
    {
        // The blade's key comes on together with the key of any other weapon.
        BladeKey.Active = WeaponKey(slot).Active = true;
        var icon =
            slot == EquipType.Melee ? weapon_0_icon
            : slot == EquipType.Handgun ? weapon_1_icon
            : weapon_2_icon;
        icon.Art = ItemPictures.Icon(weapon.Item);
        WeaponKey(slot).Get<Image>().Art = ItemPictures.EquipFrame(weapon.Item.Record.rarity);
    }

    public void hideKey(int weapon) => WeaponKey(weapon).Active = false;

    private SceneObject WeaponKey(int slot) =>
        slot == EquipType.Melee ? BladeKey
        : slot == EquipType.Handgun ? HandgunKey
        : LongGunKey;
}
