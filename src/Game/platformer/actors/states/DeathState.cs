/*
 * Takes a dead actor out of play by disabling the colliders found on the controller and the actor,
 * and the physics body too if deathProperties ask for it. Nothing here enables them again.
 */
namespace EmberWilds.KorruEngine;

/// <summary>The actor is dead: nothing touches him any more.</summary>
public sealed class DeathState : KorruState
{
    public const string idString = "Death";

    protected override void Awake()
    {
        id = idString;
        GetController();
    }

    public override void OnBegin()
    {
        if (Actor.deathProperties.willFreezePhysics && controller.slots.physicsObject is { } body)
            body.isEnabled = false;
        foreach (var part in (ReadOnlySpan<SceneObject>)[controller.Object, Actor.Object])
            if (part.Find<Collider>() is { } box)
                box.Enabled = false;
    }
}
