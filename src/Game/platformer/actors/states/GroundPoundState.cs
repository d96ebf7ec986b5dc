/*
 * Carries out a ground pound in three phases: hover, fall and stunned landing. UpdateMovement
 * chooses the phase from the frame counters and hasLanded; substate only follows along.
 * BeginRoutine plays the opening clips independently of the hover's length. GetUp handles the
 * landing and returns to the default state, and OnStateChanged clears up after each way out.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Lets the actor hover for a moment, and then fall straight down, hard, on everybody below.</summary>
public partial class GroundPoundState : KorruState
{
    public const string idString = "GroundPound";

    public enum Substate
    {
        Beginning,
        Body,
        Landing,
    }

    public sealed class Animations
    {
        public string beginAnimation = "",
            hitGroundAnimation = "";
    }

    public bool canMoveHorizontally,
        retainHorizontalAcceleration;

    /// <summary>In time steps (0.02 s).</summary>
    public int hoverFrames = 12,
        stunFramesOnLand = 12;
    public int fallSpeed = 24;
    public bool canCancelWithJump,
        canCancelWithDash,
        canCancelWithLadder;
    public Animations animations = new();
    public bool isInvincibleDuringGroundPound;

    public int currentHoverFrame,
        currentStunFrame;
    public Substate substate;
    public bool hasLanded;

    protected override void Awake()
    {
        id = idString;
        willPlayAnimationOnBegin = false;
        GetController();
    }

    protected internal override void Decide()
    {
        // Without Controls the comparison with true fails, so such an actor does not begin a pound
        // here.
        if (
            isEnabled
            && !TimeStandsStill()
            && !controller.isKnockbackActive
            && Controls?.IsDownButtonDownThisFrame() == true
            && !Body.IsOnSurface()
            && controller.currentState is not (WallClingState or LadderState)
            && !IsLockedForAttack(Attack.ActionType.GroundPounding)
        )
            Begin();
    }

    public override void OnBegin()
    {
        if (Actor.currentAttack is { canceledBy.onGroundPound: true } attack)
            attack.Cancel();
        if (controller.isDashing)
            Object.Find<DashState>()?.End();
        Object.Find<JumpState>()?.End(); // otherwise an unfinished jump would lift the actor again after a short pound
        controller.aerialPeak = Actor.Position.Y;
        hasLanded = false;
        blockMovingStateMovement = !canMoveHorizontally;
        if (!canMoveHorizontally && !retainHorizontalAcceleration)
            Body.StopAcceleratingAtX(0);
        // Both counters must restart at 0: the first brings back the hover, the second lets Hit
        // run again.
        currentHoverFrame = currentStunFrame = 0;
        Body.SetVelocityY(0);
        substate = Substate.Beginning;
        Run(BeginRoutine());
    }

    private IEnumerator<float> BeginRoutine()
    {
        yield return PlayFor(animations.beginAnimation);
        substate = Substate.Body;
        PlayAnimation();
    }

    public override void UpdateMovement()
    {
        if (Actor.currentAttack is { cancels.groundPound: true })
        {
            ToDefaultIfCurrent();
            End();
        }
        else if (currentHoverFrame < hoverFrames)
        {
            // With hoverFrames at 12, twelve steps hang in the air and the thirteenth falls. Both
            // freezes last one frame and are renewed here.
            currentHoverFrame++;
            Body.FreezeGravityForSingleFrame();
            Body.FreezeYMovementForSingleFrame();
        }
        else if (!hasLanded && !Body.IsOnSurface())
        {
            Body.FreezeGravityForSingleFrame();
            Body.MoveY(-controller.UpSign() * fallSpeed);
        }
        else
            GetUp();
    }

    private void GetUp()
    {
        // Stays set until the next pound, so that the stun runs its course even if the ground
        // drops away.
        hasLanded = true;
        // A count of 0 marks the first landed step, so Hit runs once per pound.
        if (currentStunFrame == 0)
            Hit();
        // With 12 stun frames the thirteenth call releases the actor; with 0 he is released in the
        // same step as the impact.
        if (currentStunFrame >= stunFramesOnLand)
        {
            controller.isStunned = false;
            ToDefault();
        }
        currentStunFrame++;
    }

    public override void OnStateChanged()
    {
        StopRoutines();
        // Left in mid-air, the pound does not touch isStunned, as Hit has not set it.
        if (hasLanded || Body.IsOnSurface())
            controller.isStunned = false;
    }
}
