using EmberWilds;

namespace Play;

/// <summary>He takes apart what is plainer than all that he wears, but never his best bow.</summary>
internal sealed class OldGear(Hands hands) : Habit(hands)
{
    private int Plain =>
        Math.Clamp(
            Record.normalEquipListObj.equipArr.Min(worn => worn?.itemObj.baseData.rarity ?? Rarity.White) - 1,
            Rarity.Blue,
            Rarity.Gold
        );

    public override void SeeToIt()
    {
        Hands.ComeToRest();
        if (!Hands.Tap(Hud.btnB))
            return;
        LockBow();
        if (Hands.Tap(Hud.uiBagDelAllBtn))
        {
            for (int taps = 0; taps < Rarity.Orange && Hud.curDelAllRarity != Plain; taps++)
                Hands.Tap(Hud.uiBagDelAllRaritySetBtn);
            Hands.Tap(Hud.uiBagDelAllOkBtn);
        }
        Hands.ComeToRest();
    }

    private void LockBow()
    {
        if (Archery.BestBow(Record) is not { isLock: false } bow)
            return;
        if (Hands.TapRow(Hud.uiBagItemList.Find(cell => cell.IsRunning && cell.collectObj == bow)))
            Hands.Tap(Hud.itemInfoLockBtn);
        Hands.BackTo(Hud.uiBagSortBtn.Object);
    }
}
