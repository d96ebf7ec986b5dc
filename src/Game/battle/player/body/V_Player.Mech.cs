/*
 * Turns the player into the mech and back. setCurJiJia changes the look, sets IsMech and fills
 * MechSecondsLeft; checkChangeJiJiaTime then has to run regularly to count that down, and at the
 * end setCurSkin puts the chosen skin back and clears IsMech.
 */
namespace EmberWilds;

public partial class V_Player
{
    /// <summary>When the mech's time is up during a swing, the mech stays for this many seconds at most.</summary>
    private const float LastSwingSeconds = 5;

    public bool isInJiJiaIng;
    public ref bool IsMech => ref isInJiJiaIng;

    /// <summary>Real seconds for which the player still wears the mech.</summary>
    public float hasChangeJiJiaLeftTimes;
    public ref float MechSecondsLeft => ref hasChangeJiJiaLeftTimes;

    public void EnterMech() => setCurJiJia();

    public void setCurJiJia()
    {
        var record = Registry.Player;
        BreakOffAttack();
        // Drops what is left of the wait for the next attack, so the mech can strike at once.
        NextAttackAt = Math.Min(NextAttackAt, Clock.Now);
        PutOn("LoadPrefab/Player/jiJiaAbout/Player_jijia_1");
        IsMech = true;
        MechSecondsLeft =
            Consts.jijia_change_times_sec + record.Mech.LevelsMechSeconds + record.Wings.MoreMechSeconds;
        ShowWing(record.Wings.ShownWing);
        DressHands();
        Movement.RefreshPose();
        ShowFor(ji_jia_1_shine, ShineSeconds);
        HealByMech(record);
    }

    public void checkChangeJiJiaTime()
    {
        if (!IsMech || Clock.Scale == 0)
            return;
        // Counts real time, so slow motion doesn't lengthen the mech; only a full stop of the
        // clock, checked above, halts the count.
        MechSecondsLeft -= Clock.RealDelta;
        // At -3 seconds a swinging mech stays and an idle one ends; below -5 it ends even in
        // mid-swing.
        float endsAt = IsSwinging ? -LastSwingSeconds : 0;
        if (MechSecondsLeft >= endsAt)
            return;
        Registry.IsFrozen = Registry.IsStunned = false;
        StandStillOrGoOn();
        ShowFor(ji_jia_1_shine, ShineSeconds);
        setCurSkin(Registry.Player.ChosenSkin);
        Audio_Util.Play("ji_jia_back");
    }

    public void CountMechTimeDown() => checkChangeJiJiaTime();
}
