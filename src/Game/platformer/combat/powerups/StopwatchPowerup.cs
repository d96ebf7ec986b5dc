namespace EmberWilds.KorruEngine;

/// <summary>A stopwatch that makes everybody whom it affects stand still for a while.</summary>
public sealed class StopwatchPowerup : TemporaryPowerup
{
    protected override void Awake()
    {
        base.Awake();
        idString = "Stopwatch";
    }

    public override void TriggerEffect(KorruActor actor) => actor.StopTime();

    public override void RemoveEffect(KorruActor actor)
    {
        if (actor.timeStop.isTimeStopped)
            actor.StartTime();
        base.RemoveEffect(actor);
    }

    public override void AnimateIn() => ScreenFlash.Instance.Flash(ScreenFlash.FlashDuration.Short);
}
