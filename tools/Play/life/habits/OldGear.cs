/*
 * Makes room once the bag uses 120 cells. The order matters: the player and the followers first
 * put on good finds, then the spare guns are locked, and only then is gear taken apart in bulk. A
 * second pass for all levels follows only if the bag is still crowded.
 */
using EmberWilds;
using EmberWilds.Rehearsal;

namespace Play;

/// <summary>Clears the bag when it gets full.</summary>
internal sealed class OldGear(Hands hands, TestPlayer player, FollowerGear follower) : Habit(hands)
{
    private const int Crowded = 120;
    private const string SparesHigherLevels = "低",
        ForAllLevels = "全";

    /// <summary>
    /// Asks NextRarity from each starting rarity at the player's level and takes the highest
    /// answer.
    /// </summary>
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
        LockSpareGuns();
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
        // The button changes the rarity step by step, so it is tapped until the wanted one shows,
        // seven times at most.
        for (int taps = 0; taps < MostTaps && Hud.curDelAllRarity != rarity; taps++)
            Hands.Tap(Hud.uiBagDelAllRaritySetBtn);
        if (Hud.uiBagDelAllLevelSetBtn.Text != levels)
            Hands.Tap(Hud.uiBagDelAllLevelSetBtn);
        Hands.Tap(Hud.uiBagDelAllOkBtn);
    }

    /// <summary>
    /// Locks the best gun for each kind of rounds, since the rounds of the gun in use may run out, and unlocks the guns
    /// that were the best before.
    /// </summary>
    private void LockSpareGuns()
    {
        // Worn guns, guns in the store room, guns without rounds and guns above the player's level
        // are left out, and their locks stay as they are.
        var guns = Bag
            .Items.Where(item => item is { Record.type: ItemKind.Weapon, IsWorn: false, isInStoreRoom: false })
            .Where(gun => gun.EquipRecord!.use_bullet_type > 0 && gun.EquipRecord.level <= Player.curLevel)
            .ToList();
        var spares = guns.GroupBy(gun => gun.EquipRecord!.use_bullet_type)
            .Select(alike => alike.MaxBy(Wearer.Worth))
            .ToHashSet();
        // Only guns with the wrong lock are tapped. If guns worth 50 and 80 share their rounds and
        // the 50 is locked, the two change places.
        foreach (var gun in guns.Where(gun => gun.IsLocked != spares.Contains(gun)))
        {
            if (Hands.TapInBag(gun))
                Hands.Tap(gun.IsLocked ? Hud.itemInfoUnLockBtn : Hud.itemInfoLockBtn);
            Hands.BackTo(Hud.uiBagSortBtn.Object);
        }
    }
}
