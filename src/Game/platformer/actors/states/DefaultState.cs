/*
 * Plays idle animations while the actor stays in this state. Idling waits, plays a random clip and
 * hands over to OnIdleAnimationComplete, which starts it afresh; _idling holds the routine so that
 * it can be stopped.
 */
namespace EmberWilds.KorruEngine;

public sealed class DefaultState : KorruState
{
    public const string idString = "Default";

    private StepRoutine? _idling;

    protected override void Awake()
    {
        id = idString;
        doesTurnAnimationHavePriority = isKnockbackEnabled = true;
        blockAutoChange.toFalling = false;
        GetController();
    }

    public override void OnBegin() => BeginIdling();

    public override void OnStateChanged() => _idling?.Stop();

    public override void OnEnded() => _idling?.Stop();

    public override void OnAttackComplete(Attack attack)
    {
        base.OnAttackComplete(attack);
        BeginIdling();
    }

    private void BeginIdling()
    {
        // Stops the earlier routine first, or two loops would play clips against each other.
        _idling?.Stop();
        _idling = Run(Idling());
    }

    private IEnumerator<float> Idling()
    {
        var clips = controller.animations;
        yield return clips.durationBeforeIdle;
        if (clips.idleAnimations.Count == 0)
            yield break;
        string clip = clips.idleAnimations[
            KorruMath.RandomInt(first: 0, last: clips.idleAnimations.Count - 1)
        ];
        // Tested after the wait, because much can change meanwhile. During an attack the clip is
        // skipped, but the loop goes on with a new wait.
        if (controller.isEnabled && IsCurrent && !Actor.IsAttacking())
        {
            Actor.PlaySound(controller.audioClips.idleClip);
            yield return PlayFor(clip);
        }
        OnIdleAnimationComplete();
    }

    public void OnIdleAnimationComplete()
    {
        if (!IsCurrent)
            return;
        PlayAnimation();
        _idling = Run(Idling());
    }
}
