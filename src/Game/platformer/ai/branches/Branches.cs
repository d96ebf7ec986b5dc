namespace EmberWilds.KorruEngine;

public sealed class DistanceBranch : TargetBranch
{
    /// <summary>Whether the distance counts in all directions, only to the sides, or only up and down.</summary>
    public UseDimensions useDimensions;

    /// <summary>Whether the target must be inside the distance or outside of it.</summary>
    public DistanceOperator distanceOperator;
    public Vector2 distance;

    public override BranchType GetBranchType() => BranchType.Distance;

    protected override bool Determine(KorruAIRoutine? routine, SceneObject target) =>
        Nearness.Holds(Position, target.Position, distance, useDimensions, distanceOperator);
}

public sealed class FacingDirectionBranch : KorruAIBranch
{
    /// <summary>The direction in which the actor must look.</summary>
    public Direction.Horizontal direction;

    public override BranchType GetBranchType() => BranchType.FacingDirection;

    public override bool Determine(KorruAIRoutine? routine) =>
        routine?.slots.controller?.direction.horizontal == direction;
}

/// <summary>Whether the actor looks at the target.</summary>
public sealed class FacingTargetBranch : TargetBranch
{
    public override BranchType GetBranchType() => BranchType.FacingTarget;

    protected override bool Determine(KorruAIRoutine? routine, SceneObject target) =>
        routine?.slots.controller is { } own && Nearness.Faces(own, Position.X, target.Position.X);
}

public sealed class HPBranch : KorruAIBranch
{
    /// <summary>Whether the limit is given in points or as a share.</summary>
    public HPHelpers.HPType hpType;

    /// <summary>How the actor's health has to compare with the limit: the threshold in points, or the percentage as a share from 0 to 1.</summary>
    public HPHelpers.DamageOperator damageOperator;
    public int hpThreshold;
    public float hpPercentage;

    public override BranchType GetBranchType() => BranchType.HP;

    public override bool Determine(KorruAIRoutine? routine) =>
        routine?.Actor is { hp: { } hp } actor
        && HPHelpers.CheckHP(damageOperator, hpType, actor, hpThreshold, hpPercentage, hp.current);
}

/// <summary>Whether the actor touches a wall, stands, or is against a ceiling.</summary>
public sealed class PhysicsBranch : KorruAIBranch
{
    public CollisionSide type;

    public override BranchType GetBranchType() => BranchType.Physics;

    public override bool Determine(KorruAIRoutine? routine)
    {
        if (routine?.Actor?.slots.physicsObject is not { properties: var now } body)
            return false;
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
    /// <summary>The chance in percent.</summary>
    public int chance = 50;

    public override BranchType GetBranchType() => BranchType.Random;

    public override bool Determine(KorruAIRoutine? routine) => KorruMath.RandomInt(1, 100) <= chance;
}

/// <summary>Whether the target looks towards the object that has this condition.</summary>
public sealed class TargetFacingBranch : TargetBranch
{
    public override BranchType GetBranchType() => BranchType.TargetFacing;

    protected override bool Determine(KorruAIRoutine? routine, SceneObject target) =>
        (target.Find<KorruActor>()?.slots.controller ?? target.FindBelow<KorruController>()) is { } theirs
        && Nearness.Faces(theirs, theirs.Position.X, Position.X);
}

public sealed class ElseBranch : KorruAIBranch
{
    public override BranchType GetBranchType() => BranchType.Else;

    public override bool Determine(KorruAIRoutine? routine) => true;
}
