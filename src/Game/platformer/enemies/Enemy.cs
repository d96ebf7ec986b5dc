using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>An actor who is against duzu. His template carries the tag, since his body reads it when it wakes.</summary>
public class Enemy : KorruActor
{
    protected override void Start()
    {
        Object.Tag = Tag_Name.Enemy;
        if (slots.collider is { } box)
            box.Layer = Layer_name.Enemy;
    }

    public override void OnDeath()
    {
        Object.Find<DropSpawner>()?.DropObject();
        Object.Find<ObjectDisabler>()?.MarkForDisable();
    }
}
