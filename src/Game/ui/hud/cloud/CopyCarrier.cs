namespace EmberWilds;

/// <summary>
/// The picture of a save's copy on the server: a balloon for one that was sent by hand, an airship for one that was sent by itself.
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
