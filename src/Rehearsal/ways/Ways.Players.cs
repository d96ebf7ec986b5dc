namespace EmberWilds.Rehearsal;

// Another player's card and his gear; the directory of features
public static partial class Ways
{
    private static Step[] ToFirstPlayer => [Step.Talk(System_Name_All.rank), "uiRankTabBtn1", "UI_RankItem[0]/viewBtn"];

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

    private static Way[] Players =>
        [
            new("shelter_card", ToFirstPlayer) { Page = "of_other", Account = Account.Mid },
            new("other_player", [.. ToFirstPlayer, "otherPlayerInfoBtn"]) { Page = "gear", Account = Account.Mid },
            new("other_player", [.. ToFirstPlayer, "otherPlayerInfoBtn", "other_player_ji_jia_btn"])
            {
                Page = "mech",
                Account = Account.Mid,
            },
        ];
}
