namespace EmberWilds;

/// <summary>What holds a copy of the save above the clouds: a balloon that was sent off by hand, or an airship that goes by itself.</summary>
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
