namespace EmberWilds.KorruEngine;

/// <summary>Something that a mind waits for. Its set polls it in every step, or it hears of it by itself.</summary>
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

    /// <summary>The mind of the actor that this belongs to.</summary>
    public KorruAIRoutine? aiRoutine;

    /// <summary>The set whose actions it sets off.</summary>
    public KorruAIActionEventSet? actionEventSet;
    public bool isEnabled,
        hasEventActivated;

    public abstract EventType GetEventType();

    public virtual void Enable() => (isEnabled, hasEventActivated) = (true, false);

    public virtual void Disable() => isEnabled = false;

    /// <summary>Asked in each fixed step, of an event that doesn't hear by itself that it has come.</summary>
    public virtual void CheckEventStatus() { }

    /// <summary>It has happened: its actions follow.</summary>
    public virtual void OnEventActivated()
    {
        hasEventActivated = true;
        actionEventSet?.OnEventActivated();
    }
}
