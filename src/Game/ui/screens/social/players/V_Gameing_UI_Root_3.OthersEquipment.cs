/*
 * Fills the slots for another player's equipment, body tools and kits. ShowOthersEquipment
 * calculates the pieces with their breakthroughs and dresses the figure in them, while
 * OthersGadgets serves both kinds of gadget and returns its items for the caller to keep.
 * curOhterPlayerBreakListObj must belong to the same player before the equipment is shown.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    [Count(5)]
    public WornSlot[] other_player_equip_slots;

    [Count(4)]
    public WornSlot[] other_player_tool_slots;

    [Count(3)]
    public WornSlot[] other_player_kit_slots;

    /// <summary>What the other player wears, without empty slots.</summary>
    public List<CollectObj> curOhterPlayerEqList = [];

    public void otherPlayerEqClick(int slot) => PreviewOthers(other_player_five_equip_obj_arr[slot]?.Item);

    private void ShowOthersEquipment(OtherProfile profile)
    {
        var worn = profile.Things("equip_list", other_player_equip_slots.Length, ItemKind.Equipment);
        foreach (var (i, piece) in worn.Index())
        {
            // The same breakthroughs feed both the piece's values and its ring, so the two agree.
            var breaks = piece == null ? null : curOhterPlayerBreakListObj?.getEqBreakByItem(piece);
            piece?.updateEquipAllClac(isOtherPlayers: true, gearBreak: breaks);
            Show(other_player_equip_slots[i], piece, RingOf(breaks));
        }
        other_player_five_equip_obj_arr =
        [
            .. worn.Select(piece => piece == null ? null : new EquipObj(piece.Record.link_key, piece)),
        ];
        // Positions are lost here; code that needs the slot has to use
        // other_player_five_equip_obj_arr.
        curOhterPlayerEqList = [.. worn.OfType<CollectObj>()];
        new Doll(uiOtherPlayerSkinIcon, other_player_clothes_arr).Show(profile.Skin, worn);
    }

    /// <summary>Shows the player's kits or body tools.</summary>
    private static CollectObj?[] OthersGadgets(OtherProfile profile, string column, int kind, WornSlot[] slots)
    {
        // Any kind other than Kit is treated as a body tool.
        Gadgets rules = kind == ItemKind.Kit ? Kits.Rules : BodyTools.Rules;
        string[] told = profile.Text(column).Split('|');
        var gadgets = new CollectObj?[slots.Length];
        for (int i = 0; i < slots.Length; i++)
        {
            // Only the text before the first '*' identifies the gadget. "a*5|b" gives "a" for slot
            // 0, "b" for slot 1 and "" for the slots after them.
            var gadget = gadgets[i] = profile.Thing((told.ElementAtOrDefault(i) ?? "").Split('*')[0], kind);
            slots[i].Object.Active = gadget != null;
            if (gadget != null)
                Show(slots[i], gadget, rules.BreakRingRarity(gadget), $"{rules.LevelOf(gadget).level}");
        }
        return gadgets;
    }
}
