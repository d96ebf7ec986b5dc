namespace EmberWilds;

/// <summary>The buttons under a gift that is unlocked by an advert or a ticket.</summary>
public readonly record struct AdvertKeys(
    Button Watch,
    Button Ticket,
    Label Tickets,
    Button Take,
    SceneObject TakeDot
)
{
    /// <summary>Sets what the button for a ticket does.</summary>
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

    public void Show(bool isUnlocked, bool isTaken)
    {
        Watch.Object.Active = Ticket.Object.Active = !isUnlocked;
        Take.Object.Active = isUnlocked;
        Take.Usable = TakeDot.Active = isUnlocked && !isTaken;
        Tickets.Text = isUnlocked ? "" : TicketsLeft;
    }

    public static string TicketsLeft => $"剩余{Consts.AdvertTicketName}: {AdOrTicket.Tickets}";
}
