using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Clears the bag when it gets full.</summary>
internal sealed class OldGear(Hands hands, TestPlayer player, FollowerGear follower) : Habit(hands)
{
    private const int Crowded = 120;
    private const string SparesHigherLevels = "低",
        ForAllLevels = "全";

    private int Rarest =>
        Enumerable
            .Range(Rarity.White, count: Rarity.Red)
            .Max(rarity => BagRules.NextRarity(rarity, Player.curLevel));

    public override void SeeToIt()
    {
        Hands.CloseEverything();
        if (Bag.CellsInUse < Crowded)
            return;
        player.TryOnFinds();
        follower.SeeToIt();
        if (!Hands.Tap(Hud.BagKey))
            return;
        LockBow();
        TakeApart(Rarest, SparesHigherLevels);
        if (Bag.CellsInUse >= Crowded)
            TakeApart(Rarity.Purple, ForAllLevels);
        Hands.CloseEverything();
    }

    private void TakeApart(int rarity, string levels)
    {
        const int MostTaps = 7;
        if (!Hands.Tap(Hud.uiBagDelAllBtn))
            return;
        for (int taps = 0; taps < MostTaps && Hud.curDelAllRarity != rarity; taps++)
            Hands.Tap(Hud.uiBagDelAllRaritySetBtn);
        if (Hud.uiBagDelAllLevelSetBtn.Text != levels)
            Hands.Tap(Hud.uiBagDelAllLevelSetBtn);
        Hands.Tap(Hud.uiBagDelAllOkBtn);
    }

    private void LockBow()
    {
        if (Archery.BestBow(Player) is not { IsLocked: false } bow)
            return;
        if (Hands.TapInBag(bow))
            Hands.Tap(Hud.itemInfoLockBtn);
        Hands.BackTo(Hud.uiBagSortBtn.Object);
    }
}
