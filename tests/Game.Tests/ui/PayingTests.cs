/*
 * Walks the ways to the game's windows and lets PayingInspection try the buttons that cost
 * something. The ways are grouped by layout, so one test case covers the ways that share a layout.
 */
using EmberWilds.Rehearsal;

namespace EmberWilds.Tests;

public sealed class PayingTests
{
    private static IEnumerable<Way> InGame =>
        Ways.All.Where(way => way is { BeginsAtTitle: false, ClosingIsntTried: false, IsQa: false });

    public static TheoryData<string> Layouts => TestShare.Of(InGame.Select(way => way.Layout));

    [Theory, MemberData(nameof(Layouts)), Trait(TestShare.Trait, TestShare.AllWindows)]
    public void A_tap_on_a_button_takes_its_price_once_and_the_purchase_is_saved(string layout)
    {
        // Shared by the inspections of this layout, so a later way can take into account what an
        // earlier one has noted.
        HashSet<string> known = [];
        string[] faults =
        [
            .. from way in InGame
            where way.Layout == layout
            from fault in new PayingInspection(way, way.Setup with { Account = way.Accounts.Last() }).Faults(
                known
            )
            select $"{way}: {fault}",
        ];
        Assert.True(faults.Length == 0, string.Join('\n', faults));
    }
}
