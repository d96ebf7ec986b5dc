namespace EmberWilds.KorruEngine;

/// <summary>A watch: everybody whom it affects stands still for a while.</summary>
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
