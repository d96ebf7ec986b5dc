namespace EmberWilds.KorruEngine;

/// <summary>One attack of an actor: a blow with a hit box, a shot, or both.</summary>
public partial class Attack : AttackBase
{
    public Slots slots = new();
    public ActionsAllowedDuringAttack actionsAllowedDuringAttack = new();
    public CanceledBy canceledBy = new();
    public Cancels cancels = new();
    public bool isAttackActive;

    public bool CanInterrupt(ActionType action) =>
        action switch
        {
            ActionType.GroundMoving => actionsAllowedDuringAttack.groundMoving,
            ActionType.AirMoving => actionsAllowedDuringAttack.airMoving,
            ActionType.Jumping => actionsAllowedDuringAttack.jumping,
            ActionType.Turning => actionsAllowedDuringAttack.turning,
            ActionType.Dashing => actionsAllowedDuringAttack.dashing,
            ActionType.Climbing => actionsAllowedDuringAttack.climbing,
            ActionType.Crouching => actionsAllowedDuringAttack.crouching,
            ActionType.WallClinging => actionsAllowedDuringAttack.wallClinging,
            ActionType.StairClimbing => actionsAllowedDuringAttack.stairClimbing,
            ActionType.GroundPounding => actionsAllowedDuringAttack.groundPounding,
            ActionType.FlutterJumping => actionsAllowedDuringAttack.flutterJumping,
            ActionType.Gliding => actionsAllowedDuringAttack.gliding,
            _ => true,
        };

    public void Cancel() => NotBuilt.Yet();

    public virtual void CreateProjectile() => NotBuilt.Yet();

    /// <summary>The state that the actor's figure plays while he attacks as he now stands; null leaves it alone.</summary>
    public string? GetActorAnimationClip() => NotBuilt.Yet<string?>();
}
