namespace EmberWilds.KorruEngine;

/// <summary>An event for which an AI waits. Some events notice by themselves that they have happened. The others are asked at every time step.</summary>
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

    /// <summary>The AI that waits for this event.</summary>
    public KorruAIRoutine? aiRoutine;

    /// <summary>The set whose actions the event sets off.</summary>
    public KorruAIActionEventSet? actionEventSet;
    public bool isEnabled,
        hasEventActivated;

    public abstract EventType GetEventType();

    public virtual void Enable() => (isEnabled, hasEventActivated) = (true, false);

    public virtual void Disable() => isEnabled = false;

    /// <summary>Called at each time step (0.02 s), for an event that doesn't notice by itself that it has happened.</summary>
    public virtual void CheckEventStatus() { }

    /// <summary>Called when the event has happened: its actions follow.</summary>
    public virtual void OnEventActivated()
    {
        hasEventActivated = true;
        actionEventSet?.OnEventActivated();
    }
}
