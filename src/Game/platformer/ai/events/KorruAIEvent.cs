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
    public KorruAIActionEventSet? actionEventSet;
    public bool isEnabled,
        hasEventActivated;

    public abstract EventType GetEventType();

    public virtual void Enable() => (isEnabled, hasEventActivated) = (true, false);

    public virtual void Disable() => isEnabled = false;

    public virtual void CheckEventStatus() { }

    public virtual void OnEventActivated()
    {
        hasEventActivated = true;
        actionEventSet?.OnEventActivated();
    }
}
