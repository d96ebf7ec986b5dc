/*
 * Merges spare pets, stones and gems at their benches, one kind after another. For each kind,
 * Merge goes to the bench only if HasEnough finds sufficient spare things of one rarity, then
 * repeats the pair of taps that chooses and merges.
 */
using EmberWilds;
using Engine;

namespace Play;

/// <summary>Pets, accessories and crystals that nobody uses are merged into rarer ones.</summary>
internal sealed class Benches(Hands hands, FeatureList features) : Habit(hands)
{
    /// <summary>
    /// The bench numbers are passed to FeatureList.GoTo. Few and Many are how many things of one
    /// rarity must be spare.
    /// </summary>
    private const int PetBench = 204,
        AccessoryBench = 206,
        CrystalBench = 207,
        MostMerges = 12,
        Few = 3,
        Many = 5;

    public override void SeeToIt()
    {
        var pets = Hud.v_PET_SYS_UI;
        Merge(ItemKind.Pet, Few, PetBench, pets.Pet_level_up_one_key_btn, pets.Pet_level_up_btn);
        var accessories = MyGameGolbal.vGameingUIRoot3!;
        Merge(
            ItemKind.Stone,
            Many,
            AccessoryBench,
            accessories.stone_level_up_one_key_btn,
            accessories.stone_level_up_btn
        );
        var crystals = Hud.v_Rock_Sys_UI;
        Merge(ItemKind.Gem, Many, CrystalBench, crystals.Rock_level_up_one_key_btn, crystals.Rock_level_up_btn);
        Hands.ComeToRest();
        Hands.GoHome();
    }

    private void Merge(int kind, int need, int bench, SceneObject choose, SceneObject merge)
    {
        if (!HasEnough(kind, need) || !features.GoTo(bench))
            return;
        // Counted again each time, as merging uses things up. With a need of 3, stacks of 2 and 1
        // of the same rarity are enough, but 2 each of two rarities are not.
        for (int merges = 0; merges < MostMerges && HasEnough(kind, need); merges++)
            if (!Hands.Tap(choose) || !Hands.Tap(merge))
                break;
    }

    /// <summary>Only things of one rarity can be merged.</summary>
    private bool HasEnough(int kind, int need) =>
        Bag
            .itemList.Where(item =>
                item.baseData.type == kind
                && !item.is_equip_ing
                && item.baseData.rarity is > Rarity.White and < Rarity.Red
            )
            .GroupBy(item => item.baseData.rarity)
            .Any(rarity => rarity.Sum(item => item.FreeCount) >= need);
}
