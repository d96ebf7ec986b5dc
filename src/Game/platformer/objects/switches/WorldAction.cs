namespace EmberWilds.KorruEngine;

/// <summary>Something that a switch does to the level or to an actor, mostly to the player.</summary>
public abstract class WorldAction : Component
{
    public enum EffectType
    {
        EnableOrDisableObject,
        ToggleAbility,
        ToggleAttack,
        SetKorruController,
        SetAIRoutine,
        CallFunction,
    }

    /// <summary>How the level's file refers to a thing: by its name, or directly.</summary>
    public enum ReferenceType
    {
        Name,
        Slot,
    }

    public enum EnableType
    {
        Enable,
        Disable,
    }

    public FindTargetData findTargetData = new();
    public FindTargetMethods findTargetMethods = null!;

    /// <summary>The actor that is changed; null while there is no target.</summary>
    protected KorruActor? TargetActor => findTargetMethods.Find(findTargetData)?.Find<KorruActor>();

    protected override void Awake() => findTargetMethods = Object.Add<FindTargetMethods>();

    public abstract EffectType GetEffectType();

    public abstract void TriggerEffect();

    protected static SceneObject? PartOf(KorruActor actor, string holder, string name, bool staysInHolder) =>
        staysInHolder && actor.Object.Child(holder) is { } held
            ? held.Child(name)
            : actor.Object.Child(name) ?? actor.Object.Child(holder)?.Child(name);
}

/// <summary>Everything that one press of a switch does.</summary>
public sealed class WorldActionSequence : Component
{
    /// <summary>Empty = those on the sequence's own object.</summary>
    public List<WorldAction> worldActions = [];

    protected override void Awake()
    {
        if (worldActions.Count == 0)
            worldActions.AddRange(Object.Components.OfType<WorldAction>());
    }
}

/// <summary>What the presses of a switch do, one after the other.</summary>
public sealed class WorldActionSequenceSet : Component
{
    /// <summary>Empty = those on the set's object and below it.</summary>
    public List<WorldActionSequence> worldActionSequences = [];

    protected override void Awake()
    {
        if (worldActionSequences.Count == 0)
            worldActionSequences.AddRange(Object.AllBelow<WorldActionSequence>());
    }
}
