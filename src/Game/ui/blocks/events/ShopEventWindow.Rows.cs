/*
 * Helps the window fill its rows and connects them to its refresh callbacks.
 */
namespace EmberWilds;

public abstract partial class ShopEventWindow
{
    protected void ShowLoginGift()
    {
        // Picks the first gift not yet taken, in list order; when none is left, the row is hidden
        // and init is skipped.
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
                // Set before init, so the row can already report back once it is drawn.
                row.SetCallBack(ItemCallBack);
                init(row, entry);
            }
        );

    protected static IEnumerable<T> ForThisLevel<T>(IEnumerable<T> offers)
        where T : ExchangeOffer => offers.Where(offer => offer.data.limitLevel <= Registry.Player.curLevel);
}
