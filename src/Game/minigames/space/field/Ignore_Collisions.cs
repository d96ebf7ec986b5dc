/*
 * Gives the right border a contact layer of its own and the other three borders a shared one, once
 * at the start.
 */
namespace EmberWilds.SpaceShooter;

/// <summary>Puts the borders of the playing field on their layers.</summary>
public sealed class Ignore_Collisions : Component
{
    protected override void Start() => setLayers();

    public void setLayers()
    {
        var field = PlaneGameManager.Instance!;
        PlaneUtil.setLayer(FieldLayer.RightBorder, field.RightCollider);
        PlaneUtil.setLayer(FieldLayer.Borders, field.LeftCollider);
        PlaneUtil.setLayer(FieldLayer.Borders, field.TopBorderCollider);
        PlaneUtil.setLayer(FieldLayer.Borders, field.BotBorderCollider);
    }

    /// <summary>
    /// A missing name is logged as an error and gives false; no layer is created.
    /// </summary>
    public bool getLayers(string name)
    {
        if (World.ContactLayers.Names.Contains(name))
            return true;
        Log.Error($"No ''{name}'' layer was found, please create it on Inspector");
        return false;
    }
}
