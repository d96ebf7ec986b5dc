namespace EmberWilds.KorruEngine;

/// <summary>A question on which it depends what a mind does next.</summary>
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

    /// <summary>Whether the condition holds now.</summary>
    public abstract bool Determine(KorruAIRoutine? routine);
}

/// <summary>A question about somebody else, the player as a rule.</summary>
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

    public override bool Determine(KorruAIRoutine? routine) =>
        (findTargetMethods.Find(findTargetData) ?? GameManager.Instance.players.FirstOrDefault()?.Object)
            is { } target
        && Determine(routine, target);

    protected abstract bool Determine(KorruAIRoutine? routine, SceneObject target);
}
