/*
 * Shows the countdown of a running level-up and handles its speed-up key. Each half-second check
 * redraws the countdown while the card is active.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public SceneObject baseCityInfoSpeedUpKey;
    public SceneObject baseCityInfoSpeedUpBtnGuideShine;
    public Label baseCityInfoCdLabel,
        baseCityInfoSpeedUpBtn,
        baseCityLevelUpTxt;
    public Bar baseCityInfoUpPro;

    public void basecity_spped_up_btn_click(SceneObject? button)
    {
        var wait = Wait.Of(Wait.Shelter);
        // Long waits lead to the speed-up items. Below FreeSeconds the key takes off the whole
        // free span, more than is left, so the end falls into the past.
        if (!IsShelterBeingRaised || wait.SecondsLeft <= 0)
            Announce.Toast("已无需使用", seconds: 1);
        else if (wait.SecondsLeft >= wait.FreeSeconds)
            Registry.Hud.OpenSpeedUps(Wait.Shelter, baseCityInfoCdLabel.Text);
        else
            wait.Shorten(wait.FreeSeconds);
    }

    /// <summary>Shows how long the level-up still takes.</summary>
    private void ShowShelterWait()
    {
        var wait = Wait.Of(Wait.Shelter);
        double left = Math.Max(0, wait.SecondsLeft);
        bool isFree = left < wait.FreeSeconds;
        baseCityInfoCdLabel.Text = left > 0 ? ClacUtil.DurationText(left) : "00:00:00";
        // Measured against the unshortened time: with 3600 full seconds and 2700 left, the bar
        // stands at 0.25 from the start.
        baseCityInfoUpPro.Value = (float)(1 - left / ShelterUpgrade.FullSeconds);
        baseCityInfoSpeedUpBtn.Text = LangUtil.getStr(isFree ? "小于8分钟，免费加速>>" : "升级中，点击加速>>");
        baseCityInfoSpeedUpBtnGuideShine.Active = isFree;
        updateBaseCityAdShow(); // midnight may bring new adverts while the card is open
        Registry.Hud.ShowWaitLeft(baseCityInfoCdLabel.Text);
    }
}
