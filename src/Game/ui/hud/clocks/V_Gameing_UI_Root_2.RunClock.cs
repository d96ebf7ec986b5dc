/*
 * Writes how long a fight has lasted on the HUD's map clock, for limit challenges, rescues and the
 * survival boss. Each check hands ShowRunClock its own start time and its own last shown second.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    private int _shownRunSeconds = -1,
        _shownBossSeconds = -1;

    public void checkJiXianBattleTime() =>
        ShowRunClock(
            Registry.IsInLimitChallenge || Registry.IsInRescue,
            LimitOrRescueSince,
            ref _shownRunSeconds
        );

    public void checkLiveBossBattleTime()
    {
        bool isBossFight =
            Registry.IsInSurvival
            && Registry.SurvivalIsland == SurvivalIsland.OfBoss
            && Registry.SurvivalBossSince > 0;
        if (isBossFight)
            Registry.Hud.MapClock.Object.Active = true;
        ShowRunClock(isBossFight, Registry.SurvivalBossSince, ref _shownBossSeconds);
    }

    private void ShowRunClock(bool isRunning, float began, ref int shownSeconds)
    {
        // While nothing runs this is -1, which resets the memory, so the next run writes its 0 at
        // once. A run of 75.8 seconds gives 75.
        int seconds = isRunning ? (int)(Clock.Now - began) : -1;
        if (seconds == shownSeconds)
            return;
        shownSeconds = seconds;
        if (isRunning)
            Registry.Hud.MapClock.Text = LangUtil.getStr("战斗用时: {0}", ClacUtil.DurationText(seconds));
    }
}
