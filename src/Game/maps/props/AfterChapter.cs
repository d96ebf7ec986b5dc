namespace EmberWilds;

/// <summary>Hides its object until the player has won a chapter, on whatever difficulty.</summary>
public sealed class AfterChapter : Component
{
    public int chapter;

    /// <summary>Whether the object disappears again when the player has won the next chapter.</summary>
    public bool isNews;

    protected override void Start()
    {
        if (Registry.Player?.Reached is not { } reached)
            return;
        if (isNews ? reached.LastWon != chapter : !reached.HasWon(chapter))
            Object.Active = false;
    }
}
