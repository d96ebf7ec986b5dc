/*
 * Holds the actor at a slow, steady descent. Decide begins the glide on a fresh button press in
 * the air, and UpdateMovement sinks at each step until the button rule or a cancel ends it. Two
 * routines play the opening and closing clips and move substate along. OnEnded returns to the
 * default state, and OnStateChanged stops the routines and restarts the cooldown.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Lets the actor sink slowly while a button is held, or until the button is pressed once more.</summary>
public class GlideState : KorruState
{
    public const string idString = "Glide";

    public enum EnableType
    {
        Toggle,
        Hold,
    }

    public enum Button
    {
        Up,
        Down,
        Jump,
    }

    public enum Substate
    {
        Beginning,
        Body,
        Ending,
    }

    public sealed class Animations
    {
        public string beginAnimation = "",
            endAnimation = "";
    }

    public float descentSpeed = 0.5f;
    public bool suppressGravity = true;

    /// <summary>In time steps (0.02 s).</summary>
    public int minimumGlideFrames = 5,
        cooldownFrames = 5;
    public EnableType enableType;
    public Button button;

    public string endClip = "";
    public Animations animations = new();
    public int currentGlideFrame,
        currentCooldownFrame;
    public Substate substate;

    protected override void Awake()
    {
        id = idString;
        willPlayAnimationOnBegin = false;
        // Starts with the cooldown already served, so that the first glide need not wait.
        currentCooldownFrame = cooldownFrames;
        GetController();
    }

    public bool GetIsButtonDownThisFrame() =>
        Controls is { } input
        && button switch
        {
            Button.Up => input.IsUpButtonDownThisFrame(),
            Button.Down => input.IsDownButtonDownThisFrame(),
            _ => input.isJumpButtonDownThisFrame,
        };

    public bool GetIsButtonHeld() =>
        Controls is { } input
        && button switch
        {
            Button.Up => input.verticalAxis == 1,
            Button.Down => input.verticalAxis == -1,
            _ => input.isJumpButtonDown,
        };

    protected internal override void Decide()
    {
        if (
            !isEnabled
            || TimeStandsStill()
            || controller.isKnockbackActive
            || IsCurrent
            || currentCooldownFrame < cooldownFrames
            || !GetIsButtonDownThisFrame()
            || Body.IsOnSurface()
            || IsLockedForAttack(Attack.ActionType.Gliding)
        )
            return;
        currentGlideFrame = 0;
        Begin();
    }

    protected internal override void StepMind()
    {
        // Touching a surface completes the cooldown at once; in the air it is counted step by
        // step, outside the glide.
        if (Body.IsOnSurface())
            currentCooldownFrame = cooldownFrames;
        else if (!IsCurrent)
            currentCooldownFrame++;
    }

    public override void OnBegin()
    {
        if (Actor.currentAttack is { canceledBy.onGlide: true } attack)
            attack.Cancel();
        if (controller.isDashing)
            Object.Find<DashState>()?.End();
        Object.Find<JumpState>()?.End(); // otherwise the jump would go on lifting the actor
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
        // The peak follows the actor down, so that after a glide it is the glide's last height
        // that remains.
        controller.aerialPeak = Actor.Position.Y;
        // With Toggle the glide is wanted until a new press, with Hold as long as the button is
        // down.
        bool isWanted = enableType == EnableType.Toggle ? !GetIsButtonDownThisFrame() : GetIsButtonHeld();
        // With a minimum of 5, a button released at step 2 still gives five sinking steps, and the
        // sixth begins the end. A second Toggle press within the minimum is ignored, not stored.
        // Once Ending is set, no second end routine can start.
        if (substate != Substate.Ending)
            if (isWanted || currentGlideFrame < minimumGlideFrames)
                Sink();
            else
                Run(AnimateEndRoutine());
        if (Actor.currentAttack is { cancels.glide: true } || Body.IsOnSurface())
            End();
    }

    private void Sink()
    {
        currentGlideFrame++;
        // UpSign turns the descent round with gravity: 0.5 gives -0.5 when up is 1, and 0.5 when
        // up is -1.
        Body.SetVelocityY(-descentSpeed * controller.UpSign());
        if (suppressGravity)
            Body.FreezeGravityForSingleFrame();
    }

    private IEnumerator<float> AnimateEndRoutine()
    {
        substate = Substate.Ending;
        yield return PlayFor(animations.endAnimation);
        End();
    }

    public override void OnEnded()
    {
        // If another state has already taken over, ToDefault would throw the actor out of it.
        if (!IsCurrent)
            return;
        Actor.PlaySound(endClip);
        ToDefault();
    }

    public override void OnStateChanged()
    {
        // A routine left running could play the glide animation or call End during the next state.
        StopRoutines();
        currentGlideFrame = currentCooldownFrame = 0;
    }
}
