/*
 * Sets the look of one draw button from the tickets needed and held, the price and the free and
 * used-up flags.
 */
namespace EmberWilds;

/// <summary>The widgets of a lottery button, for one draw or for ten.</summary>
/// <param name="Gold">Always hidden.</param>
public readonly record struct DrawKey(
    SceneObject Key,
    SceneObject Dot,
    SceneObject Tickets,
    Label TicketCount,
    SceneObject Gold,
    Label GoldPrice
)
{
    /// <summary>
    /// With 10 needed and 3 held this reads 10/3, the 3 in the colour for too few.
    /// </summary>
    public static string Cost(int need, int held) =>
        $"{need}/{(held >= need ? "[44FF45]" : "[D2594B]")}{held}[-]";

    public void Show(int need, int held, int goldPrice, bool isFree, bool isUsedUp)
    {
        var key = Key.Get<Button>();
        (key.Refuses, key.CallsForEnter) = (isUsedUp, isFree);
        // The dot marks a draw that can be had now without buying tickets.
        Dot.Active = !isUsedUp && (isFree || held >= need);
        Tickets.Active = !isFree;
        TicketCount.Text = Cost(need, held);
        Gold.Active = false;
        GoldPrice.Text = $"{goldPrice}";
    }
}
