namespace EmberWilds.Rehearsal;

// The holiday's fairground is there from a server's eleventh day to its seventeenth
public static partial class Ways
{
    private const int DayOfFair = 12;

    private static Way[] Fair =>
        [
            AtFair("gifts", tab: 0),
            AtFair("quests", tab: 1),
            AtFair("shop", tab: 2),
            AtFair("search", tab: 3),
            AtFair("exchange", tab: 4),
            AtFair("ranking", tab: 5),
            new(
                "dice",
                Step.Call(() => Registry.Account.DiceGamesLeft = DailyTries.Dice),
                Step.Talk(System_Name_All.npc_for_998_2),
                "chooseBtn2" // with this answer the player makes the first move
            )
            {
                Account = Account.Mid,
                Day = DayOfFair,
                ClosingIsntTried = true,
            },
        ];

    /// <param name="tab">From 0; the first tab is open and has no button.</param>
    private static Way AtFair(string page, int tab) =>
        new("holiday", [Festival(() => Registry.HolidayWindow!), .. TabOf(tab)])
        {
            Page = page,
            Account = Account.Mid,
            Day = DayOfFair,
        };
}
