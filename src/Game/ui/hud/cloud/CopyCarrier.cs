namespace EmberWilds;

/// <summary>
/// A balloon if the player has sent the copy of the save by hand, an airship if the game has sent it without being
/// asked.
/// </summary>
public sealed class CopyCarrier : Component
{
    public SceneObject balloon,
        airship;

    public void Show(BigDataObj copy)
    {
        balloon.Active = CopyLabel.IsByHand(copy);
        airship.Active = !balloon.Active;
    }
}
