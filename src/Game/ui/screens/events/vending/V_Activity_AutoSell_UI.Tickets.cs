/*
 * Readies the buttons for one draw and for five: MarkTickets ties each button's refusal to the
 * tickets held, writes the prices and lights the dots, while SetTicketButtonState switches both
 * buttons together.
 */
namespace EmberWilds;

public partial class V_Activity_AutoSell_UI
{
    public Button btnOneTicket,
        btnFiveTicket;

    public Label oneTicketPrice,
        fiveTicketPrice;
    public SceneObject btnOneRodDot,
        btnFiveRodDot;

    private static int Tickets => Purse.Held(ItemKey.LotteryTicket);

    public void SetTicketButtonState(bool areUsable) => btnOneTicket.Usable = btnFiveTicket.Usable = areUsable;

    private void MarkTickets()
    {
        // The conditions are lambdas that count the tickets afresh whenever they run, whereas the
        // dots below keep the count of this call.
        btnOneTicket.RefusesWhile(() => Tickets < 1, redraw: ShowTicketPrices);
        btnFiveTicket.RefusesWhile(() => Tickets < Five, redraw: ShowTicketPrices);
        ShowTicketPrices();
        btnOneRodDot.Active = Tickets >= 1;
        btnFiveRodDot.Active = Tickets >= Five;
    }

    private void ShowTicketPrices()
    {
        oneTicketPrice.Text = Purse.PriceIn(ItemKey.LotteryTicket, amount: 1);
        fiveTicketPrice.Text = Purse.PriceIn(ItemKey.LotteryTicket, Five);
    }
}
