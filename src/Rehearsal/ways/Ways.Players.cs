/*
 * Builds the ways to the jump list, the card for sharing and the screens about another player. The
 * routes to another player begin with ToFirstPlayer, which goes through the ranking to its first
 * row, and OfOther adds the tap on the player's details and the taps after it. The sharing ways
 * call the card directly instead.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    /// <summary>
    /// Index 0 takes whoever stands first on the tab, so the route needs a ranking with at least
    /// one row.
    /// </summary>
    private static Step[] ToFirstPlayer =>
        [Step.Talk(System_Name_All.rank), "uiRankTabBtn1", "UI_RankItem[0]/viewBtn"];

    /// <summary>
    /// The second argument of Range is a count, not an end: Range(2, 4) gives the tabs 2, 3, 4 and
    /// 5. The first way stays on the tab that opens by itself.
    /// </summary>
    private static Way[] Directory =>
        [
            new("features", "btnFuncJump") { Page = "tasks", Account = Account.Mid },
            .. Enumerable
                .Range(2, 4)
                .Select(tab => new Way("features", "btnFuncJump", $"jump_tab{tab}")
                {
                    Page = $"tab{tab}",
                    Account = Account.Mid,
                }),
        ];

    /// <summary>
    /// The prefix keeps these pages apart from other pages of the same layout: "weapon" becomes
    /// "others_weapon".
    /// </summary>
    private static Way OfOther(string layout, string thing, params Step[] steps) =>
        new(layout, [.. ToFirstPlayer, "otherPlayerInfoBtn", .. steps])
        {
            Page = "others_" + thing,
            Account = Account.Mid,
        };

    /// <summary>
    /// Looked up at every read. The reads stand inside the step lambdas, so the card is sought in
    /// the world that is current when the step runs.
    /// </summary>
    private static V_Share_Sys_UI ShareCard => World.Current.Interface.Layouts.Owner<V_Share_Sys_UI>();

    /// <summary>Only scripts open the card for sharing.</summary>
    private static Way[] Sharing =>
        [
            new("share", Step.Call(() => ShareCard.openShareUI("我在末站活过了第一周！"))) { Page = "text" },
            new("share", Step.Call(() => ShareCard.openShareUI(new CollectObj("core1_0_5", 1))))
            {
                Page = "item",
            },
            new(
                "share",
                Step.Call(() => ShareCard.openShareUI("我在末站活过了第一周！")),
                Step.Call(() => ShareCard.closeSomeUi())
            )
            {
                // This page opens the same text as the first way and then calls closeSomeUi, which
                // leaves a state that is closed with a key of its own.
                Page = "picture",
                CloseKey = "btn_close_2",
            },
        ];

    private static Way[] Players =>
        [
            new("shelter_card", ToFirstPlayer) { Page = "of_other", Account = Account.Mid },
            new("other_player", [.. ToFirstPlayer, "otherPlayerInfoBtn"])
            {
                Page = "gear",
                Account = Account.Mid,
            },
            new("other_player", [.. ToFirstPlayer, "otherPlayerInfoBtn", "other_player_ji_jia_btn"])
            {
                Page = "mech",
                Account = Account.Mid,
            },
            OfOther("item_preview", "weapon", "other_player_weapon_slots[0]"),
            OfOther("item_preview", "clothes", "other_player_equip_slots[0]"),
            OfOther("item_preview", "pet", "other_player_pens[0]"),
            OfOther("item_info", "tool", "other_player_tool_slots[0]"),
            OfOther("gem_sets", "pet", "other_player_pens[0]", "gemSetKey"),
            OfOther("gear_set", "hat", "other_player_equip_slots[3]", "setKey"),
        ];
}
