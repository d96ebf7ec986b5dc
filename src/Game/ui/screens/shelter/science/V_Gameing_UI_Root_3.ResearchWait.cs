/*
 * Follows the running research and shows its remaining time. When no seconds are left,
 * checkWorkScience asks the server to confirm the end; the countdown here only prompts that
 * question and doesn't complete the research itself. updateScienceRightTimeTxt is also called on
 * its own after a start, an end or an advert.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public SceneObject science_ing_obj,
        science_spped_up_btn_guide_shine;

    public Bar science_time_ing_pro;

    public Label science_free_txt,
        science_time_ing_txt,
        science_ing_name,
        science_ad_speed_up_btn_txt;

    /// <summary>When the running research ends, by the server's clock.</summary>
    public DateTime curWorkScienceOverTime;

    /// <inheritdoc cref="curWorkScienceOverTime"/>
    public ref DateTime ResearchEnd => ref curWorkScienceOverTime;

    private static Wait ResearchWait => Wait.Of(Wait.Research);

    public void checkWorkScience()
    {
        if (!IsResearchRunning || curWorkScienceJs == null)
            return;
        if (ResearchWait.SecondsLeft <= 0)
            checkScienceWorkOverServerTime();
        updateScienceRightTimeTxt();
    }

    public void updateScienceRightTimeTxt()
    {
        // These two swap even while the window is shut; the rest is drawn only for an open window
        // and a known row.
        science_free_txt.Object.Active = !IsResearchRunning;
        science_ing_obj.Active = IsResearchRunning;
        if (!IsResearchRunning || !ScienceDoor.IsOpen || curWorkScienceJs is not { scienceObj: var science })
            return;
        var wait = ResearchWait;
        double left = wait.SecondsLeft;
        bool isFree = left < wait.FreeSeconds;
        science_ing_name.Text = LangUtil.getStr(science.Record.name);
        science_time_ing_txt.Text = left > 0 ? ClacUtil.DurationText(left) : "00:00:00";
        // The share that is done: with 900 of 3600 seconds left, 1 - 0.25 gives 0.75.
        science_time_ing_pro.Value = left > 0 ? 1 - (float)left / ResearchRules.FullSeconds(science) : 0;
        science_spped_up_btn.Text = LangUtil.getStr(isFree ? "小于3分钟，免费加速>>" : "研发中，点击加速>>");
        science_spped_up_btn_guide_shine.Active = isFree;
        science_ad_speed_up_btn.Active = Registry.Player.curLevel >= LevelOfResearchAdverts;
        int tries = Registry.Account.ResearchAdvertsLeft;
        wait.ShowAdvertOffer(science_ad_speed_up_btn, science_ad_speed_up_btn_txt, AdvertResearchHours, tries);
        Registry.Hud.ShowWaitLeft(science_time_ing_txt.Text);
    }
}
