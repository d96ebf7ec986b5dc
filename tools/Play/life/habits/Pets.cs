/*
 * Fills each open slot with the rarest pet that suits it, then feeds the deployed pets, lowest
 * level first. Levels belong to the slots, not to the pets. Deployed is read anew at each use, so
 * the feeding sees the pets just chosen.
 */
using EmberWilds;

namespace Play;

internal sealed class Pets(Hands hands) : Habit(hands)
{
    private CollectObj?[] Deployed => Player.Pets.InSlots;

    public override void SeeToIt()
    {
        if (!Hands.OpenFromBar(Registry.RewardWindows.PetKey.Object))
            return;
        for (int slot = 0; slot < PetRules.Slots && PetRules.IsOpen(slot, Player.curLevel); slot++)
        {
            if (BestFor(slot) is { } cell && Hands.TapRow(cell) && Hands.Tap(Hud.itemInfoUsePet))
                Hands.Tap(Registry.RewardWindows.petChooseBtnArr[slot]);
        }
        int[] hungry =
        [
            .. Enumerable.Range(0, PetRules.Slots).Where(slot => Deployed[slot] != null).OrderBy(LevelOf),
        ];
        // The order is fixed before the first meal. sharers counts the pets still to be fed, this
        // one included, and behind is the gap to the highest level.
        foreach (var (fed, slot) in hungry.Index())
            if (Hands.Tap(Registry.RewardWindows.petPens[slot]))
                Raise(slot, sharers: hungry.Length - fed, behind: LevelOf(hungry[^1]) - LevelOf(slot));
        Hands.CloseEverything();
    }

    /// <summary>
    /// An empty slot counts as rarity 0, and a pet of equal rarity does not replace the present
    /// one.
    /// </summary>
    private UI_PetItem? BestFor(int slot) =>
        Registry
            .RewardWindows.uiPetItemJsList.Where(cell => cell.IsSwitchedOn)
            .Where(cell => PetRules.Refusal(cell.Item, slot, Deployed, Player.curLevel) == null)
            .Where(cell => cell.Item.Record.rarity > (Deployed[slot]?.Record.rarity ?? 0))
            .MaxBy(cell => cell.Item.Record.rarity);

    private int LevelOf(int slot) => Player.Pets.SlotLevels[slot];

    /// <summary>A pet that is behind the others catches up first.</summary>
    private void Raise(int slot, int sharers, int behind)
    {
        var growth = Hud.PetCentre;
        int meals = Bag.getItemCount(ItemKey.PetFood) / PetGrowth.FoodAt(LevelOf(slot));
        if (meals == 0 || !Hands.Tap(Hud.itemInfoPetLevelUpBtn))
            return;
        // Shares are rounded up: 10 meals for 3 sharers give 4 taps, but a pet 6 levels behind may
        // get 6.
        Hands.TapWhileItHelps(growth.Pet_grow_up_btn, Math.Max(behind, (meals + sharers - 1) / sharers));
        Hands.Tap(growth.Pet_grow_up_close_btn);
    }
}
