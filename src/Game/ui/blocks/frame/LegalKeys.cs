namespace EmberWilds;

/// <summary>The keys to the legal pages, which the title and the pause menu have.</summary>
public static class LegalKeys
{
    /// <summary>Where no address for the pages is set, the keys refuse and a note says so. True when there is one.</summary>
    public static bool Offer(Label note, params ReadOnlySpan<Button> keys)
    {
        bool areShown = WebPage.IsSafe(Deployment.LegalPages);
        note.Object.Active = !areShown;
        foreach (var key in keys)
            key.Refuses = !areShown;
        return areShown;
    }
}
