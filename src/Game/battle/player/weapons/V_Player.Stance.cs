namespace EmberWilds;

// For how long he is fighting after an attack
public partial class V_Player
{
    /// <summary>So long after a shot he keeps his gun up, and his face to the target.</summary>
    public const float ShootingStanceSeconds = 0.6f;

    /// <summary>He has attacked in the last four seconds.</summary>
    public bool isFighting;

    /// <summary>He has pulled the trigger just now: wherever he walks, he keeps his face to the target.</summary>
    public bool isShootFighting;

    /// <summary>Wherever he walks, as he has just pulled the trigger.</summary>
    public ref bool KeepsFacingTarget => ref isShootFighting;

    /// <summary>Real seconds that are left of <see cref="isFighting"/>. He begins as if he had just fought.</summary>
    public float checkFightingTip = FightSeconds;

    /// <summary>Real seconds that are left of <see cref="KeepsFacingTarget"/>. It runs out for the first time without a shot, two seconds after he has come.</summary>
    public float checkShootFightingTip = 2;

    /// <summary>Ends the fight, and the combo with it, four seconds after his last attack.</summary>
    public void checkFightingChange()
    {
        if (!HasRunOut(ref checkFightingTip))
            return;
        isFighting = IsSwinging = false;
        ComboStep = FirstComboStep;
    }

    /// <summary>Lets him look where he walks again, some time after his last shot.</summary>
    public void checkShootFightingChange()
    {
        if (HasRunOut(ref checkShootFightingTip))
            CeaseFire();
    }

    /// <summary>True once: the timer rests then.</summary>
    private bool HasRunOut(ref float secondsLeft) =>
        secondsLeft != Idle && IsDue(ref secondsLeft, interval: Idle);

    private void CeaseFire()
    {
        KeepsFacingTarget = false;
        SaveRounds();
    }

    /// <summary>He fights, for at least four seconds more.</summary>
    private void EnterFight()
    {
        isFighting = true;
        checkFightingTip = FightSeconds;
    }
}
