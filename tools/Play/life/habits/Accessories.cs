using EmberWilds;
using Engine;

namespace Play;

/// <summary>Every socket of what he wears gets the rarest accessory that he has, and later a crystal.</summary>
internal sealed class Accessories(Hands hands) : Habit(hands)
{
    private static V_Gameing_UI_Root_3 Accessory => MyGameGolbal.vGameingUIRoot3!;

    public override void SeeToIt()
    {
        Hands.ComeToRest();
        if (!Bag.itemList.Exists(item => item.baseData.type is ItemKind.Stone or ItemKind.Gem && item.FreeCount > 0))
            return;
        if (!Hands.Tap(Hud.btnB))
            return;
        foreach (var worn in Hud.player_weapon_arr.Concat(Hud.PLAYER_EQ_ARR))
        {
            if (Hands.Tap(worn))
                Fill();
            Hands.BackTo(Hud.uiBagSortBtn.Object);
        }
        Hands.ComeToRest();
    }

    private void Fill()
    {
        var (gear, card, crystals) = (MyGameGolbal.last_click_bag_item!, Hud.itemCard, Hud.v_Rock_Sys_UI);
        CollectObj?[] stones = [gear.hasStone, gear.hasStone_2];
        foreach (var (socket, fitted) in card.stones.Zip(stones))
            if (Opens(socket, ItemKind.Stone, fitted))
                Fit(Accessory.uiStoneItemJsList, fitted, Accessory.stoneBtn.Object, Accessory.stoneListCloseBtn);
        foreach (var (socket, fitted) in card.gems.Zip(gear.hasRockList))
            if (Opens(socket, ItemKind.Gem, fitted))
                Fit(crystals.uiRockItemJsList, fitted, crystals.RockBtn, crystals.RockListCloseBtn);
    }

    private bool Opens(ItemSocket socket, int kind, CollectObj? fitted) =>
        Bag.itemList.Exists(item => item.baseData.type == kind && item.FreeCount > 0 && IsRarer(item, fitted))
        && Hands.Tap(socket.frame);

    private static bool IsRarer(CollectObj item, CollectObj? fitted) =>
        item.baseData.rarity > (fitted?.baseData.rarity ?? 0);

    /// <summary>The rarest that fits.</summary>
    private void Fit(IEnumerable<SocketCell> cells, CollectObj? fitted, SceneObject fit, SceneObject close)
    {
        foreach (
            var cell in cells
                .Where(cell => cell.IsRunning && IsRarer(cell.collectObj, fitted))
                .OrderByDescending(cell => cell.collectObj.baseData.rarity)
        )
        {
            var stack = cell.collectObj;
            int free = stack.FreeCount;
            if (Hands.TapRow(cell) && Hands.Tap(fit) && stack.FreeCount < free)
                break;
        }
        Hands.Tap(close);
    }
}
