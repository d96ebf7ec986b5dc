/*
 * Runs an actor's AI from three kinds of parts: a movement, a sequence of actions, and sets of
 * events with their actions. Awake gathers the parts, Start remembers which were active and begins
 * them, and StepMind then checks the events and updates the movement. The sequence isn't stepped
 * here: it goes on when an action reports its end through NotifyOfActionEnded, and its own end is
 * passed on to the movement. Actions may exchange the parts while the AI runs, and Enable goes
 * back to those of the start.
 */
namespace EmberWilds.KorruEngine;

/// <summary>
/// The AI of an actor whom no person steers. Parts that the level's file doesn't name are looked for on the AI's own
/// object. A <see cref="KorruAIActionEventSet"/> may also be on an object below it.
/// </summary>
public sealed class KorruAIRoutine : Stepped
{
    public sealed class Slots
    {
        public KorruController? controller;
    }

    public bool isEnabled = true;
    public Slots slots = new();

    public KorruAIMovement? aiMovement;

    public KorruAISequence? aiSequence;
    public List<KorruAIActionEventSet> aiEvents = [];

    /// <summary>
    /// Enable begins with these again, whatever aiMovement and aiSequence have become since.
    /// </summary>
    private KorruAIMovement? aiMovementActiveAtStart;
    private KorruAISequence? aiSequenceActiveAtStart;
    private List<KorruAIActionEventSet> aiEventsActiveAtStart = [];

    public KorruActor? Actor => slots.controller?.slots.actor;

    protected override void Awake()
    {
        slots.controller ??= Object.FindInParents<KorruActor>()?.slots.controller;
        aiMovement ??= Object.Find<KorruAIMovement>();
        aiSequence ??= Object.Find<KorruAISequence>();
        if (aiEvents.Count == 0)
            aiEvents.AddRange(Object.AllBelow<KorruAIActionEventSet>());
        // FindAll makes a new list, so later switching of the sets doesn't change which ones count
        // as active at the start.
        aiEventsActiveAtStart = aiEvents.FindAll(static set => set.isEnabled);
        if (aiMovement != null)
            aiMovement.aiRoutine = this;
    }

    /// <summary>Starts this AI if it steers the actor.</summary>
    protected override void Start()
    {
        aiMovementActiveAtStart = aiMovement;
        aiSequenceActiveAtStart = aiSequence;
        // Of several AIs below one actor, only the one in the actor's slot begins; another waits
        // until it is enabled.
        if (Actor?.slots.aiRoutine == this)
            Enable();
        else
            isEnabled = false;
    }

    public void Enable()
    {
        isEnabled = true;
        if (aiMovementActiveAtStart is { } movement)
            ChangeMovement(movement);
        if (aiSequenceActiveAtStart is { } sequence)
            ChangeSequence(sequence);
        // All sets go off first, so one that was switched on during play doesn't stay on. Enable
        // also clears hasEventActivated, so events that have happened can happen again.
        aiEvents.ForEach(static set => set.Disable());
        aiEventsActiveAtStart.ForEach(static set => set.Enable());
    }

    public void Disable()
    {
        isEnabled = false;
        StopMovement();
        aiSequence?.Stop();
        aiEvents.ForEach(static set => set.Disable());
    }

    // ---- each time step

    protected internal override void StepMind()
    {
        if (
            !isEnabled
            || slots.controller is not { isEnabled: true }
            || Actor is { timeStop.isTimeStopped: true }
        )
            return;
        // Events come before the movement, so if one of them changes the movement here, the new
        // movement is updated in this same step.
        UpdateEvents();
        aiMovement?.UpdateAI();
    }

    public void UpdateEvents()
    {
        foreach (var set in aiEvents)
            if (set.isEnabled)
                set.CheckEventStatus();
    }

    // ---- changes

    public void ChangeMovement(KorruAIMovement newMovement)
    {
        // When the AI first starts, the old and the new movement are the same object, so its
        // OnEnded runs before its first OnBegin.
        StopMovement();
        aiMovement = newMovement;
        newMovement.aiRoutine = this;
        newMovement.OnBegin();
    }

    /// <summary>
    /// The ended movement stays in aiMovement, so later changes of mode still reach it.
    /// </summary>
    public void StopMovement() => aiMovement?.OnEnded();

    public void ChangeSequence(KorruAISequence newSequence)
    {
        // Stop clears isPlaying before it ends the current action, so that action's report starts
        // no further action of the old sequence.
        aiSequence?.Stop();
        aiSequence = newSequence;
        // This must come before Begin, which hands the routine on to the first action.
        newSequence.aiRoutine = this;
        newSequence.Begin();
    }

    /// <summary>
    /// The sequence ignores an action that isn't its current one, so actions set off by events
    /// don't move it forward.
    /// </summary>
    public void NotifyOfActionEnded(KorruAIAction action) => aiSequence?.NotifyOfActionEnded(action);

    public void NotifyOfSequenceEnded(KorruAISequence sequence) => aiMovement?.NotifyOfSequenceEnd(sequence);
}
