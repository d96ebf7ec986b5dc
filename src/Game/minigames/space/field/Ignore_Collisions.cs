namespace EmberWilds.SpaceShooter;

/// <summary>Puts the borders of the field on their layers.</summary>
public sealed class Ignore_Collisions : Component
{
    protected override void Start() => setLayers();

    public void setLayers()
    {
        var field = PlaneGameManager.Instance!;
        PlaneUtil.setLayer("DDD", field.RightCollider);
        PlaneUtil.setLayer("CCC", field.LeftCollider);
        PlaneUtil.setLayer("CCC", field.TopBorderCollider);
        PlaneUtil.setLayer("CCC", field.BotBorderCollider);
    }

    public bool getLayers(string name)
    {
        if (World.ContactLayers.Names.Contains(name))
            return true;
        Log.Error($"No ''{name}'' layer was found, please create it on Inspector");
        return false;
    }
}
