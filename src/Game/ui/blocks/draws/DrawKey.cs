namespace EmberWilds;

/// <summary>
/// The widgets of a lottery button, for one draw or for ten. They show what the draw costs. The layout part DrawKey
/// draws them.
/// </summary>
/// <param name="Tickets">The ticket's picture with its text.</param>
/// <param name="Gold">The price in gold. It stays hidden: the player is told a price in gold only when he lacks tickets.</param>
public readonly record struct DrawKey(
    SceneObject Key,
    SceneObject Dot,
    SceneObject Tickets,
    Label TicketCount,
    SceneObject Gold,
    Label GoldPrice
)
{
    public static string Cost(int need, int held) =>
        $"{need}/{(held >= need ? "[44FF45]" : "[D2594B]")}{held}[-]";

    /// <param name="isUsedUp">Whether the player has made all draws that a day allows.</param>
    public void Show(int need, int held, int goldPrice, bool isFree, bool isUsedUp)
    {
        var key = Key.Get<Button>();
        (key.Refuses, key.CallsForEnter) = (isUsedUp, isFree);
        Dot.Active = !isUsedUp && (isFree || held >= need);
        Tickets.Active = !isFree;
        TicketCount.Text = Cost(need, held);
        Gold.Active = false;
        GoldPrice.Text = $"{goldPrice}";
    }
}
