namespace EmberWilds;

public static class LegalKeys
{
    /// <summary>Without an address for the legal pages the buttons are switched off, and a note says so.</summary>
    public static bool Offer(Label note, params ReadOnlySpan<Button> keys)
    {
        bool areShown = WebPage.IsSafe(Deployment.LegalPages);
        note.Object.Active = !areShown;
        foreach (var key in keys)
            key.Refuses = !areShown;
        return areShown;
    }
}
