/*
 * Starts a rescue on the map or sweeps one for coins. Both handlers first ask Refuses, then close
 * the window and leave spending the try to RescueMission.
 */
namespace EmberWilds;

public sealed partial class V_YING_JIU_SYS_UI
{
    public void ying_jiu_go_btn_click(SceneObject? btn)
    {
        // Refuses comes last because it shows a toast; a player below the level gets none.
        if (Registry.Player.curLevel < Consts.RescueOpensAt || Refuses())
            return;
        // Looked up before anything is spent, so a map without the event costs no try.
        if (Registry.CurrentMap?.Object.Find<Map_1300_Event>() is not { } place)
            return;
        yingJiuCloseBtnClick();
        Registry.Hud.MapClock.Object.Active = true;
        Registry.Hud.MapClock.Tint = Colour.White;
        Registry.RewardWindows.LimitOrRescueSince = Clock.Now;
        RescueMission.Begin(place);
        Audio_Util.Play("event_start");
        Announce.Toast("尽快将幸存者带回医疗帐篷！");
    }

    public void ying_jiu_rush_btn_click(SceneObject? btn)
    {
        // Paying is the last condition, so a refused sweep takes no coins.
        if (Refuses() || !RescueMission.SweepPrice.Pay(purpose: "快速探索"))
            return;
        yingJiuCloseBtnClick();
        Audio_Util.Play("event_start");
        Registry.RewardWindows.IsNextRewardListAlone = true;
        RescueMission.Sweep();
    }

    private static bool Refuses()
    {
        if (RescueMission.Refusal() is not { } refusal)
            return false;
        Announce.Toast(refusal, seconds: 3);
        return true;
    }
}
