namespace EmberWilds;

// The rows of gifts and offers in an event's window, and how they are filled
public abstract partial class ShopEventWindow
{
    protected void ShowLoginGift()
    {
        var gift = Event.LoginGifts.FirstOrDefault(day => !day.HasReceive());
        GiftOfDay.SetCallBack(GiftListReflush);
        GiftOfDay.Object.Active = gift != null;
        if (gift != null)
            GiftOfDay.init(gift);
    }

    protected void Fill<TRow, T>(RowList<TRow> rows, IEnumerable<T> entries, Action<TRow, T> init)
        where TRow : Component, IEventRow =>
        rows.Fill(
            entries,
            (row, entry) =>
            {
                row.SetCallBack(ItemCallBack);
                init(row, entry);
            }
        );

    /// <summary>The offers whose required level the player has reached.</summary>
    protected static IEnumerable<T> ForThisLevel<T>(IEnumerable<T> offers)
        where T : ExchangeOffer => offers.Where(offer => offer.data.limitLevel <= Registry.Player.curLevel);
}
