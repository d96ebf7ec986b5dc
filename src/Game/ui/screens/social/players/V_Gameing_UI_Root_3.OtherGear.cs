namespace EmberWilds;

// What another player wears and carries himself
public partial class V_Gameing_UI_Root_3
{
    public Image uiOtherPlayerSkinIcon,
        other_player_held_weapon;

    [Count(5)]
    public Image[] other_player_clothes_arr;

    /// <summary>The weapon in his hands comes first.</summary>
    [Count(3)]
    public WornSlot[] other_player_weapon_slots;

    [Count(5)]
    public WornSlot[] other_player_equip_slots;

    [Count(4)]
    public WornSlot[] other_player_tool_slots;

    [Count(3)]
    public WornSlot[] other_player_kit_slots;

    public WeaponObj?[] other_player_three_weapon_obj_arr = new WeaponObj?[3];

    /// <summary>The gear that he wears, slot by slot; the armour comes last.</summary>
    public EquipObj?[] other_player_five_equip_obj_arr = new EquipObj?[5];
    public CollectObj?[] other_player_cur_bodyTool_arr = new CollectObj?[4],
        other_player_cur_kit_arr = new CollectObj?[3];

    // The card of an item asks for these three

    /// <summary>How far he has broken through with his gear; null when he hasn't.</summary>
    public EqBreakListObj? curOhterPlayerBreakListObj;

    /// <summary>The weapon in his hands.</summary>
    public WeaponObj? curOhterPlayerWeapon;

    /// <summary>The gear that he wears, without empty slots.</summary>
    public List<CollectObj> curOhterPlayerEqList = [];

    public void otherPlayerEqClick(int slot) => PreviewOthers(other_player_five_equip_obj_arr[slot]?.Item);

    public void otherPlayerWpClick(int slot) => PreviewOthers(other_player_three_weapon_obj_arr[slot]?.Item);

    /// <summary>The armour is worn under the clothes; they come off while the key is held.</summary>
    public void other_player_view_armor_btn_press(SceneObject? btn, bool isPressed)
    {
        other_player_clothes_arr[0].Object.Active = !isPressed;
        other_player_clothes_arr[^1].Object.Active = isPressed;
    }

    private void WireOthersGear()
    {
        other_player_equip_slots.OnClickAt(otherPlayerEqClick);
        other_player_weapon_slots.OnClickAt(otherPlayerWpClick);
        other_player_tool_slots.OnClickAt(slot => ShowOthersCard(other_player_cur_bodyTool_arr[slot]));
        other_player_kit_slots.OnClickAt(slot => ShowOthersCard(other_player_cur_kit_arr[slot]));
        other_player_ji_jia_slots.OnClickAt(otherPlayerJiJiaClick);
        other_player_wing_slots.OnClickAt(slot => PreviewOthers(other_player_cur_wing_arr[slot]));
        other_player_pens.OnClickAt(slot => PreviewOthers(other_player_cur_pet_arr[slot]));
    }

    /// <summary>Shows the card of a thing of his; nothing for an empty slot.</summary>
    private static void PreviewOthers(CollectObj? thing)
    {
        if (thing == null)
            return;
        ItemSlot.Preview(thing, PreviewKind.OtherPlayer);
        Registry.ItemOnCard = thing; // for scripts: the preview goes by PreviewedItem
    }

    private static void ShowOthersCard(CollectObj? thing)
    {
        if (thing != null)
            Registry.Hud.showItemInfo(thing, showType: ItemView.OtherPlayers);
    }

    /// <summary>Shows his weapons, gear, devices and kits.</summary>
    private void ShowOthersGear(OtherProfile profile)
    {
        string breaks = profile.Text("eq_break_info");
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

    /// <summary>The three that he carries come first in the list, the one in his hands last.</summary>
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

    private void ShowOthersEquipment(OtherProfile profile)
    {
        var worn = profile.Things("equip_list", other_player_equip_slots.Length, ItemKind.Equipment);
        foreach (var (i, piece) in worn.Index())
        {
            var breaks = piece == null ? null : curOhterPlayerBreakListObj?.getEqBreakByItem(piece);
            piece?.updateEquipAllClac(isOtherPlayers: true, gearBreak: breaks);
            Show(other_player_equip_slots[i], piece, RingOf(breaks));
        }
        other_player_five_equip_obj_arr =
        [
            .. worn.Select(piece => piece == null ? null : new EquipObj(piece.Record.link_key, piece)),
        ];
        curOhterPlayerEqList = [.. worn.OfType<CollectObj>()];
        new Doll(uiOtherPlayerSkinIcon, other_player_clothes_arr).Show(profile.Skin, worn);
    }

    /// <summary>Lists of gadgets name the kind alone.</summary>
    private static CollectObj?[] OthersGadgets(OtherProfile profile, string column, int kind, WornSlot[] slots)
    {
        Gadgets rules = kind == ItemKind.Kit ? Kits.Rules : BodyTools.Rules;
        string[] told = profile.Text(column).Split('|');
        var gadgets = new CollectObj?[slots.Length];
        for (int i = 0; i < slots.Length; i++)
        {
            var gadget = gadgets[i] = profile.Thing((told.ElementAtOrDefault(i) ?? "").Split('*')[0], kind);
            slots[i].Object.Active = gadget != null;
            if (gadget != null)
                Show(slots[i], gadget, rules.BreakRingRarity(gadget), $"{rules.LevelOf(gadget).level}");
        }
        return gadgets;
    }

    private static int RingOf(EqBreakObj? breaks) => breaks?.getEqBreakRarity() ?? Rarity.White;

    /// <summary>Fills a slot: the ring is a rarity, and the corner's text tells a level.</summary>
    private static void Show(WornSlot slot, CollectObj? thing, int ring, string corner = "")
    {
        if (thing == null)
            slot.Empty();
        else
            slot.Show(thing, Math.Min(ring, Rarity.Pink), corner);
    }
}
