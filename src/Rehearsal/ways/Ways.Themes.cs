/*
 * Leads to the tabs of the themed event's window, on the eighth day unless a way sets another, as
 * the shop does with day 15.
 */
namespace EmberWilds.Rehearsal;

// From a server's eighth day on, each day has an event with a theme
public static partial class Ways
{
    private const int FirstThemedDay = 8,
        DayOfShop = 15;

    private static Way[] Themes =>
        [
            OnThemedDay("gifts"),
            OnThemedDay("login", "tab_1"),
            OnThemedDay("quests", "tab_3"),
            OnThemedDay("shop", "tab_4") with
            {
                Day = DayOfShop,
            },
            OnThemedDay("more_quests", "tab_5"),
        ];

    /// <summary>
    /// The event's button comes first, so the given steps need only name the tab; "gifts" names
    /// none.
    /// </summary>
    private static Way OnThemedDay(string page, params Step[] steps) =>
        new("themed_day", ["btnTwoDayBtnEvent", .. steps])
        {
            Page = page,
            Account = Account.Mid,
            Day = FirstThemedDay,
        };
}
