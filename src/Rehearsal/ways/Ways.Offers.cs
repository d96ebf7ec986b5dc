/*
 * Leads to the windows that sell something: the charge window with its tabs, the first charges,
 * packs, sales, sets and weekend gifts. Charging opens one window and picks a tab, Sale has the
 * account offered a kind of sale before the button is tapped, and Weekend depends on the server's
 * day.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    private const string ChargeKey = "btnCharge";

    /// <summary>The day of the server on which purchases with real money bring gifts.</summary>
    private const int DayOfGifts = 3;

    /// <summary>
    /// Both "gold" and "bonus" open the charge window without picking a tab. Only the day tells
    /// them apart, so "bonus" needs DayOfGifts.
    /// </summary>
    private static Way[] Offers =>
        [
            Charging("gold"),
            Charging("months", "tab_2"),
            Charging("funds", "tab_3"),
            Charging("deals", "tab_4"),
            Charging("week", "tab_5"),
            Charging("bonus") with
            {
                Day = DayOfGifts,
            },
            Charging("passes", "tab_7"),
            new("first_charge", "first_charge_main_btn") { Account = Account.Mid },
            new("second_charge", Step.Call(() => Registry.Hud.PackAndSaleWindows.openFirstCharge_2())),
            new("pet_pack", "pet_first_charge_main_btn") { Account = Account.Mid },
            // The kinds are numbered from 1 to GemsUnlocked
            .. Enumerable.Range(SaleKind.RedPet, count: SaleKind.GemsUnlocked).Select(Sale),
            new("sets", "eq_group_charge_main_btn") { Page = "orange", Account = Account.Mid },
            new("sets", "eq_group_charge_main_btn", "eq_group_charge_tab_2")
            {
                Page = "red",
                Account = Account.Mid,
            },
            new("bodo", Step.Talk(System_Name_All.bodo_shop)) { Account = Account.Mid },
            Weekend("saturday", day: 6),
            Weekend("sunday", day: 7),
            Weekend("monday", day: 8),
        ];

    /// <summary>Day 1 is a Monday.</summary>
    private static Way Weekend(string page, int day) =>
        new("weekend", "V_GIFTBAG_Sun_Mon/btnOpen")
        {
            Page = page,
            Account = Account.Mid,
            Day = day,
        };

    /// <param name="kind">A <see cref="SaleKind"/>.</param>
    private static Way Sale(int kind) =>
        new("sale", Step.Call(() => Registry.Account.OfferSale(kind)), "sp_sell_main_btn")
        {
            // The kind's number serves as the page's name, so kind 1 gives page "1". The offer is
            // made in a step and not in a setup, and it changes the account, hence LeavesTraces.
            Page = $"{kind}",
            Account = Account.Mid,
            LeavesTraces = true,
        };

    /// <summary>
    /// The steps are tapped after the window has opened, so a tab's key is enough to reach its
    /// page.
    /// </summary>
    private static Way Charging(string page, params Step[] steps) =>
        new("charge", [ChargeKey, .. steps]) { Page = page, Account = Account.Mid };
}
