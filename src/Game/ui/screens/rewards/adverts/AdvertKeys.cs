namespace EmberWilds;

/// <summary>The keys under a gift that an advert or a ticket unlocks: the part AdvertKeys.</summary>
public readonly record struct AdvertKeys(Button Watch, Button Ticket, Label Tickets, Button Take, SceneObject TakeDot)
{
    public void Show(bool isUnlocked, bool isTaken)
    {
        Watch.Object.Active = Ticket.Object.Active = !isUnlocked;
        Take.Object.Active = isUnlocked;
        Take.Usable = TakeDot.Active = isUnlocked && !isTaken;
        Tickets.Text = isUnlocked ? "" : TicketsLeft;
    }

    public static string TicketsLeft => $"剩余{Consts.AdvertTicketName}: {AdOrTicket.Tickets}";
}
