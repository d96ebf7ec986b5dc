/*
 * Plays out a landing and then returns the actor to the default state. CheckStun must come before
 * the state begins, because OnBegin and LandingRoutine read willStun. The routine waits for the
 * length of its animation and ends the state itself.
 */
namespace EmberWilds.KorruEngine;

/// <summary>A landing: an animation, dust, and a stun after a long fall.</summary>
public class LandingState : KorruState
{
    public const string idString = "Landing";

    /// <summary>0 = no fall stuns the actor.</summary>
    public float fallDistanceForStun;
    public string stunnedAnimation = "";
    public KorruPool? landingParticlePool;
    public Vector2 particleOffset;
    public bool animationOverridesOtherAnimations,
        willStun;

    protected override void Awake()
    {
        id = idString;
        willPlayAnimationOnBegin = blockAutoChange.toFalling = false;
        GetController();
    }

    /// <summary>
    /// With a limit of 8, a fall of 8 stuns and one of 7.9 doesn't. The stun lasts as long as the
    /// animation that will be shown.
    /// </summary>
    public void CheckStun(float distanceFallen)
    {
        willStun = fallDistanceForStun != 0 && distanceFallen >= fallDistanceForStun;
        if (willStun)
            controller.stunDuration = SecondsOf(stunnedAnimation.Length > 0 ? stunnedAnimation : animation);
    }

    public override void OnBegin()
    {
        if (willStun)
            controller.Stun();
        Run(LandingRoutine());
    }

    protected virtual IEnumerator<float> LandingRoutine()
    {
        // An attack keeps its animation unless a stunned animation replaces it; the routine then
        // makes the dust and ends without waiting.
        bool isStunned = willStun && stunnedAnimation.Length > 0,
            plays = isStunned || !Actor.IsAttacking();
        string clip = isStunned ? stunnedAnimation : animation;
        if (isStunned)
            PlaySecondaryAnimation(clip);
        else if (plays && animationOverridesOtherAnimations)
            controller.PlaySingleAnimation(clip, willAllowAttacks: false);
        else if (plays)
            PlayAnimation();
        if (landingParticlePool != null && Body.GetSurfaceTag() != TagLayerHelper.Tag_Name.Stairs)
            SpawnLandingParticle(landingParticlePool);
        if (plays)
            yield return SecondsOf(clip);
        End();
    }

    public override void OnEnded()
    {
        StopRoutines();
        ToDefaultIfCurrent();
    }

    /// <summary>
    /// Without this, the waiting routine would call End after another state had begun.
    /// </summary>
    public override void OnStateChanged() => StopRoutines();

    private void SpawnLandingParticle(KorruPool pool)
    {
        if (pool.Spawn() is not { } made)
            return;
        ParentHelper.Parent(made, ParentHelper.ParentObject.Particles);
        made.Position = pool.Position + particleOffset;
        // Mirrors the dust to the side the actor faces, and turns it over while gravity is
        // reversed.
        made.LocalScale = new((int)controller.direction.horizontal, controller.UpSign());
        made.Find<KorruParticle>()?.Play();
    }
}
