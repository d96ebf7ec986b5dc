/*
 * Keeps an action running for a fixed or random number of seconds: Begin starts a step routine
 * that yields the wait and then calls End.
 */
namespace EmberWilds.KorruEngine;

public sealed class WaitAction : KorruAIAction
{
    public bool randomizeTime;
    public float seconds,
        lowSeconds,
        highSeconds;

    private StepRoutine? _waiting;

    public override ActionType GetActionType() => ActionType.Wait;

    public override void Begin()
    {
        // Without this, the routine of an earlier Begin would go on and end the new wait too soon.
        _waiting?.Stop();
        if (randomizeTime)
            seconds = KorruMath.RandomFloat(lowSeconds, highSeconds);
        _waiting = PhysicsManager.Instance.Routines.Run(this, Wait());
    }

    private IEnumerator<float> Wait()
    {
        yield return seconds;
        End();
    }

    public override void End()
    {
        _waiting?.Stop();
        base.End();
    }
}
