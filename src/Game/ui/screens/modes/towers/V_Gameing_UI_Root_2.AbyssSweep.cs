/*
 * Sweeps the abyss: nightmare does it straight from the key, while normal goes through the
 * estimate window, whose own key calls rushDeepHole1000Now.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    public void deepHole1000RushBtnClick(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        if (!AbyssTier.HasPassedAny)
            Announce.Toast(TowerTier.SweepLocked, seconds: 3);
        else if (IsNightmareAbyss)
            rushDeepHole1000Now();
        else
            openRushViewOver(SweepKind.Abyss);
    }

    public void rushDeepHole1000Now()
    {
        // A reference to the account's field, not a copy, so that the try Begin takes is really
        // gone.
        ref int triesLeft = ref IsNightmareAbyss
            ? ref Registry.Account.NightmareAbyssSweepsLeft
            : ref Registry.Account.AbyssSweepsLeft;
        TowerSweep.Begin(SweepKind.Abyss, ref triesLeft, SaveUtil.saveDeepHoleInfo);
        ShowAbyssMilestone();
    }
}
