/*
 * Throws an actor away from the spring's face, against the pull of gravity, as soon as a collision
 * on that face is reported. The same call animates the actor, lifts him off, applies the force and
 * starts a routine for the spring's own sound and animation.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Launches everybody who lands on it.</summary>
public sealed class Spring : KorruActor
{
    public sealed class SpringAnimations
    {
        public string defaultAnimation = "idle",
            bounceAnimation = "";
    }

    private const float Gap = 0.01f;

    public SpringAnimations springAnimations = new();

    /// <summary>The animation that the launched actor's figure plays, if it has one of this name.</summary>
    public string actorAnimationName = "";

    public string bounceSound = "";
    public float bounceSpeed = 40;

    /// <summary>In time steps (0.02 s).</summary>
    public int bounceFrames = 18;

    private StepRoutine? _bounce;

    public override void NotifyOfCollisionWithPhysicsObject(Collider collider, Side side, CollisionType type)
    {
        bool isUpright = PhysicsManager.Instance.gravityScale > 0;
        // The face that launches is the top under upright gravity and the bottom under reversed
        // gravity. Colliders without an actor, or whose actor has no physics body, are ignored.
        if (
            side != (isUpright ? Side.Top : Side.Bottom)
            || collider.Object.Find<KorruActor>() is not { slots.physicsObject: { } body } actor
        )
            return;
        AnimateActor(actor);
        int up = isUpright ? 1 : -1;
        // The small lift and the cleared contact flag part the actor from the spring before the
        // force sets in, so that he doesn't still count as standing on it.
        actor.SetPosition(actor.Position + new Vector2(0, up * Gap));
        if (isUpright)
            body.properties.isGrounded = false;
        else
            body.properties.isAgainstCeiling = false;
        // With the default values the force is 40 units a second for 18 steps, or 0.36 s; under
        // reversed gravity it is -40.
        body.ApplyForce(
            new(0, up * bounceSpeed),
            bounceFrames,
            clearOnGroundCollision: false,
            clearOnCeilingCollision: true,
            clearOnWallCollision: false
        );
        // Ends the routine of an earlier launch, whose return to the default animation would
        // otherwise cut the new bounce short.
        _bounce?.Stop();
        _bounce = PhysicsManager.Instance.Routines.Run(this, Bounce());
    }

    public void AnimateActor(KorruActor actor)
    {
        if (actorAnimationName.Length > 0 && actor.slots is { anim: { } anim, controller: { } controller })
            if (anim.HasState(actorAnimationName))
                controller.PlaySingleAnimation(actorAnimationName, willAllowAttacks: true);
    }

    private IEnumerator<float> Bounce()
    {
        PlaySound(bounceSound);
        if (slots.anim is not { } anim || springAnimations.bounceAnimation.Length == 0)
            yield break;
        anim.Play(springAnimations.bounceAnimation, from: 0);
        yield return anim.SecondsOf(springAnimations.bounceAnimation);
        anim.Play(springAnimations.defaultAnimation);
    }
}
