/*
 * Answers the yes-or-no questions by which an AI picks its next step. The conditions about a
 * target get one that their base class has already looked up; the others read the actor or
 * controller out of the routine, draw a number or simply hold. Where a condition needs an actor,
 * body or controller that is absent, it comes out false instead of throwing.
 */
namespace EmberWilds.KorruEngine;

public sealed class DistanceBranch : TargetBranch
{
    public UseDimensions useDimensions;

    public DistanceOperator distanceOperator;
    public Vector2 distance;

    public override BranchType GetBranchType() => BranchType.Distance;

    /// <summary>
    /// Measures from this component's own Position, not from the actor of the routine.
    /// </summary>
    protected override bool Determine(KorruAIRoutine? routine, SceneObject target) =>
        Nearness.Holds(Position, target.Position, distance, useDimensions, distanceOperator);
}

public sealed class FacingDirectionBranch : KorruAIBranch
{
    public Direction.Horizontal direction;

    public override BranchType GetBranchType() => BranchType.FacingDirection;

    /// <summary>
    /// A missing controller yields null, which equals no direction, so the answer is then false.
    /// </summary>
    public override bool Determine(KorruAIRoutine? routine) =>
        routine?.slots.controller?.direction.horizontal == direction;
}

public sealed class FacingTargetBranch : TargetBranch
{
    public override BranchType GetBranchType() => BranchType.FacingTarget;

    protected override bool Determine(KorruAIRoutine? routine, SceneObject target) =>
        routine?.slots.controller is { } own && Nearness.Faces(own, Position.X, target.Position.X);
}

public sealed class HPBranch : KorruAIBranch
{
    public HPHelpers.HPType hpType;

    public HPHelpers.DamageOperator damageOperator;

    /// <summary>In points.</summary>
    public int hpThreshold;

    /// <summary>A share of the full health, 0 to 1.</summary>
    public float hpPercentage;

    public override BranchType GetBranchType() => BranchType.HP;

    public override bool Determine(KorruAIRoutine? routine) =>
        routine?.Actor is { hp: { } hp } actor
        && HPHelpers.CheckHP(damageOperator, hpType, actor, hpThreshold, hpPercentage, hp.current);
}

public sealed class PhysicsBranch : KorruAIBranch
{
    public CollisionSide type;

    public override BranchType GetBranchType() => BranchType.Physics;

    public override bool Determine(KorruAIRoutine? routine)
    {
        if (routine?.Actor?.slots.physicsObject is not { properties: var now } body)
            return false;
        // Under reversed gravity the body stands on what its flags call the ceiling, so floor and
        // ceiling swap. With a gravity scale of -1, Floor reads isAgainstCeiling; the walls are
        // not affected.
        bool isUpright = body.GravityScale() >= 0;
        return type switch
        {
            CollisionSide.EitherWall => body.IsAgainstEitherWall(),
            CollisionSide.LeftWall => now.isAgainstLeftWall,
            CollisionSide.RightWall => now.isAgainstRightWall,
            CollisionSide.Floor => isUpright ? now.isGrounded : now.isAgainstCeiling,
            _ => isUpright ? now.isAgainstCeiling : now.isGrounded,
        };
    }
}

public sealed class RandomBranch : KorruAIBranch
{
    public int chance = 50;

    public override BranchType GetBranchType() => BranchType.Random;

    /// <summary>
    /// The draw starts at 1, so a chance of 0 never holds, while 100 always does.
    /// </summary>
    public override bool Determine(KorruAIRoutine? routine) => KorruMath.RandomInt(1, 100) <= chance;
}

/// <summary>Whether the target looks towards the object that has this condition.</summary>
public sealed class TargetFacingBranch : TargetBranch
{
    public override BranchType GetBranchType() => BranchType.TargetFacing;

    /// <summary>
    /// Takes the controller of the target's actor, or else searches below the target for one. Faces
    /// then gets their controller and this object's X, the reverse of FacingTargetBranch, which
    /// passes its own controller and the target's X.
    /// </summary>
    protected override bool Determine(KorruAIRoutine? routine, SceneObject target) =>
        (target.Find<KorruActor>()?.slots.controller ?? target.FindBelow<KorruController>()) is { } theirs
        && Nearness.Faces(theirs, theirs.Position.X, Position.X);
}

public sealed class ElseBranch : KorruAIBranch
{
    public override BranchType GetBranchType() => BranchType.Else;

    /// <summary>
    /// Holds even for a null routine, so it can stand as the fallback after narrower conditions.
    /// </summary>
    public override bool Determine(KorruAIRoutine? routine) => true;
}
