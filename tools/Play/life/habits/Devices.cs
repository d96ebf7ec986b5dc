/*
 * Wears the rarest body tools and then raises them with others. SeeToIt first runs Fit over the
 * slots that the player's level has opened, then Raise over those that hold a tool. Both read
 * Fitted afresh, so they see the result of earlier taps.
 */
using EmberWilds;

namespace Play;

/// <summary>The body tools from the secret realm go into the open slots, and eat the ones that are left over.</summary>
internal sealed class Devices(Hands hands) : Habit(hands)
{
    private const int MostMeals = 20;

    private static V_Gameing_UI_Root_2 Workshop => MyGameGolbal.vGameingUIRoot2!;
    private CollectObj?[] Fitted => Record.bodyToolListObj.bodyToolArr;

    public override void SeeToIt()
    {
        Hands.ComeToRest();
        if (!Bag.itemList.Exists(item => item.baseData.type == ItemKind.BodyTool) || !Hands.Tap(Hud.btnB))
            return;
        // The later of the two levels counts: with 30 for the realm and 20 for the slot, it opens
        // at 30.
        for (int slot = 0; slot < Fitted.Length; slot++)
            if (Record.curLevel >= Math.Max(Consts.mi_jing_open_level, Consts.const_body_tool_open_level_arr[slot]))
                Fit(slot);
        Hands.ComeToRest();
        // Raising waits until all slots are fitted, so that the best tools are worn before any are
        // eaten.
        for (int slot = 0; slot < Fitted.Length; slot++)
            if (Fitted[slot] != null)
                Raise(slot);
        Hands.ComeToRest();
    }

    private void Fit(int slot)
    {
        // A candidate must be unused, strictly rarer than the tool in this slot (an empty slot
        // counts as 0), and of a kind that no other slot holds.
        var best = Hud
            .uiBagItemList.Where(cell =>
                cell.IsRunning && cell.collectObj is { baseData.type: ItemKind.BodyTool, myBodyToolHasByUse: false }
            )
            .Where(cell => cell.collectObj.baseData.rarity > (Fitted[slot]?.baseData.rarity ?? 0))
            .Where(cell => !Fitted.Where((_, i) => i != slot).Any(tool => IsSameKind(tool, cell.collectObj)))
            .MaxBy(cell => cell.collectObj.baseData.rarity);
        if (best == null || !Hands.TapRow(best) || !Hands.Tap(Hud.itemInfoUseBodyToolBtn))
            return;
        Hands.Tap(Hud.bodyToolBays[slot].fitKey); // asked for only when several slots are open
        Hands.BackTo(Hud.uiBagSortBtn.Object);
    }

    /// <summary>
    /// An empty slot gives null, which equals no kind.
    /// </summary>
    private static bool IsSameKind(CollectObj? fitted, CollectObj tool) =>
        fitted?.baseData.subType == tool.baseData.subType;

    private void Raise(int slot)
    {
        Hands.ComeToRest();
        if (!Hands.Tap(Hud.btnB) || !Hands.Tap(slot == 0 ? Hud.player_body_tool_1 : Hud.player_body_tool_2))
            return;
        if (!Hands.Tap(Hud.bodyToolBays[slot].raiseKey))
            return;
        // The first button chooses the food and the second feeds it. Unchanged experience means
        // that nothing was eaten, so the loop ends before its cap.
        for (int meals = 0; meals < MostMeals; meals++)
        {
            int before = Fitted[slot]!.myBodyToolExp;
            if (
                !Hands.Tap(Workshop.bodyTool_level_up_one_key_btn)
                || !Hands.Tap(Workshop.bodyTool_level_up_btn)
                || Fitted[slot]!.myBodyToolExp == before
            )
                break;
        }
        Hands.Tap(Workshop.bodyTool_level_up_close_btn);
    }
}
