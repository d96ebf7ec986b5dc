/*
 * Gives a falling actor small extra jumps. Decide measures how long the button is held and calls
 * Begin, CanInitiate demands enough fall or cooldown, and OnBegin starts the lift.
 * HandleJumpExtras counts the cooldown afterwards, and StepMind resets the jump count on a
 * surface.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Lets a falling actor rise a little while the jump button is held.</summary>
public sealed class FlutterJumpState : BaseJumpState
{
    public new const string idString = "FlutterJump";

    public float buttonHoldDurationForBegin = 0.2f;

    /// <summary>In time steps (0.02 s).</summary>
    public int requiredFallFrames = 12,
        cooldownFrames = 24;
    public bool allowMultipleJumps = true;
    public float currentButtonHoldDuration;
    public int currentCooldownFrame;

    protected override void Awake()
    {
        Register(idString);
        willPlayAnimationOnBegin = true;
    }

    protected internal override void Decide()
    {
        if (TimeStandsStill() || !controller.isEnabled)
            return;
        // MeasureHold stands first so that it runs in other states too; behind the state test, a
        // hold begun before the fall would not count.
        if (MeasureHold() && controller.StateID() == FallingState.idString && !Body.IsOnSurface())
            Begin(canInterruptSelf: true);
    }

    /// <summary>Measures how long the button is held. Returns whether that is long enough.</summary>
    private bool MeasureHold()
    {
        // A release sets the time back to 0. At 0.02 s a step, 0.2 s takes about ten steps of
        // unbroken holding.
        currentButtonHoldDuration = Controls is { isJumpButtonDown: true }
            ? currentButtonHoldDuration + Clock.StepSeconds
            : 0;
        return currentButtonHoldDuration >= buttonHoldDurationForBegin;
    }

    public override bool CanInitiate() => HasFallenEnoughToInitiate();

    /// <summary>
    /// The first flutter after a landing needs 12 frames of falling by default; later ones need 24
    /// of cooldown instead.
    /// </summary>
    private bool HasFallenEnoughToInitiate() =>
        currentJump == 0
            ? controller.currentFallFrame >= requiredFallFrames
            : allowMultipleJumps && currentCooldownFrame >= cooldownFrames;

    public override void OnBegin()
    {
        controller.aerialPeak = Actor.Position.Y;
        currentJumpFrame = currentHangtimeFrame = 0;
        isJumpActive = true;
        currentJump++;
        hasReleasedButtonSinceJump = Body.properties.isFalling = false;
        Body.ApplySingleFrameVelocityAddition(Upwards(speed));
        if (Actor.currentAttack is { canceledBy.onFlutterJump: true } attack)
            attack.Cancel();
        // Keeps the automatic change to falling from cutting the flutter short; OnEnded lifts the
        // block.
        blockAutoChange.toFalling = true;
        BeginClip();
    }

    protected override void HandleJumpExtras()
    {
        // The cooldown starts to count only when both the jump and its hang time are over.
        if (!isJumpActive && currentHangtimeFrame >= hangtimeFrames)
            currentCooldownFrame++;
    }

    protected internal override void StepMind()
    {
        if (!Body.IsOnSurface())
            return;
        currentJump = 0;
        if (!isJumpActive)
            return;
        End();
        ToDefault();
    }

    public override void OnStateChanged()
    {
        currentCooldownFrame = 0;
        EndOtherStates();
    }

    public override void OnEnded() => blockAutoChange.toFalling = isJumpActive = false;
}
