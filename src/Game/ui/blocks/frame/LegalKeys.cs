namespace EmberWilds;

/// <summary>The buttons that lead to the legal pages, which the title and the pause menu have.</summary>
public static class LegalKeys
{
    /// <summary>
    /// Returns whether an address for the legal pages is set. Without an address the buttons are switched off, and a
    /// note says so.
    /// </summary>
    public static bool Offer(Label note, params ReadOnlySpan<Button> keys)
    {
        bool areShown = WebPage.IsSafe(Deployment.LegalPages);
        note.Object.Active = !areShown;
        foreach (var key in keys)
            key.Refuses = !areShown;
        return areShown;
    }
}
