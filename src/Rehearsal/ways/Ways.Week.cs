/*
 * Leads to the tabs of the new servers' event, on day 3 for the first week and day 10 for the
 * second; InWeek puts the event's button before the given steps.
 */
namespace EmberWilds.Rehearsal;

// The event for new servers fills their first fourteen days
public static partial class Ways
{
    private const int DayOfSecondWeek = 10;

    private static Way[] Week =>
        [
            InWeek("gifts"),
            InWeek("shop", "tab1_title_btn_arr[1]"),
            InWeek("quests", "tab1_title_btn_arr[2]"),
            InWeek("scores", ScoreSome, "tab_2", "item_arr[0]"),
            InWeek("ranking", "tab_3"),
            InWeek("second") with
            {
                Day = DayOfSecondWeek,
            },
            InWeek("second_ranking", "tab_3") with
            {
                Day = DayOfSecondWeek,
            },
        ];

    /// <summary>
    /// Adds 200 points to the bag after the event's window has opened but before "tab_2" is tapped.
    /// </summary>
    private static Step ScoreSome =>
        Step.Call(() => Registry.Player.Bag.addItem(new CollectObj(ItemKey.FirstWeekScore, 200)));

    private static Way InWeek(string page, params Step[] steps) =>
        new("seven_days", ["btnDay7Btn", .. steps])
        {
            Page = page,
            Account = Account.Mid,
            Day = 3,
        };
}
