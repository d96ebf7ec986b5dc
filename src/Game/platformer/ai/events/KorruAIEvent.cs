/*
 * Gives AI events a shared life cycle. Enable arms an event and clears its last activation; then a
 * CheckEventStatus override or a subscription notices the occurrence and calls OnEventActivated,
 * which sets the flag and informs the event set.
 */
namespace EmberWilds.KorruEngine;

/// <summary>An event for which an AI waits.</summary>
public abstract class KorruAIEvent : Component
{
    public enum EventType
    {
        Damaged,
        Distance,
        Physics,
        TargetFacing,
        Timer,
    }

    public KorruAIRoutine? aiRoutine;

    public KorruAIActionEventSet? actionEventSet;
    public bool isEnabled,
        hasEventActivated;

    public abstract EventType GetEventType();

    public virtual void Enable() => (isEnabled, hasEventActivated) = (true, false);

    /// <summary>
    /// Leaves hasEventActivated alone, so an activation can still be read afterwards.
    /// </summary>
    public virtual void Disable() => isEnabled = false;

    public virtual void CheckEventStatus() { }

    public virtual void OnEventActivated()
    {
        hasEventActivated = true;
        actionEventSet?.OnEventActivated();
    }
}
