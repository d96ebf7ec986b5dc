namespace EmberWilds;

/// <summary>Somebody who goes along to the shelter: who comes back to a chapter that he has won doesn't find him there.</summary>
public sealed class MovesHome : Component
{
    protected override void Start()
    {
        if (Registry.CurrentMap is { HasBeenWonBefore: true })
            Object.Active = false;
    }
}
