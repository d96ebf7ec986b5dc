namespace EmberWilds.Rehearsal;

// The vending machine is there from a server's fourth day to its tenth
public static partial class Ways
{
    private static Way[] Vending =>
        [
            AtMachine("gifts", tab: 0),
            AtMachine("machine", tab: 1),
            AtMachine("rebates", tab: 2),
            AtMachine("quests", tab: 3),
            AtMachine("exchange", tab: 4),
            AtMachine("shop", tab: 5),
            AtMachine("ranking", tab: 6),
            // For one ticket a light runs round first; the prizes for five tickets come at once
            Drawing("prize", "btnOneTicket", seconds: 9),
            Drawing("prizes", "btnFiveTicket", seconds: 2),
        ];

    /// <param name="tab">From 0; the first tab is open and has no button.</param>
    private static Way AtMachine(string page, int tab) =>
        new("vending", [Festival(() => Registry.VendingMachineWindow!), .. TabOf(tab)])
        {
            Page = page,
            Account = Account.Mid,
            Day = 5,
        };

    private static Way Drawing(string page, string key, float seconds)
    {
        var machine = AtMachine(page, tab: 1);
        Step[] steps = [.. machine.Steps, key, new(session => session.Run(seconds))];
        return machine with
        {
            Steps = steps,
            Needs = Having(_ => HoldExactly(count: 12, ItemKey.LotteryTicket)),
        };
    }

    private static Step[] TabOf(int tab) => tab == 0 ? [] : [$"tabNormal[{tab - 1}]"];

    /// <summary>Opens an event's window. Its button appears only with the server's answer.</summary>
    private static Step Festival(Func<ShopEventWindow> window) =>
        new(session =>
        {
            session.RunUntil(() => window().btnOpen.Active, mostSeconds: 5, "the event's key comes");
            session.Tap(window().btnOpen);
        })
        {
            IsOffered = _ => window().btnOpen.Active,
        };
}
