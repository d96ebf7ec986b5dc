namespace EmberWilds;

public static partial class Confirmations
{
    private const int TenDraws = 10;

    /// <summary>
    /// Returns a question about draws that are paid with gold. Its two values are the gold, and the number of tickets
    /// that the gold buys.
    /// </summary>
    /// <param name="usesHeld">
    /// If the draws use up the tickets that the player has, gold buys only the tickets that he lacks.
    /// </param>
    private static Confirmation Draw(
        string text,
        string purpose,
        Action draw,
        string ticket,
        bool usesHeld = true
    ) =>
        new(LangUtil.getStr(text, $"{Value}", $"{Value2}"), draw)
        {
            Pay = () => PayDraws(purpose, usesHeld ? ticket : null),
            Thing = Some(ticket, Value2),
        };

    private static bool PayDraws(string purpose, string? ticket)
    {
        int held = TenDraws - Value2;
        if (ticket == null || held == 0)
            return PayGold(Value, purpose);
        return Registry.Player.Bag.getItemCount(ticket) >= held
            && PayGold(Value, purpose)
            && Registry.Player.Bag.Spend(ticket, held);
    }
}
