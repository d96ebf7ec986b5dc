namespace EmberWilds;

public static class LegalKeys
{
    /// <summary>Offers the buttons that open the legal pages.</summary>
    public static bool Offer(Label note, params ReadOnlySpan<Button> keys)
    {
        bool areShown = WebPage.IsSafe(Deployment.LegalPages);
        note.Object.Active = !areShown;
        foreach (var key in keys)
            key.Refuses = !areShown;
        return areShown;
    }
}
