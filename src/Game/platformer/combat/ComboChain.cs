/*
 * Lets a list of blows take turns: the blow at currentAttack is the one switched on. When a blow
 * begins, NotifyOfAttackBegin starts two routines, one that passes the turn on after the cooldown
 * and one that gives it back to the first blow after a timeout. The next blow to begin stops both
 * and starts them afresh. The list must not be empty, as Start and IsTimeStopped index into it.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Blows that follow each other.</summary>
public sealed class ComboChain : AttackBase
{
    public List<Attack> attacks = [];

    /// <summary>In time steps (0.02 s) after the last blow.</summary>
    public int framesBeforeTimeout = 64;
    public Attack? rootAttack;
    public int currentAttack;

    private StepRoutine? _next,
        _timeout;

    private StepRoutines Routines => PhysicsManager.Instance.Routines;
    private bool IsTimeStopped => attacks[currentAttack].slots.actor is { timeStop.isTimeStopped: true };

    protected override void Start()
    {
        rootAttack = attacks[0];
        attacks.ForEach(attack => attack.comboChain = this);
        SetEnabled(isEnabled);
    }

    /// <summary>Switches the chain on or off, and lets it begin with its first blow again.</summary>
    public void SetEnabled(bool on)
    {
        // Both routines must stop first, or one left from before could still move the turn after
        // the reset.
        _next?.Stop();
        _timeout?.Stop();
        isEnabled = on;
        currentAttack = 0;
        for (int i = 0; i < attacks.Count; i++)
            attacks[i].isEnabled = on && i == 0;
    }

    public override void OnEnabled()
    {
        SetEnabled(on: true);
        attacks.ForEach(static attack => attack.OnEnabled());
    }

    public override void OnDisabled()
    {
        SetEnabled(on: false);
        attacks.ForEach(static attack => attack.OnDisabled());
    }

    /// <summary>
    /// currentAttack must already point at the blow that begins, since the loop below resets the
    /// other blows that are still active.
    /// </summary>
    public void NotifyOfAttackBegin(Attack attack)
    {
        if (!isEnabled)
            return;
        _next?.Stop();
        _timeout?.Stop();
        _next = Routines.Run(this, MakeNextReady());
        _timeout = Routines.Run(this, ReturnToFirst());
        for (int i = 0; i < attacks.Count; i++)
            if (i != currentAttack && attacks[i].isAttackActive)
                attacks[i].Reset();
    }

    private IEnumerator<float> MakeNextReady()
    {
        yield return StepRoutines.NextStep;
        while (IsTimeStopped || !attacks[currentAttack].GetIsCooldownComplete())
            yield return StepRoutines.NextStep;
        // Wraps round: after the last of three blows, (2 + 1) % 3 = 0.
        TakeTurn((currentAttack + 1) % attacks.Count);
    }

    private IEnumerator<float> ReturnToFirst()
    {
        // Steps during a time stop do not count. The default of 64 steps is 1.28 s, measured from
        // the start of the blow.
        for (int left = framesBeforeTimeout; left > 0; left -= IsTimeStopped ? 0 : 1)
            yield return StepRoutines.NextStep;
        TakeTurn(next: 0);
    }

    private void TakeTurn(int next)
    {
        // Off before on matters when next equals currentAttack, as in a chain of one blow: it has
        // to end up switched on.
        attacks[currentAttack].isEnabled = false;
        currentAttack = next;
        attacks[next].isEnabled = isEnabled;
    }
}
