/*
 * Moves the body along a precomputed arc, one point per update, instead of steering by the axis.
 * OnBegin fixes start, goal, length and curve; UpdateAI then plays the frames until Complete
 * either ends the movement or begins a wait, after which OnBegin plans the next arc. During a
 * scene load, a routine puts the start off and calls OnBegin again later. The frame counter and
 * the two flags for moving and waiting carry the state between updates.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Flies in an arc to the target.</summary>
public sealed partial class SwoopMovement : KorruAIMovement
{
    public sealed class Curve
    {
        /// <summary>How strongly the actor's way bends down.</summary>
        public float curveAmount = 0.25f;
        public bool randomizeCurve;
        public float minAmount,
            maxAmount;
    }

    public enum Repeating
    {
        Once,
        Repeating,
    }

    /// <summary>
    /// In world units, and so small that the distance ends a swoop early only when the actor is
    /// practically on the goal. Otherwise the frame count ends it.
    /// </summary>
    private const float Arrived = 1e-5f;

    public Curve curve = new();
    public Repeating repeating;

    public Vector2 targetWaypoint;
    public KorruAISequence? swoopCompletedSequence;

    /// <summary>In time steps (0.02 s).</summary>
    public int totalFrames = 100;
    public bool randomizeFrames;
    public int minFrames = 80,
        maxFrames = 120;

    public float waitTime = 1;
    public bool randomizeWaitTime;
    public float minWaitTime,
        maxWaitTime;

    public int currentFrame;
    public Vector2 startPosition;
    public bool isWaiting;
    public float currentWaitTime;
    public bool hasStartedMoving;

    private StepRoutine? _untilLoaded;

    public override void OnBegin()
    {
        // Cancels a start that is still pending, so that two routines cannot both begin a swoop.
        _untilLoaded?.Stop();
        if (KorruSceneManager.Instance.isLoadingNewScene)
        {
            _untilLoaded = PhysicsManager.Instance.Routines.Run(this, BeginWhenLoaded());
            return;
        }
        var target = findTargetMethods.Find(findTargetData);
        ResetTimer();
        if (Controller == null)
            return;
        (isWaiting, hasStartedMoving, currentWaitTime, currentFrame) = (false, true, 0, 0);
        // Must be set before WithinReach, which measures from it. PointAt uses it until the swoop
        // ends.
        startPosition = Position;
        if (randomizeFrames)
            totalFrames = KorruMath.RandomInt(minFrames, maxFrames);
        if (curve.randomizeCurve)
            curve.curveAmount = KorruMath.RandomFloat(curve.minAmount, curve.maxAmount);
        targetWaypoint = WithinReach(ChooseGoal(target));
        base.OnBegin();
    }

    private IEnumerator<float> BeginWhenLoaded()
    {
        while (KorruSceneManager.Instance.isLoadingNewScene)
            yield return StepRoutines.NextStep;
        OnBegin();
    }

    /// <summary>
    /// A pause does not resume the old arc; a new one is planned from the present place.
    /// </summary>
    public override void OnModeSetToActive() => OnBegin();

    public override void OnEnded()
    {
        _untilLoaded?.Stop();
        (currentFrame, currentWaitTime, hasStartedMoving) = (0, 0, false);
        base.OnEnded();
    }

    public override void UpdateAI()
    {
        // A stun holds the frame counter, so the arc goes on afterwards at the frame where it
        // stopped.
        if (
            Body is not { } body
            || mode == Mode.Wait
            || !hasStartedMoving
            || Controller is { isStunned: true }
        )
            return;
        if (!isWaiting)
        {
            MoveToWaypoint(body);
            return;
        }
        currentWaitTime += Clock.StepSeconds;
        if (currentWaitTime < waitTime)
            return;
        (isWaiting, currentWaitTime) = (false, 0);
        if (repeating == Repeating.Repeating)
            OnBegin();
    }

    private void MoveToWaypoint(KorruPhysics body)
    {
        // Translates by the gap between the body's real position and the planned point, so that
        // deviations do not add up from frame to frame.
        body.ApplyDirectTranslation(PointAt(currentFrame) - body.properties.position);
        currentFrame++;
        // Frame 0 is played as well, so a swoop that runs its full length takes totalFrames + 1
        // updates: 101 for 100.
        if (currentFrame > totalFrames || Vector2.Distance(Position, targetWaypoint) < Arrived)
            Complete();
    }

    private void Complete()
    {
        currentFrame = totalFrames;
        if (repeating == Repeating.Once)
        {
            if (swoopCompletedSequence is { } next)
                aiRoutine?.ChangeSequence(next);
            // Clears hasStartedMoving, without which UpdateAI would go on moving the body after
            // arrival.
            OnEnded();
            return;
        }
        (isWaiting, currentWaitTime) = (true, 0);
        // Drawn on arrival, so each pause between repeated swoops can have its own length.
        if (randomizeWaitTime)
            waitTime = KorruMath.RandomFloat(minWaitTime, maxWaitTime);
    }
}
