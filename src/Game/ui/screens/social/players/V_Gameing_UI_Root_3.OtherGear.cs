/*
 * Shows another player's gear and connects taps on its slots to previews. ShowOthersGear reads the
 * breakthroughs first, then fills the weapons, equipment, body tools and kits. The items are kept
 * in arrays whose indexes match the slots, with null for an empty one, and the click handlers look
 * them up there.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public Image uiOtherPlayerSkinIcon,
        other_player_held_weapon;

    [Count(5)]
    public Image[] other_player_clothes_arr;

    public WeaponObj?[] other_player_three_weapon_obj_arr = new WeaponObj?[3];

    /// <summary>The armour comes last.</summary>
    public EquipObj?[] other_player_five_equip_obj_arr = new EquipObj?[5];
    public CollectObj?[] other_player_cur_bodyTool_arr = new CollectObj?[4],
        other_player_cur_kit_arr = new CollectObj?[3];

    /// <summary>Null when the other player's gear has had no breakthroughs.</summary>
    public EqBreakListObj? curOhterPlayerBreakListObj;

    /// <summary>Shows the armour in place of the clothes while the button is pressed.</summary>
    public void other_player_view_armor_btn_press(SceneObject? btn, bool isPressed)
    {
        // Index 0 of the clothes and the last image, the armour, swap visibility; the images
        // between them are left alone.
        other_player_clothes_arr[0].Object.Active = !isPressed;
        other_player_clothes_arr[^1].Object.Active = isPressed;
    }

    private void WireOthersGear()
    {
        other_player_equip_slots.OnClickAt(otherPlayerEqClick);
        other_player_weapon_slots.OnClickAt(otherPlayerWpClick);
        // The lambda reads the field at the time of the tap. ShowOthersGear replaces these arrays
        // for each player, so an array captured here would keep showing old items.
        other_player_tool_slots.OnClickAt(slot => ShowOthersCard(other_player_cur_bodyTool_arr[slot]));
        other_player_kit_slots.OnClickAt(slot => ShowOthersCard(other_player_cur_kit_arr[slot]));
        other_player_ji_jia_slots.OnClickAt(otherPlayerJiJiaClick);
        other_player_wing_slots.OnClickAt(slot => PreviewOthers(other_player_cur_wing_arr[slot]));
        other_player_pens.OnClickAt(slot => PreviewOthers(other_player_cur_pet_arr[slot]));
    }

    private static void PreviewOthers(CollectObj? thing)
    {
        // Empty slots hold null, so a tap on one does nothing and leaves ItemOnCard as it was.
        if (thing == null)
            return;
        ItemSlot.Preview(thing, PreviewKind.OtherPlayer);
        Registry.ItemOnCard = thing; // for scripts: the preview itself reads PreviewedItem
    }

    private static void ShowOthersCard(CollectObj? thing)
    {
        if (thing != null)
            Registry.Hud.showItemInfo(thing, showType: ItemView.OtherPlayers);
    }

    private void ShowOthersGear(OtherProfile profile)
    {
        string breaks = profile.Text("eq_break_info");
        // Must be set before the weapons and equipment are shown, since both read it for their
        // values and rings. Setting null also drops the breakthroughs of the player looked at
        // before.
        curOhterPlayerBreakListObj = breaks is "" or Noted.None ? null : new EqBreakListObj(breaks);
        ShowOthersWeapons(profile);
        ShowOthersEquipment(profile);
        other_player_cur_bodyTool_arr = OthersGadgets(
            profile,
            "bodyTool_info",
            ItemKind.BodyTool,
            other_player_tool_slots
        );
        other_player_cur_kit_arr = OthersGadgets(profile, "kit_info", ItemKind.Kit, other_player_kit_slots);
    }

    /// <summary>
    /// Without breakthroughs the ring is white, the same as for a weapon that isn't held.
    /// </summary>
    private static int RingOf(EqBreakObj? breaks) => breaks?.getEqBreakRarity() ?? Rarity.White;

    /// <summary>Shows an item in its slot.</summary>
    private static void Show(WornSlot slot, CollectObj? thing, int ring, string corner = "")
    {
        // An item's ring is capped at pink, however high the rarity passed in; an empty slot
        // ignores ring and corner.
        if (thing == null)
            slot.Empty();
        else
            slot.Show(thing, Math.Min(ring, Rarity.Pink), corner);
    }
}
