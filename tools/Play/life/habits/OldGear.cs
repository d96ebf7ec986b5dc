using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>When the bag fills up, he tries on what he has found, dresses his follower, and takes the rest of his old gear apart, but never his best bow.</summary>
internal sealed class OldGear(Hands hands, TestPlayer player, FollowerGear follower) : Habit(hands)
{
    private const int Crowded = 120;
    private const string SparesHigherLevels = "低";

    public override void SeeToIt()
    {
        Hands.ComeToRest();
        if (Bag.bag_count < Crowded)
            return;
        player.TryOnFinds();
        follower.SeeToIt();
        if (!Hands.Tap(Hud.btnB))
            return;
        LockBow();
        if (Hands.Tap(Hud.uiBagDelAllBtn))
        {
            while (
                Hud.curDelAllRarity < BagRules.NextRarity(Hud.curDelAllRarity, Record.curLevel)
                && Hands.Tap(Hud.uiBagDelAllRaritySetBtn)
            ) { }
            if (Hud.uiBagDelAllLevelSetBtn.Text != SparesHigherLevels)
                Hands.Tap(Hud.uiBagDelAllLevelSetBtn);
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
