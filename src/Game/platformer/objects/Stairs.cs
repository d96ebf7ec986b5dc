using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>Turns its thin sloping collision box into stairs.</summary>
public sealed class Stairs : Component
{
    protected override void Awake()
    {
        Object.Tag = Tag_Name.Stairs;
        Object.Get<Collider>().Layer = Layer_name.Stairs;
    }
}
