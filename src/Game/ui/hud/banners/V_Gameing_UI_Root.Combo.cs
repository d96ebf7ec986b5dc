/*
 * Each kill raises the count, adds experience and sets the timer back to 10 seconds. TickCombo
 * runs the timer down in real time, and at 0 comboKillOver closes a combo of at least 5 kills: it
 * pays the reward, reports the count to the day's contest and clears the counters. The timer holds
 * NoCombo when nothing is left to run down.
 */
namespace EmberWilds;

// Counts the kills in a row, and shows how the power rating has changed
public partial class V_Gameing_UI_Root
{
    private const float NoCombo = -999,
        ComboSeconds = 10,
        ComboBlinksAt = 5;
    private const int LeastCombo = 5;

    public Label combo_kill_txt;

    public Label combo_kill_reward_txt;

    public SceneObject comboSign;

    public PowerChange atkMainTransform;
    public int curComboKillCount,
        curComboKillGetExp;

    public float curComboTimeIngTip = NoCombo;

    /// <summary>Shows nothing in the survival mode, or while the player is being loaded.</summary>
    public void showNormalATKChange(int origin, int change)
    {
        if (!Registry.IsInSurvival && DateTime.Now >= Registry.PowerIsToldFrom)
            atkMainTransform.Show(origin, change);
    }

    public void addOneNewComboKill(int exp)
    {
        curComboKillCount++;
        ComboSet.HearKill(curComboKillCount);
        // Kills before the fifth add their experience too, though the text isn't shown yet.
        curComboKillGetExp += ExperienceGain.OfCombo(exp);
        curComboTimeIngTip = ComboSeconds;
        if (curComboKillCount < LeastCombo)
            return;
        combo_kill_txt.Object.Active = true;
        combo_kill_txt.Text = LangUtil.getStr("{0} 连击！", $"{curComboKillCount}");
        World.Interface.Motions.Open(combo_kill_txt);
    }

    /// <summary>Ends the combo, and pays its reward unless the player has died.</summary>
    public void comboKillOver(bool byDeath)
    {
        if (curComboKillCount < LeastCombo)
            return;
        curComboTimeIngTip = NoCombo;
        // The reward and the contest both read the counters, so they have to come before the reset
        // below.
        if (!byDeath)
            getComboReward();
        CountForContest();
        curComboKillCount = curComboKillGetExp = 0;
        combo_kill_txt.Object.Active = false;
        ComboSet.HearEnd();
    }

    private void CountForContest()
    {
        // Goes on only if the open contest of today is about combos and its record is beaten: with
        // a record of 12, a combo of 12 changes nothing and 13 is saved.
        if (
            Registry.Account.OneDayContest
                is not { isOpen: true, KindToday: FunContestKind.LongestCombo } contest
            || curComboKillCount <= contest.todayHighComboCount
        )
            return;
        contest.todayHighComboCount = curComboKillCount;
        MyHttpUtil.updateFunRank(curComboKillCount);
        SaveUtil.saveFunRankData();
    }

    public void getComboReward()
    {
        // The experience is granted here, not only told. At the top level the text leaves the
        // amount out.
        var gained = Registry.Player.GainExp(curComboKillGetExp, ExperienceFrom.Kill);
        combo_kill_reward_txt.Text = LangUtil.getStr(
            Registry.Player.IsAtTopLevel ? "{0}连击！" : "{0}连击！{1}经验奖励！",
            $"{curComboKillCount}",
            $"{gained.Amount}"
        );
        combo_kill_reward_txt.Object.Get<Banner>().Show(seconds: 3);
    }

    private void TickCombo()
    {
        // In a mode without combos, one that is still on screen ends at once and is paid.
        if (ModeTraits.HasCombos)
            checkComboTime();
        else if (combo_kill_txt.Object.Active)
            comboKillOver(byDeath: false);
    }

    private void checkComboTime()
    {
        if (curComboTimeIngTip == NoCombo)
            return;
        curComboTimeIngTip -= Clock.RealDelta;
        // In the last 5 seconds the text pulses once a second between 1 and 0.3. The cosine is 1
        // at exactly 5, so the pulse begins without a jump; at 4.5 the opacity is 0.65 - 0.35 =
        // 0.3.
        combo_kill_txt.Alpha =
            KeyBar.Active ? 0 // the text would lie over the buttons
            : curComboTimeIngTip > ComboBlinksAt ? 1
            : 0.65f + 0.35f * MathF.Cos(curComboTimeIngTip * MathF.Tau);
        if (curComboTimeIngTip <= 0)
            comboKillOver(byDeath: false);
    }
}
