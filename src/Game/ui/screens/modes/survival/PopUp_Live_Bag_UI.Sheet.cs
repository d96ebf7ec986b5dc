/*
 * Draws the player's sheet in the survival bag: values, weapons, gear and the dressed figure.
 * updatePlayerInfo redraws everything from the player, and its ShowWeapons also fills
 * three_weapon_obj_arr, which playerWpClick reads later, so a click opens the card of the weapon
 * shown in that place. Clicks on empty places end in ShowCard without effect.
 */
namespace EmberWilds;

public sealed partial class PopUp_Live_Bag_UI
{
    [Count(8)]
    public Label[] player_p_arr;
    public Image skinBody;

    /// <summary>The weapon in the player's hands comes first.</summary>
    [Count(3)]
    public WornSlot[] player_weapon_arr;
    /// <summary>
    /// In the order of the sheet, not of Weapons.Slots, and replaced at each redraw. Empty places
    /// are null.
    /// </summary>
    public WeaponObj?[] three_weapon_obj_arr = new WeaponObj?[3];

    [Count(5)]
    public WornSlot[] PLAYER_EQ_ARR;

    [Count(5)]
    public Image[] player_clothes_arr;
    public Image player_held_weapon;
    public SceneObject player_view_armor_btn;

    private static LiveWeaponListObj Weapons => Registry.Player.SurvivalWeapons;
    private static EquipObj?[] Gear => Registry.Player.SurvivalGear.Slots;

    public void updatePlayerInfo()
    {
        foreach (var (label, (title, value)) in player_p_arr.Zip(SheetRules.Values(Registry.Player)))
            label.Text = $"[B9ADD0]{LangUtil.getStr(title)}[-] {value}";
        // Must follow the loop, which fills this first label too and would overwrite the text.
        player_p_arr[0].Text = "生存区";
        ShowWeapons();
        new Doll(skinBody, player_clothes_arr).Show(
            Registry.Player.ChosenSkin,
            [.. Gear.Select(worn => worn?.Item)]
        );
        // The button appears only with something in the last gear slot.
        player_view_armor_btn.Active = Gear[^1] != null;
        foreach (var (slot, worn) in PLAYER_EQ_ARR.Zip(Gear))
            Show(slot, worn?.Item);
    }

    /// <summary>Shows the armour in place of the clothes while the button is pressed.</summary>
    public void player_view_armor_btn_press(SceneObject? btn, bool isPressed)
    {
        // The first and the last picture take turns, so exactly one of these two is shown.
        // WireSheet calls this once as released to set the starting state.
        player_clothes_arr[0].Object.Active = !isPressed;
        player_clothes_arr[^1].Object.Active = isPressed;
    }

    /// <param name="slot">Counted from 0.</param>
    public void playerEqClick(int slot) => ShowCard(Gear[slot]?.Item);

    public void playerWpClick(int placeOnSheet) => ShowCard(three_weapon_obj_arr[placeOnSheet]?.Item);

    private void ShowWeapons()
    {
        var held = Weapons.InHand;
        // The spares keep the order of their slots: with A, B, C and B in hand, the sheet shows B,
        // A, C. With nothing in hand the first place stays empty and the first two weapons found
        // fill the others.
        var spares = Weapons.Slots.Where(weapon => weapon != null && weapon != held);
        // ElementAtOrDefault gives null when there are fewer than two spares.
        three_weapon_obj_arr = [held, spares.ElementAtOrDefault(0), spares.ElementAtOrDefault(1)];
        foreach (var (slot, weapon) in player_weapon_arr.Zip(three_weapon_obj_arr))
            Show(slot, weapon?.Item);
        // An empty name leaves the figure without a weapon picture.
        player_held_weapon.Art = held == null ? "" : ItemPictures.Icon(held.Item);
    }

    private static void Show(WornSlot slot, CollectObj? item)
    {
        if (item == null)
            slot.Empty();
        else
            slot.Show(item);
    }

    private static void ShowCard(CollectObj? item)
    {
        if (item != null)
            Registry.Hud.showItemInfo(item);
    }

    private void WireSheet()
    {
        PLAYER_EQ_ARR.OnClickAt(playerEqClick);
        player_weapon_arr.OnClickAt(playerWpClick);
        player_view_armor_btn.OnPress(player_view_armor_btn_press);
        player_view_armor_btn_press(btn: null, isPressed: false);
    }
}
