/*
 * Draws and wires the mech part of the player's sheet: the fitted parts, the mech's picture and
 * the wing. WireMechPage attaches the clicks, and updatePlayerInfo runs ShowSheetMech and
 * ShowSheetWing, which read everything anew from Registry.Player. A click on a part opens its item
 * card, while a click on the wing leaves the bag for the wardrobe's list.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    [Count(MechParts)]
    public WornSlot[] player_ji_jia_arr;

    [Count(MechParts)]
    public Image[] player_ji_jia_skin_arr;
    public WornSlot player_ji_jia_wing_rarity;
    public Image player_ji_jia_wing_big;

    /// <param name="slot">From 0.</param>
    public void playerJiJiaClick(int slot)
    {
        // An empty place has no card to open, so the bag's present choice stays as it is.
        if (Registry.Player.Mech.Parts[slot] is not { } part)
            return;
        UI_BagItem.Choose(cell: null);
        showItemInfo(part.Item);
    }

    public void playerWingClick(SceneObject? btn)
    {
        if (!PassGate(Consts.WingsOpenAt, toastSeconds: 2))
            return;
        LeaveBag();
        Wardrobe.openPlayerWingList();
    }

    private void WireMechPage()
    {
        player_ji_jia_arr.OnClickAt(playerJiJiaClick);
        player_ji_jia_wing_rarity.Object.OnClick(playerWingClick);
    }

    private void ShowSheetMech()
    {
        // Below MechRaisingOpensAt the parts are drawn with an empty level text.
        ShowMechParts(player_ji_jia_arr, withLevels: Registry.Player.curLevel >= Consts.MechRaisingOpensAt);
        foreach (var (index, picture) in player_ji_jia_skin_arr.Index())
            MechStand.DrawFitted(picture, index, Colour.White);
    }

    private static void ShowMechParts(WornSlot[] slots, bool withLevels)
    {
        // Slots and parts are paired by place, and Zip stops at the shorter row, so both must keep
        // the same order.
        foreach (var (slot, fitted) in slots.Zip(Registry.Player.Mech.Parts))
        {
            if (fitted?.Item is not { } part)
            {
                slot.Empty();
                continue;
            }
            string level = withLevels ? ItemSlot.Level(part.MechPartLevel) : "";
            slot.Show(part, Util.RarityOfStep(part.MechPartStep), level);
        }
    }

    private void ShowSheetWing()
    {
        var slot = player_ji_jia_wing_rarity;
        // The slot appears LevelsSeenAhead levels before wings open, and shows as locked until
        // then.
        slot.Object.Active =
            Registry.IsWingUpdateOut
            && Registry.Player.curLevel >= Consts.WingsOpenAt - SheetRules.LevelsSeenAhead;
        // A hidden slot counts as having no wing, which also clears the big picture below.
        var wing = slot.Object.Active ? Registry.Player.Wings.ShownWing : null;
        player_ji_jia_wing_big.Art = wing == null ? "" : ItemPictures.WingOnMech(wing.Record.subType);
        if (wing == null)
            slot.Empty(isLocked: Registry.Player.curLevel < Consts.WingsOpenAt, Consts.WingsOpenAt);
        else
            slot.Show(wing, Util.RarityOfStep(wing.wing_step), ItemSlot.Level(wing.wing_level));
    }
}
