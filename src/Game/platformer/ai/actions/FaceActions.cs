/*
 * Turns the actor's controller to the left or right, towards a target or in a chosen direction.
 * Both actions end at once, and without a controller they turn nobody.
 */
namespace EmberWilds.KorruEngine;

public sealed class FaceTargetAction : TargetAction
{
    public override ActionType GetActionType() => ActionType.FaceTarget;

    /// <summary>
    /// A target at exactly the same X counts as being on the left.
    /// </summary>
    protected override void Begin(SceneObject target) =>
        Controller?.FaceDirection(
            target.Position.X <= Position.X ? Direction.Horizontal.Left : Direction.Horizontal.Right
        );
}

public sealed class FaceDirectionAction : KorruAIAction
{
    public enum FacingType
    {
        Explicit,
        Toggle,
    }

    public Direction.Horizontal direction;

    public FacingType toggleType;

    public override ActionType GetActionType() => ActionType.FaceDirection;

    public override void Begin()
    {
        // Toggle ignores the direction field: left becomes right, and anything else becomes left.
        if (Controller is { } controller)
            controller.FaceDirection(
                toggleType == FacingType.Explicit ? direction
                : controller.direction.horizontal == Direction.Horizontal.Left ? Direction.Horizontal.Right
                : Direction.Horizontal.Left
            );
        End();
    }
}
