/*
 * Fits the rarest free cores into the player's open core slots. SeeToIt opens the core window from
 * the bag and calls FitOne until it reports no success.
 */
using EmberWilds;

namespace Play;

internal sealed class Cores(Hands hands) : Habit(hands)
{
    private static V_Core_Sys_UI Window => Hud.CoreWindows;

    private bool HasFreeCores =>
        Bag.Items.Exists(item => item is { Record.type: ItemKind.Core, IsCoreFitted: false });

    public override void SeeToIt()
    {
        Hands.CloseEverything();
        if (Player.curLevel < Consts.CoresOpenAt || !HasFreeCores || !Hands.Tap(Hud.BagKey))
            return;
        // Each success raises the fitted count, which is limited by the open slots, so the loop
        // ends.
        if (Hands.Tap(Hands.Session.Find("coreBtnForPlayer")))
            while (FitOne()) { }
        Hands.CloseEverything();
    }

    private bool FitOne()
    {
        int fitted = Player.Cores.getCurEqCoreCount();
        // With opening levels 30, 40 and 50, a player of level 45 has two slots.
        if (fitted >= Consts.const_core_open_level_arr.Count(level => level <= Player.curLevel))
            return false;
        var best = Window.uiCoreItemList.Where(row => row.IsSwitchedOn).MaxBy(row => row.Item.Record.rarity);
        return Hands.TapRow(best)
            && (Hands.Tap(Hud.itemInfoUseBtn) || Hands.Tap(Hud.itemInfoUseCoreBtn))
            && Player.Cores.getCurEqCoreCount() > fitted;
    }
}
