using EmberWilds.Server.Calls;
using EmberWilds.Server.Store;

namespace EmberWilds.Server.Goods;

/// <summary>Purchases. The game begins a purchase, the payment provider marks it as paid, and the game hands out the goods once.</summary>
/// <remarks>Order numbers can be guessed, so an order is found only together with its player.</remarks>
internal static class Orders
{
    private const int Begun = 0,
        Paid = 1,
        HandedOut = 2;
    private const int DearestYuan = 100_000;

    public static Reply Write(Call call)
    {
        if (call["status"] == $"{HandedOut}")
        {
            call.Store.Run(
                $"UPDATE orders SET state = {HandedOut} WHERE id = {call["orderNo"]} AND player = {call.Player} AND state = {Paid}"
            );
            return Reply.Ok();
        }
        string order = call["orderNo"],
            product = call["productId"],
            func = call["func"], // the kind of thing that is bought; "sub_func" tells which one
            subFunc = call["sub_func"];
        long amount = (long)call.Fraction("amount", least: 0, DearestYuan);
        int made = call.Store.Run(
            $"""
            INSERT INTO orders(id, player, product, amount, func, sub_func, state, made)
            VALUES({order}, {call.Player}, {product}, {amount}, {func}, {subFunc}, {Begun}, {call.Now})
            ON CONFLICT(player, id) DO NOTHING
            """
        );
        return Reply.Ok(made == 1);
    }

    public static Reply Result(Call call) =>
        new()
        {
            ["ok"] = call.Store.Any(
                $"SELECT 1 FROM orders WHERE id = {call["orderNo"]} AND player = {call.Player} AND state = {Paid}"
            ),
            ["orderNo"] = call["orderNo"],
        };

    public static Reply Unbilled(Call call) =>
        new()
        {
            ["list"] = call.Store.Rows<object>(
                $"SELECT id, product, state FROM orders WHERE player = {call.Player} AND state = {Paid} ORDER BY made",
                row => new
                {
                    orderno = row.GetString(0),
                    rootkey = row.GetString(1),
                    status = row.GetInt64(2),
                }
            ),
        };

    public static Reply Amount(Call call) => new() { ["amount"] = PaidSince(call, time: 0) };

    public static long PaidSince(Call call, long time) =>
        call.Store.Number(
            $"SELECT sum(amount) FROM orders WHERE player = {call.Player} AND state <> {Begun} AND made > {time}"
        );

    /// <summary>The latest purchases that may still be paid, and of which an older copy of the save doesn't know.</summary>
    public static List<object> BegunSince(Call call, long time)
    {
        const int Most = 20;
        return call.Store.Rows<object>(
            $"SELECT id, amount, func, sub_func FROM orders WHERE player = {call.Player} AND state = {Begun} AND made > {time} ORDER BY made DESC LIMIT {Most}",
            row => new
            {
                orderNo = row.GetString(0),
                amount = row.GetInt64(1),
                func = row.GetString(2),
                sub_func = row.GetString(3),
            }
        );
    }

    /// <summary>
    /// For a player who goes back to an older copy of his save: reopens the orders from before that copy, so that the game
    /// can hand out the goods that the copy lacks.
    /// </summary>
    public static void ReopenMadeUntil(Call call, long copied) =>
        call.Store.Run(
            $"UPDATE orders SET state = {Paid} WHERE player = {call.Player} AND state = {HandedOut} AND made <= {copied}"
        );

    /// <summary>Only the payment provider calls this; no player's request can.</summary>
    public static bool MarkPaid(Session store, long player, string order) =>
        store.Run(
            $"UPDATE orders SET state = {Paid} WHERE player = {player} AND id = {order} AND state = {Begun}"
        ) == 1;
}
