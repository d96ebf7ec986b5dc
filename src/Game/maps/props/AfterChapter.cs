namespace EmberWilds;

/// <summary>Hides its object from a player who hasn't won a chapter yet, on whatever difficulty.</summary>
public sealed class AfterChapter : Component
{
    public int chapter;

    /// <summary>Only until he has won another one.</summary>
    public bool isNews;

    protected override void Start()
    {
        if (Registry.Player?.Reached is not { } reached)
            return;
        if (isNews ? reached.LastWon != chapter : !reached.HasWon(chapter))
            Object.Active = false;
    }
}
