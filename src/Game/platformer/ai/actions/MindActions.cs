/*
 * Lets an AI change its own mind: its movement, its sequence, its event sets, or the whole
 * routine. The actions pass the change to the routine or to the part itself and then report their
 * end, which reaches the sequence that the routine holds by then.
 */
namespace EmberWilds.KorruEngine;

public sealed class ChangeMovementAction : KorruAIAction
{
    public enum ChangeType
    {
        StartNew,
        StopCurrent,
        SetModeToActive,
        SetModeToWait,
        ToggleMode,
    }

    public ChangeType changeType;
    public KorruAIMovement? newMovement;

    public override ActionType GetActionType() => ActionType.ChangeMovement;

    public override void Begin()
    {
        switch (changeType)
        {
            // Without a new movement no case matches, and the present one goes on.
            case ChangeType.StartNew when newMovement != null:
                aiRoutine?.ChangeMovement(newMovement);
                break;
            case ChangeType.StopCurrent:
                aiRoutine?.StopMovement();
                break;
            case ChangeType.SetModeToActive:
                aiRoutine?.aiMovement?.SetMode(KorruAIMovement.Mode.Active);
                break;
            case ChangeType.SetModeToWait:
                aiRoutine?.aiMovement?.SetMode(KorruAIMovement.Mode.Wait);
                break;
            case ChangeType.ToggleMode:
                aiRoutine?.aiMovement?.ToggleMode();
                break;
        }
        End();
    }
}

public sealed class ToggleSequenceAction : KorruAIAction
{
    public enum PlayType
    {
        Play,
        Stop,
    }

    public PlayType toggleType;
    public KorruAISequence? sequence;

    public override ActionType GetActionType() => ActionType.ToggleSequence;

    public override void Begin()
    {
        // Begin also makes the sequence the current one of its routine.
        if (toggleType == PlayType.Play)
            sequence?.Begin();
        else
            sequence?.Stop();
        // If another sequence of the same routine has just begun, it gets this report and ignores
        // it, since this action isn't its current one. The sequence that held this action
        // therefore doesn't go on.
        End();
    }
}

/// <summary>Switches an event on or off. An event happens only once, until it is switched on again.</summary>
public sealed class ToggleEventAction : KorruAIAction
{
    public ToggleType toggleType;
    public KorruAIActionEventSet? eventToToggle;

    public override ActionType GetActionType() => ActionType.ToggleEvent;

    public override void Begin()
    {
        // Enable on a set that is already on isn't idle: it clears hasEventActivated, so the event
        // can happen once more.
        if (eventToToggle is { } set)
            if (Switched(toggleType, set.isEnabled))
                set.Enable();
            else
                set.Disable();
        End();
    }
}

public sealed class ChangeAIRoutineAction : KorruAIAction
{
    public KorruAIRoutine? newAIRoutine;

    public override ActionType GetActionType() => ActionType.ChangeAIRoutine;

    public override void Begin()
    {
        // Without a new routine the actor keeps the one it has.
        if (newAIRoutine != null)
            Actor?.SetAIRoutine(newAIRoutine);
        End();
    }
}
