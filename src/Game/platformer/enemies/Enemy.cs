using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>
/// An enemy of duzu, the adventure's hero. The enemy's template must have the enemies' tag already, because the body
/// reads it before Start sets it.
/// </summary>
public class Enemy : KorruActor
{
    protected override void Start()
    {
        Object.Tag = Tag_Name.Enemy;
        if (slots.collider is { } box)
            box.Layer = Layer_name.Enemy;
    }

    /// <summary>Ends the enemy's jump.</summary>
    public override void OnBouncedOn(Collider by)
    {
        if (isDead || slots is not { controller: { } controller, physicsObject: { } body })
            return;
        controller.Object.Find<JumpState>()?.End();
        if (body.properties.velocity.Y * controller.UpSign() > 0)
            body.SetVelocityY(0);
    }

    public override void OnDeath()
    {
        Object.Find<DropSpawner>()?.DropObject();
        Object.Find<ObjectDisabler>()?.MarkForDisable();
    }
}
