namespace EmberWilds;

/// <summary>A person who moves to the shelter. He is missing in a chapter that the player has won.</summary>
public sealed class MovesHome : Component
{
    protected override void Start()
    {
        if (Registry.CurrentMap is { HasBeenWonBefore: true })
            Object.Active = false;
    }
}
