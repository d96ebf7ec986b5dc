using EmberWilds;
using Engine;

namespace Play;

/// <summary>Every socket of what he wears gets an accessory, and later a crystal.</summary>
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
            if (Hud.itemInfoMain.ActiveInHierarchy)
                Hands.Session.Back();
        }
        Hands.ComeToRest();
    }

    private void Fill()
    {
        foreach (var socket in Hud.itemCard.stones)
            if (IsEmpty(socket) && Hands.Tap(socket.frame))
                Fit(Accessory.uiStoneItemJsList, Accessory.stoneBtn.Object, Accessory.stoneListCloseBtn);
        foreach (var socket in Hud.itemCard.gems)
            if (IsEmpty(socket) && Hands.Tap(socket.frame))
                Fit(Hud.v_Rock_Sys_UI.uiRockItemJsList, Hud.v_Rock_Sys_UI.RockBtn, Hud.v_Rock_Sys_UI.RockListCloseBtn);
    }

    private static bool IsEmpty(ItemSocket socket) => socket.IsRunning && socket.plus.ActiveInHierarchy;

    /// <summary>The rarest that fits.</summary>
    private void Fit(IEnumerable<SocketCell> cells, SceneObject fit, SceneObject close)
    {
        foreach (
            var cell in cells.Where(cell => cell.IsRunning).OrderByDescending(cell => cell.collectObj.baseData.rarity)
        )
        {
            int free = cell.collectObj.FreeCount;
            if (Hands.TapRow(cell) && Hands.Tap(fit) && cell.collectObj.FreeCount < free)
                break;
        }
        Hands.Tap(close);
    }
}
