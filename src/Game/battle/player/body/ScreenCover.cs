namespace EmberWilds;

/// <summary>Hides the world while the player is put elsewhere.</summary>
public sealed class ScreenCover : Component
{
    public void PlayForward() => NotBuilt.Yet();

    public void PlayBackward() => NotBuilt.Yet();
}
