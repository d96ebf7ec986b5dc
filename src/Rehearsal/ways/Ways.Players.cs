namespace EmberWilds.Rehearsal;

// Another player's card and his gear
public static partial class Ways
{
    private static Step[] ToFirstPlayer => [Step.Talk(System_Name_All.rank), "uiRankTabBtn1", "UI_RankItem[0]/viewBtn"];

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
