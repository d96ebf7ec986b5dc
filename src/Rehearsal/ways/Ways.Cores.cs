/*
 * Lists the routes to the windows for cores, each a layout and a page with the steps that lead
 * there. Longer routes are built on shorter ones: ToCoreMerge extends ToCores, which starts at the
 * bag. Cores gives them all the same account and the same preparation, so a step that picks an
 * item by its place depends on what Give leaves in the bag.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    private static Way[] CoreWindows =>
        [
            Cores("cores", "player", ToCores),
            Cores("cores", "followers", "followerFaceMain", "coreBtnForFollower"),
            Cores("core_sum", page: "", [.. ToCores, "coreAllInfoOpenBtn"]),
            Cores("core_sets", page: "", [.. ToCores, "Core_Epic_open_btn"]),
            Cores("core_merge", "empty", ToCoreMerge),
            Cores("core_merge", "filled", [.. ToCoreMerge, "Core_level_up_one_key_btn"]),
            Cores("core_merge", "mixed", [.. ToCoreMerge, FirstBenchSlot, "coreChooseBtn"]),
            Cores("core_list", page: "", [.. ToCoreMerge, FirstBenchSlot]),
            Cores("core_stars", page: "", [.. ToCores, "UI_CoreItem[0]", "itemInfoBreakCoreBtn"]),
            Cores("core_battle", page: "", ToWorldMap, "mapCoreBattleBtn"),
        ];

    private static Step[] ToCores => [BagKey, "coreBtnForPlayer"];
    private static Step[] ToCoreMerge => [.. ToCores, "core_jump_level_up_btn"];

    private static Way Cores(string layout, string page, params Step[] steps)
    {
        const int levelWithSomeSlotsShut = 46;
        return new(layout, steps)
        {
            Page = page,
            Account = Account.Mid,
            Needs = HavingAtLevel(levelWithSomeSlotsShut, Give),
        };

        // Each core is fitted as soon as it is given, because Items[0] is that core only until the
        // next one arrives. The nine cores for the bag come after the loop, so that none of them
        // ends up in a slot.
        static void Give(PlayerObj player)
        {
            foreach (
                string key in (string[])["core1_0_5", "core3_0_8", "core12_0_7", "core16_0_6", "core2_0_4"]
            )
            {
                HoldExactly(count: 1, key);
                player.Cores.FitIntoFreeSlot(player.Bag.Items[0]);
            }
            HoldExactly(
                count: 1,
                // Each new core is put in front of the others, so the core that is named last comes first in the bag
                [.. Enumerable.Repeat("core1_0_5", 5), "core7_0_6", "core13_0_6", "core18_0_7", "core16_0_8"]
            );
        }
    }
}
