/*
 * Lists the routes to the crafting pages, which Bench reaches through the button bar and Smithy by
 * talking to the maker, with a page's own steps put after that shared start.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    private static Way[] Crafting =>
        [
            Bench("medicine"),
            Bench("food", "MAKE_TAB_ARR[1]"),
            Bench("gear", "MAKE_TAB_ARR[2]", "UI_MakeItem[1]"),
            Smithy("box"),
            Smithy("weapon", "UI_NpcMakerItem[6]"),
        ];

    private static Way Bench(string page, params Step[] steps) =>
        new("crafting", ["btnBarOpen", "btnM", .. steps]) { Page = page, Account = Account.Mid };

    private static Way Smithy(string page, params Step[] steps) =>
        new("craftsman", [Step.Talk(System_Name_All.npc_maker), .. steps])
        {
            Page = page,
            Account = Account.Mid,
        };
}
