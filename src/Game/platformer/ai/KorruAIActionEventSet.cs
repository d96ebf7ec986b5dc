namespace EmberWilds.KorruEngine;

/// <summary>An event and the actions that it sets off, all together and only once.</summary>
public sealed class KorruAIActionEventSet : Component
{
    public KorruAIRoutine? aiRoutine;

    /// <summary>
    /// The event for which the set waits. If the level's file names none, the one on the set's own object is used. The
    /// same holds for the actions.
    /// </summary>
    public KorruAIEvent? aiEvent;
    public List<KorruAIAction> actions = [];
    public bool isEnabled,
        hasEventActivated;

    protected override void Awake()
    {
        aiRoutine ??= Object.FindInParents<KorruAIRoutine>();
        aiEvent ??= Object.Find<KorruAIEvent>();
        if (actions.Count == 0)
            actions.AddRange(Object.Components.OfType<KorruAIAction>());
        if (aiEvent != null)
            (aiEvent.actionEventSet, aiEvent.aiRoutine) = (this, aiRoutine);
        actions.ForEach(action => action.aiRoutine = aiRoutine);
    }

    public void Enable()
    {
        isEnabled = true;
        hasEventActivated = false;
        aiEvent?.Enable();
    }

    public void Disable()
    {
        isEnabled = false;
        aiEvent?.Disable();
    }

    public void CheckEventStatus()
    {
        if (!hasEventActivated)
            aiEvent?.CheckEventStatus();
    }

    public void OnEventActivated()
    {
        if (hasEventActivated || !isEnabled)
            return;
        hasEventActivated = true;
        actions.ForEach(static action => action.Begin());
    }
}
