using static EmberWilds.MyGameGolbal;

namespace EmberWilds.Rehearsal;

// The holiday's fairground, which is there from a server's eleventh day to its seventeenth
public static partial class Ways
{
    private static Way[] Fair =>
        [
            AtFair("gifts", 0),
            AtFair("quests", 1),
            AtFair("shop", 2),
            AtFair("search", 3),
            AtFair("exchange", 4),
            AtFair("ranking", 5),
        ];

    /// <param name="tab">The chosen tab has no plain look, so the others are counted without the first.</param>
    private static Way AtFair(string page, int tab) =>
        new("holiday", [Festival(() => vGameingHolidayActivityUIRoot!), .. TabOf(tab)])
        {
            Page = page,
            Account = Account.Mid,
            Day = 12,
        };
}
