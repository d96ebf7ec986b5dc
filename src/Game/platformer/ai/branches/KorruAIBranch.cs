/*
 * Sets the contract for AI conditions: Determine gives the answer for a routine, and GetBranchType
 * tells the kind. TargetBranch puts a target lookup in front, so that its subclasses only write
 * the overload that receives a target.
 */
namespace EmberWilds.KorruEngine;

/// <summary>A condition that decides what an AI does next.</summary>
public abstract class KorruAIBranch : Component
{
    public enum BranchType
    {
        Distance,
        FacingDirection,
        FacingTarget,
        HP,
        Physics,
        Random,
        TargetFacing,
        Else,
    }

    public abstract BranchType GetBranchType();

    public abstract bool Determine(KorruAIRoutine? routine);
}

/// <summary>A condition about somebody else, mostly the player.</summary>
public abstract class TargetBranch : KorruAIBranch
{
    public FindTargetData findTargetData = new();
    public FindTargetMethods findTargetMethods = null!;

    protected override void Awake() => findTargetMethods = Object.Add<FindTargetMethods>();

    protected override void Start()
    {
        findTargetData.Clear();
        findTargetMethods.GetTarget(findTargetData);
    }

    /// <summary>
    /// When the search finds nothing, the first player's object stands in. With no player either,
    /// the answer is false and the subclass is not asked.
    /// </summary>
    public override bool Determine(KorruAIRoutine? routine) =>
        (findTargetMethods.Find(findTargetData) ?? GameManager.Instance.players.FirstOrDefault()?.Object)
            is { } target
        && Determine(routine, target);

    protected abstract bool Determine(KorruAIRoutine? routine, SceneObject target);
}
