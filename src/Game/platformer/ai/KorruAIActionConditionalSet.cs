namespace EmberWilds.KorruEngine;

/// <summary>Chooses an action from a list: the first one whose condition holds.</summary>
public sealed class KorruAIActionConditionalSet : Component
{
    public sealed class Pair
    {
        public KorruAIBranch? branch;
        public KorruAIAction? action;
    }

    /// <summary>
    /// The actions to choose from. If the list is empty, the actions on the set's own object are used. A
    /// <see cref="KorruAIBranch"/> right before an action is then its condition; without such a branch the action
    /// has no condition.
    /// </summary>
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

    public KorruAIAction? DetermineAction(KorruAIRoutine? routine)
    {
        foreach (var pair in actions)
            if (pair.branch?.Determine(routine) != false)
                return pair.action;
        return null;
    }
}
