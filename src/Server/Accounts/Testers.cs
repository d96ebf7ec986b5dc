/*
 * Finds the account's name among the testers in the settings. The column refunded is 0 until the
 * claim and holds its time afterwards; TellRefund only announces the sum, and ClaimRefund marks it
 * as claimed.
 */
using EmberWilds.Server.Calls;
using EmberWilds.Wire;

namespace EmberWilds.Server.Accounts;

/// <summary>Players who took part in a test before the opening get a title, and some of them a refund.</summary>
internal static class Testers
{
    public static Reply HasTitle(Call call) => Reply.Ok(Find(call) != null);

    public static void TellRefund(Call call, Reply reply)
    {
        if (
            Find(call) is { Refund: > 0 } tester
            && call.Store.Number($"SELECT refunded FROM accounts WHERE id = {call.Account}") == 0
        )
            reply["order_refund_price"] = tester.Refund;
    }

    /// <summary>Succeeds only once.</summary>
    public static Reply ClaimRefund(Call call)
    {
        // The UPDATE checks and marks in one step, so a second claim changes no row and is
        // refused.
        bool isOwed =
            Find(call) is { Refund: > 0 }
            && call.Store.Run(
                $"UPDATE accounts SET refunded = {call.Now} WHERE id = {call.Account} AND refunded = 0"
            ) == 1;
        Refusal.Unless(isOwed, RefusalCode.NotAccepted);
        return Reply.Ok();
    }

    private static Tester? Find(Call call)
    {
        // Settings know testers by account name, not by number.
        string? name = call.Store.Text($"SELECT name FROM accounts WHERE id = {call.Account}");
        return Array.Find(call.Settings.Testers, tester => tester.Account == name);
    }
}
