namespace EmberWilds;

/// <summary>Hides its object on the lower difficulties. In a hub the highest that the player has opened counts.</summary>
public sealed class FromDifficulty : Component
{
    public int first;

    protected override void Start()
    {
        if (Registry.playerObj is not { } player)
            return;
        int difficulty = Registry.isInChapter ? player.getCurDifficult() : player.getCurDifficultProcessId();
        if (difficulty < first)
            Object.Active = false;
    }
}
