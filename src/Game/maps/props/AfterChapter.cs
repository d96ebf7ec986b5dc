namespace EmberWilds;

/// <summary>Hides its object from a player who hasn't won a chapter yet, on whatever difficulty.</summary>
public sealed class AfterChapter : Component
{
    public int chapter;

    protected override void Start()
    {
        if (Registry.playerObj?.Reached.HasWon(chapter) == false)
            Object.Active = false;
    }
}
