using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>Makes its collision box a ladder. Actors stand on its upper end, and pass through it everywhere else.</summary>
public sealed class Ladder : Component
{
    protected override void Awake()
    {
        Object.Tag = Tag_Name.Ladder;
        Object.Get<Collider>().Layer = Layer_name.OneWayPlatform;
    }
}
