/*
 * Shows another player's mech: its parts, the picture built from them, and its wings.
 * ShowOthersMech draws the parts and then calls ShowOthersWings. Both keep the items in arrays
 * indexed like the slots, so that a tap can preview them.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    [Count(MechStand.PartsOfMech)]
    public WornSlot[] other_player_ji_jia_slots;

    [Count(MechStand.PartsOfMech)]
    public Image[] player_ji_jia_skin_arr;

    [Count(WingListObj.Slots)]
    public WornSlot[] other_player_wing_slots;
    public Image other_player_ji_jia_wing_big;

    /// <summary>Null for an empty slot.</summary>
    public JiJiaObj?[] other_player_six_ji_jia_obj_arr = new JiJiaObj?[MechStand.PartsOfMech];

    /// <summary>Null for an empty slot.</summary>
    public CollectObj?[] other_player_cur_wing_arr = new CollectObj?[WingListObj.Slots];

    public void otherPlayerJiJiaClick(int slot) => PreviewOthers(other_player_six_ji_jia_obj_arr[slot]?.Item);

    private void ShowOthersMech(OtherProfile profile)
    {
        var parts = profile.Things("ji_jia_list", MechStand.PartsOfMech, ItemKind.MechPart);
        foreach (var (i, part) in parts.Index())
        {
            // A missing part and a part of level 0 both get an empty corner.
            string level = part is { MechPartLevel: > 0 } ? ItemSlot.Level(part.MechPartLevel) : "";
            Show(other_player_ji_jia_slots[i], part, Util.RarityOfStep(part?.MechPartStep ?? 0), level);
            // Runs for a null part as well, because the images are reused from one player to the
            // next.
            MechStand.Draw(player_ji_jia_skin_arr[i], i, part, Colour.White);
        }
        // Nulls are kept rather than filtered out, so index i still means slot i when
        // otherPlayerJiJiaClick looks a part up.
        other_player_six_ji_jia_obj_arr =
        [
            .. parts.Select(part => part == null ? null : new JiJiaObj(part.Record.link_key, part)),
        ];
        // A single part is enough to offer the button that switches to the mech's page.
        other_player_ji_jia_btn.Object.Active = parts.Any(part => part != null);
        ShowOthersWings(profile);
    }

    private void ShowOthersWings(OtherProfile profile)
    {
        // One array serves both the field and the local, so the values calculated below are also
        // those that a tap previews.
        var wings = other_player_cur_wing_arr = profile.Things("wing_info", WingListObj.Slots, ItemKind.Wing);
        foreach (var (slot, wing) in other_player_wing_slots.Zip(wings))
        {
            wing?.updateEquipAllClac(isOtherPlayers: true);
            string level = wing == null ? "" : ItemSlot.Level(wing.wing_level);
            Show(slot, wing, Util.RarityOfStep(wing?.wing_step ?? 0), level);
        }
        // The field after the three pairs of wings tells which pair the mech wears
        var onMech = wings.ElementAtOrDefault(
            profile.Fields("wing_info").Int(WingListObj.Slots, otherwise: -1)
        );
        // With three slots, the index of the worn pair is field 3, counted from 0: a value of 1
        // picks the second pair. The fallback -1, an index out of range or an empty slot gives
        // null, and the picture is cleared.
        other_player_ji_jia_wing_big.Art =
            onMech == null ? "" : ItemPictures.WingOnMech(onMech.Record.subType);
    }
}
