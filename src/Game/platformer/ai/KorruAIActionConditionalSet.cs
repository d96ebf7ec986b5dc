namespace EmberWilds.KorruEngine;

/// <summary>Chooses an action: that of the first branch that holds.</summary>
public sealed class KorruAIActionConditionalSet : Component
{
    public sealed class Pair
    {
        public KorruAIBranch? branch;
        public KorruAIAction? action;
    }

    /// <summary>Empty = what stands on its object: each action has the <see cref="KorruAIBranch"/> before it as its condition, or comes in any case.</summary>
    public List<Pair> actions = [];

    protected override void Awake()
    {
        if (actions.Count == 0)
            actions.AddRange(PairsOn(Object));
    }

    internal static IEnumerable<Pair> PairsOn(SceneObject holder)
    {
        KorruAIBranch? branch = null;
        foreach (var component in holder.Components)
            if (component is KorruAIBranch found)
                branch = found;
            else if (component is KorruAIAction action)
            {
                yield return new() { branch = branch, action = action };
                branch = null;
            }
    }

    /// <summary>The first action whose condition holds; null when there is none.</summary>
    public KorruAIAction? DetermineAction(KorruAIRoutine? routine)
    {
        foreach (var pair in actions)
            if (pair.branch?.Determine(routine) != false)
                return pair.action;
        return null;
    }
}
