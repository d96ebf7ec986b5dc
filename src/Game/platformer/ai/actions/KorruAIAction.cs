/*
 * Gives AI actions their common course: Begin does the work, and End reports to the routine, which
 * tells its sequence to go on. An action that doesn't call End holds its sequence at that point.
 * Actions with a target first look for it and then do their work on it.
 */
namespace EmberWilds.KorruEngine;

/// <summary>One thing that an AI does.</summary>
public abstract class KorruAIAction : Component
{
    public enum ActionType
    {
        Wait,
        Ability,
        Attack,
        ChangeMovement,
        ToggleSequence,
        ToggleEvent,
        FaceTarget,
        FaceDirection,
        ChangeAIRoutine,
        ChangePhysics,
        PlayAnimation,
        CallFunction,
        SetEnergy,
        ToggleInvincibility,
        Audio,
        System,
    }

    public enum ToggleType
    {
        Enable,
        Disable,
        Toggle,
    }

    public enum TargetType
    {
        Self,
        Player,
        Other,
    }

    /// <summary>
    /// Set by the sequence right before Begin, or by an event set in its Awake. While it is null
    /// there is no actor or controller, and End reports to nobody.
    /// </summary>
    public KorruAIRoutine? aiRoutine;

    protected KorruActor? Actor => aiRoutine?.Actor;
    protected KorruController? Controller => aiRoutine?.slots.controller;

    public abstract ActionType GetActionType();

    public abstract void Begin();

    public virtual void End() => aiRoutine?.NotifyOfActionEnded(this);

    protected KorruActor? Choose(TargetType target, KorruActor? other) =>
        target switch
        {
            TargetType.Self => Actor,
            TargetType.Player => GameManager.Instance.player,
            _ => other,
        };

    /// <summary>
    /// Toggle turns true into false; Enable gives true and Disable gives false, whatever the old
    /// value was.
    /// </summary>
    protected static bool Switched(ToggleType toggle, bool was) =>
        toggle == ToggleType.Toggle ? !was : toggle == ToggleType.Enable;
}

/// <summary>An action that needs somebody to aim at, mostly the player.</summary>
public abstract class TargetAction : KorruAIAction
{
    public FindTargetData findTargetData = new();
    public FindTargetMethods findTargetMethods = null!;

    protected override void Awake() => findTargetMethods = Object.Add<FindTargetMethods>();

    /// <summary>
    /// Drops a target that was stored beforehand, unless its type is Transform, so that the first
    /// Begin looks for it.
    /// </summary>
    protected override void Start() => findTargetData.Clear();

    public override void Begin()
    {
        // If no target is found, the work is left out, but End still runs and the sequence goes
        // on.
        if (findTargetMethods.Find(findTargetData) is { } target)
            Begin(target);
        End();
    }

    protected abstract void Begin(SceneObject target);
}
