/*
 * Leads to the windows in which stones and gems are fitted, changed and merged, and to the gem
 * sets. Most ways go through Stocked, which fills the bag before the session's steps open a window
 * from the worn clothes, the pets or one of the two benches. The same layout appears with several
 * pages, which differ in their last taps and in how many pieces the bag holds.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    private const string FirstBenchSlot = "rarity_arr[0]";

    private static Way[] SocketWindows =>
        [
            Stocked("stone_list", "fitted", count: 2, [.. ToWornClothes, "itemCard/stones[0]/frame"]),
            Stocked(
                "stone_list",
                "change",
                count: 2,
                [.. ToWornClothes, "itemCard/stones[0]/frame", "UI_StoneItem[0]"]
            ),
            Stocked("stone_list", "material", count: 2, StoneBench, FirstBenchSlot),
            Stocked("stone_list", "pet", count: 2, [.. ToPets, "itemCard/stones[0]/frame"]),
            Stocked("stone_merge", "empty", count: 2, StoneBench),
            Stocked("stone_merge", "filled", count: 7, StoneBench, "stone_level_up_one_key_btn"),
            Stocked("stone_merge", "pink", count: 3, StoneBench, FirstBenchSlot, "stoneBtn"),
            Stocked(
                "gem_list",
                "change",
                count: 2,
                [.. ToWornClothes, "itemCard/gems[0]/frame", "UI_RockItem[0]"]
            ),
            Stocked("gem_list", "material", count: 2, GemBench, FirstBenchSlot),
            Stocked("gem_merge", "empty", count: 2, GemBench),
            Stocked("gem_merge", "filled", count: 12, GemBench, "Rock_level_up_one_key_btn"),
            Stocked("gem_merge", "pink", count: 7, GemBench, FirstBenchSlot, "RockBtn"),
            new("gem_sets", [.. ToPets, "itemCard/gemSetKey"]) { Account = Account.Late },
        ];

    private static Step StoneBench => Step.Talk(System_Name_All.stone_level_up);
    private static Step GemBench => Step.Talk(System_Name_All.rock_level_up);

    /// <summary>
    /// The count is held by the local function, which runs only when the session prepares its
    /// player. So each way keeps its own number, and building the list of ways changes no bag.
    /// </summary>
    private static Way Stocked(string layout, string page, int count, params Step[] steps)
    {
        return new(layout, steps)
        {
            Page = page,
            Account = Account.Mid,
            Needs = Having(Give),
        };

        void Give(PlayerObj player)
        {
            string[] keys =
            [
                "stone2_0_2",
                "stone15_0_3",
                "stone6_0_4",
                "stone18_0_5",
                "stone15_0_7",
                "rock3_0_2",
                ItemKey.BlueDefenceGem,
                ItemKey.GoldAttackGem,
                ItemKey.RedDefenceGem,
            ];
            // The count holds for each key and not for the whole: with nine keys, a count of 2
            // adds 18 pieces and a count of 12 adds 108.
            foreach (string key in keys)
                player.Bag.addItem(new CollectObj(key, count));
        }
    }
}
