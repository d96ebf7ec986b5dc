/*
 * Shows the kit and the two body tools on the player's sheet and answers clicks on them. Each
 * redraw first decides whether the slot is visible, then passes the fitted gadget to ShowGadget,
 * which draws it or an empty, possibly locked, slot. Clicks go through PassGate and then open the
 * matching chooser.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public WornSlot player_body_tool_1,
        player_body_tool_2;

    /// <summary>The slot of the kit whose skill the player can use.</summary>
    public WornSlot player_kit;

    public void playerBodyToolClick(int bay)
    {
        // Both alerts go out whichever bay is clicked, even if the gate then refuses.
        player_body_tool_1.alert.Active = player_body_tool_2.alert.Active = false;
        bool isOpen =
            bay == 0
                ? PassGate(
                    Consts.BodyToolsOpenAt,
                    toastSeconds: 4,
                    refusal: "{0}级解锁，可在营地[怪物总部]玩法中获取装置"
                )
                : PassGate(Consts.SecondToolOpensAt, toastSeconds: 2, refusal: "{0}级解锁");
        // Both bays open the same chooser; the bay only picks the level gate and its refusal text.
        if (isOpen)
            openChooseAddBodyTool(ViewSlots);
    }

    public void playerKitClick(SceneObject? btn)
    {
        if (PassGate(Consts.KitsOpenAt, toastSeconds: 1, refusal: "{0}级解锁"))
            openChooseAddKit(ViewSlots);
    }

    private void ShowSheetKit()
    {
        player_kit.Object.Active =
            Registry.IsKitUpdateOut
            && Registry.Player.curLevel >= Consts.KitsOpenAt - SheetRules.LevelsSeenAhead;
        ShowGadget(player_kit, Kits.Rules, Registry.Player.Kits.WithSkill, Consts.KitsOpenAt);
    }

    private static void ShowSheetTool(WornSlot slot, int toolSlot, int openLevel)
    {
        var tool = Registry.Player.BodyTools.Fitted[toolSlot];
        // Both slots appear by the opening level of the first, so the second can be seen locked
        // until its own openLevel.
        slot.Object.Active = Registry.Player.curLevel >= Consts.BodyToolsOpenAt - SheetRules.LevelsSeenAhead;
        slot.alert.Active = tool != null && Registry.CallsToRaiseTools;
        ShowGadget(slot, BodyTools.Rules, tool, openLevel);
    }

    private static void ShowGadget(WornSlot slot, Gadgets rules, CollectObj? gadget, int openLevel)
    {
        // The lock depends on the level only when the slot is empty; a fitted gadget is drawn
        // whatever the level.
        if (gadget == null)
            slot.Empty(isLocked: Registry.Player.curLevel < openLevel, openLevel);
        else
            slot.Show(gadget, rules.BreakRingRarity(gadget), $"{rules.LevelOf(gadget).level}");
    }
}
