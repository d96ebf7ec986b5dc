/*
 * Sweeps the mine in two steps: the key checks floors, tries and stamina in that order and asks
 * for a confirmation, and the methods below it do the sweep, one for each difficulty's counter.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_MAP
{
    public void KuanDong1000RushBtnClick(SceneObject? button)
    {
        Audio_Util.Play("ui_click");
        if (!MineTier.HasPassedAny)
            Registry.Hud.showErrTxt(TowerTier.SweepLocked, seconds: 3);
        else if (MineTier.SweepsLeft < 1)
            Announce.Toast("次数不足，请等待明日恢复", seconds: 1);
        else if (Stamina.Demand(TowerSweep.StaminaCost, kuangDong1000CloseBtnClick))
            Registry.Hud.Confirm(IsNightmareMine ? ConfirmKind.SweepNightmareMine : ConfirmKind.SweepMine);
    }

    public void rushKuangDong1000Now() => SweepMine(ref Registry.Account.MineSweepsLeft);

    public void SweepNormalMine() => rushKuangDong1000Now();

    public void rushKuangDong1000Now2() => SweepMine(ref Registry.Account.NightmareMineSweepsLeft);

    public void SweepNightmareMine() => rushKuangDong1000Now2();

    /// <summary>
    /// The counter comes by reference so that Begin lowers the account's own field. The page is
    /// redrawn afterwards to show the new count and key state.
    /// </summary>
    private void SweepMine(ref int triesLeft)
    {
        TowerSweep.Begin(SweepKind.Mine, ref triesLeft, SaveUtil.SaveMine);
        ShowMineMilestone();
    }
}
