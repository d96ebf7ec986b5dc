/*
 * Gives a scene object the components that a named template asks for, which can be a figure, a
 * sprite, an effect or several of these.
 */
namespace Engine;

public sealed partial class Effects
{
    public string HurtLayer { get; set; } = ContactLayers.Standard;

    /// <summary>The contact layer of colliders that hurt only the player's enemies; "" = none.</summary>
    public string FriendlyLayer { get; set; } = "";

    public EffectTemplate? Template(string name) => Pack.Templates.GetValueOrDefault(name);

    public bool AddLooksOf(SceneObject o, string template)
    {
        // An unknown name returns false before the object is changed.
        if (Template(template) is not { } shown)
            return false;
        if (shown.Figure.Length > 0)
            o.Add(
                new Figure
                {
                    Kind = shown.Figure,
                    Layer = SortingLayer,
                    UnitsInOne = Units.PerWorldUnit,
                }
            );
        if (shown.Art.Length > 0)
            o.Add(new Sprite { Art = shown.Art, Layer = SortingLayer });
        // Figure and sprite share one GroundLine, and a template with just an effect gets none.
        if (shown.Figure.Length > 0 || shown.Art.Length > 0)
            o.Add<GroundLine>();
        // Empty strings count as not given: Ramp becomes null, and HurtLayer falls back to the
        // property above.
        if (shown.Effect.Length > 0)
            o.Add(
                new Effect
                {
                    Name = shown.Effect,
                    Ramp = shown.Ramp.Length > 0 ? shown.Ramp : null,
                    Size = shown.Scale,
                    RoundCollider = shown.ColliderShape == "circle",
                    HurtLayer = shown.HurtLayer.Length > 0 ? shown.HurtLayer : HurtLayer,
                }
            );
        return true;
    }
}
