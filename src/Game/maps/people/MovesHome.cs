namespace EmberWilds;

/// <summary>A person who moves to the shelter when the player has won the chapter.</summary>
public sealed class MovesHome : Component
{
    protected override void Start()
    {
        if (Registry.CurrentMap is { HasBeenWonBefore: true })
            Object.Active = false;
    }
}
