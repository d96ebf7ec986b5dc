/*
 * Shortens the running research: for free near its end, through the speed-up window, or for a
 * watched advert. The free and the advert path meet in HurryResearch, which checks that time is
 * still left before it shortens the wait. A watched advert uses up one of the day's tries only
 * when that check passes.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    private const int AdvertResearchHours = 3,
        ResearchAdvertsOfDay = 2,
        LevelOfResearchAdverts = 16;

    public void science_spped_up_btn_click(SceneObject? btn)
    {
        var wait = ResearchWait;
        // Strictly less: with exactly FreeSeconds left, the speed-up window opens.
        if (wait.SecondsLeft < wait.FreeSeconds)
            HurryResearch(wait.FreeSeconds);
        else
            Registry.Hud.OpenSpeedUps(Wait.Research, science_time_ing_txt.Text);
    }

    public void science_ad_speed_up_btn_click(SceneObject? btn)
    {
        Audio_Util.Play("ui_click");
        if (Registry.Account.ResearchAdvertsLeft < 1)
            Announce.Toast(LangUtil.getStr("每天只能加速{0}次", $"{ResearchAdvertsOfDay}"), seconds: 1);
        else if (ResearchWait.SecondsLeft <= 0)
            Announce.Toast("已无需使用", seconds: 1);
        else
            Registry.Hud.openChoose(ChooseKind.HurryScience);
    }

    public void ScienceAdViewOver(bool isWatched) =>
        AdOrTicket.Reward(isWatched, HurryResearchForAdvert, failure: " 科技升级广告回调异常 = ");

    private void HurryResearchForAdvert()
    {
        // 3 hours make 10800 seconds; if the research ended during the advert, no try is spent.
        if (!HurryResearch(AdvertResearchHours * 3600))
            return;
        Registry.Account.ResearchAdvertsLeft--;
        SaveUtil.SaveAdverts();
        updateScienceRightTimeTxt();
        Announce.Toast("成功加速3小时", seconds: 3);
    }

    /// <summary>Returns false when the research's end has come already.</summary>
    private bool HurryResearch(int seconds)
    {
        var wait = ResearchWait;
        if (!IsResearchRunning || wait.SecondsLeft <= 0)
        {
            Announce.Toast("已无需使用", seconds: 1);
            return false;
        }
        wait.Shorten(seconds);
        return true;
    }
}
