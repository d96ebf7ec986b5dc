namespace EmberWilds;

/// <summary>
/// The buttons under a gift that is unlocked by an advert or a ticket. The layout part AdvertKeys draws them.
/// </summary>
public readonly record struct AdvertKeys(
    Button Watch,
    Button Ticket,
    Label Tickets,
    Button Take,
    SceneObject TakeDot
)
{
    /// <summary>
    /// Sets up the button that uses a ticket. The button is off while the player has no ticket, and works again as
    /// soon as he buys tickets.
    /// </summary>
    /// <param name="show">Shows the buttons and the number of tickets anew.</param>
    public static void WireTicket(Button ticket, Action<SceneObject?> use, Action show)
    {
        bool isHeld = false;
        int? seenSaves = null;
        ticket.OnClick(use);
        ticket.RefusesWhile(
            () =>
            {
                if (seenSaves != SaveUtil.BagSaves)
                    (isHeld, seenSaves) = (AdOrTicket.Tickets > 0, SaveUtil.BagSaves);
                return !isHeld;
            },
            redraw: show
        );
    }

    /// <summary>Shows the buttons that unlock the gift, or the button that takes it.</summary>
    public void Show(bool isUnlocked, bool isTaken)
    {
        Watch.Object.Active = Ticket.Object.Active = !isUnlocked;
        Take.Object.Active = isUnlocked;
        Take.Usable = TakeDot.Active = isUnlocked && !isTaken;
        Tickets.Text = isUnlocked ? "" : TicketsLeft;
    }

    /// <summary>The text with the number of tickets that the player can use instead of adverts.</summary>
    public static string TicketsLeft => $"剩余{Consts.AdvertTicketName}: {AdOrTicket.Tickets}";
}
