namespace EmberWilds;

public partial class V_Player
{
    /// <summary>For how many seconds after a shot the player keeps his gun up and his face to the target.</summary>
    public const float ShootingStanceSeconds = 0.6f;

    /// <summary>Whether the player has attacked in the last four seconds.</summary>
    public bool isFighting;
    public bool isShootFighting;
    public ref bool KeepsFacingTarget => ref isShootFighting;

    /// <summary>Real seconds that are left of <see cref="isFighting"/>.</summary>
    public float checkFightingTip = FightSeconds;

    /// <summary>Real seconds that are left of <see cref="KeepsFacingTarget"/>.</summary>
    public float checkShootFightingTip = 2;

    public void checkFightingChange()
    {
        if (!CountDown(ref checkFightingTip))
            return;
        isFighting = IsSwinging = false;
        ComboStep = FirstComboStep;
    }

    public void checkShootFightingChange()
    {
        if (CountDown(ref checkShootFightingTip))
            CeaseFire();
    }

    /// <summary>Counts the timer down. Returns true once, when it has run out.</summary>
    private bool CountDown(ref float secondsLeft) =>
        secondsLeft != Idle && CountDown(ref secondsLeft, interval: Idle);

    private void CeaseFire()
    {
        KeepsFacingTarget = false;
        SaveRounds();
    }

    private void EnterFight()
    {
        isFighting = true;
        checkFightingTip = FightSeconds;
    }
}
