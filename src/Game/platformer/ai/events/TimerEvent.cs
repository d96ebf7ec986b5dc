/*
 * Adds up step time from zero after each Enable and activates when the sum reaches the limit,
 * which may be drawn anew each time.
 */
namespace EmberWilds.KorruEngine;

public sealed class TimerEvent : KorruAIEvent
{
    public bool randomizeTime;
    public float time,
        lowSeconds,
        highSeconds,
        currentTime;

    public override EventType GetEventType() => EventType.Timer;

    public override void Enable()
    {
        base.Enable();
        currentTime = 0;
        if (randomizeTime)
            time = KorruMath.RandomFloat(lowSeconds, highSeconds);
    }

    public override void CheckEventStatus()
    {
        // Time passes only through calls of this method; a limit of 0 is met at the first.
        currentTime += Clock.StepSeconds;
        if (currentTime >= time)
            OnEventActivated();
    }
}
