namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    private static Step[] ToTalents => ["btnBarOpen", "UI_TALENT_BTN_N"];

    private static Way[] Talents =>
        [
            new("talents", ToTalents) { Account = Account.Camp },
            new("talents", [.. ToTalents, "UI_TalentItem[5]"]) { Page = "pair", Account = Account.Camp },
        ];

    private static Way[] Ranks => [new("ranks", "rankKey") { Account = Account.Camp }];

    private static Way[] GuideToGrowing =>
        [
            new("power_up", "btnPowerUp") { Account = Account.Mid },
            // The first tab is open, so the second tab's button is number 0 of those that can be tapped
            .. Enumerable
                .Range(2, count: 6)
                .Select(tab => new Way("power_up", "btnPowerUp", $"pwoer_up_tab_arr[{tab - 2}]")
                {
                    Page = $"{tab}",
                    Account = Account.Late,
                }),
        ];
}
