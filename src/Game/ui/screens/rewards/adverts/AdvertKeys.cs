namespace EmberWilds;

/// <summary>The keys under a gift that an advert or a ticket unlocks: the part AdvertKeys.</summary>
public readonly record struct AdvertKeys(
    Button Watch,
    Button Ticket,
    Label Tickets,
    Button Take,
    SceneObject TakeDot
)
{
    /// <summary>The ticket's key is off while there is none. A charge may bring some while the window is open.</summary>
    /// <param name="show">Shows the keys and the number of tickets anew.</param>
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

    /// <summary>Shows how to unlock the gift, or the key that takes it.</summary>
    public void Show(bool isUnlocked, bool isTaken)
    {
        Watch.Object.Active = Ticket.Object.Active = !isUnlocked;
        Take.Object.Active = isUnlocked;
        Take.Usable = TakeDot.Active = isUnlocked && !isTaken;
        Tickets.Text = isUnlocked ? "" : TicketsLeft;
    }

    /// <summary>Says how many tickets he has that spare him an advert.</summary>
    public static string TicketsLeft => $"剩余{Consts.AdvertTicketName}: {AdOrTicket.Tickets}";
}
