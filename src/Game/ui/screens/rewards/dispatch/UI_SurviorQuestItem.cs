/*
 * Shows a mission in the list according to its state, and takes the taps on it. init ties the row
 * and the mission to each other, and updateInfo redraws the row whenever the state changes. A row
 * is used again for other missions, so what it shows must come from the mission it holds now.
 * Choosing a row goes through the window's ChooseMission, which also fills the card.
 */
namespace EmberWilds;

/// <summary>The row of a mission on the dispatch board.</summary>
public partial class UI_SurviorQuestItem : Component, IChoosable
{
    public SurviorQuestObj? surviorQuestObj;
    public Image rairty_img,
        quest_icon,
        place;
    public Label questName,
        p1_txt,
        p2_txt,
        time_txt,
        ad_txt,
        has_ad_speed_up_txt;
    public SceneObject choose_img,
        hasOverTip,
        doingTip,
        new_icon,
        goBtn,
        speedUpBtn;

    public SceneObject ad_btn;
    public SceneObject takenCard;

    public bool IsShown => Object.ActiveInHierarchy;

    /// <summary>
    /// For use after init only; until then the row has no mission.
    /// </summary>
    private SurviorQuestObj Mission => surviorQuestObj!;

    public void init(SurviorQuestObj surviorQuestObj)
    {
        (this.surviorQuestObj, isStartQuestReadyNeting) = (surviorQuestObj, false);
        // The link back lets code that holds only the mission, such as Hurry, redraw its row.
        surviorQuestObj.ui_SurviorQuestItem = this;
        goBtn.OnClick(startQuestBtnClick);
        goBtn.RefusesWhile(() => !AreEnoughPeople);
        speedUpBtn.OnClick(spped_up_btn_click);
        ad_btn.OnClick(spped_up_by_ad_btn_click);
        Object.OnClick(_ => selectThis());
        updateInfo();
    }

    public void updateInfo()
    {
        var quest = Mission.Record;
        bool isRunning = Mission.State == SurviorQuestObj.Running;
        goBtn.Active = Mission.State == SurviorQuestObj.Offered;
        doingTip.Active = speedUpBtn.Active = isRunning;
        ad_btn.Active = isRunning && !Mission.isViewAd;
        has_ad_speed_up_txt.Object.Active = isRunning && Mission.isViewAd;
        hasOverTip.Active = new_icon.Active = Mission.State == SurviorQuestObj.Finished;
        takenCard.Active = Mission.State == SurviorQuestObj.Claimed;
        // A running mission's time is written by ShowTimeLeft, so here it is only wiped for the
        // other states.
        if (!isRunning)
            time_txt.Text = "";

        // Both texts are written in every state, though their objects show only while the mission
        // runs: the offer before the advert, the thanks after it.
        int hours = getAdHour();
        ShowAdvertOffer();
        has_ad_speed_up_txt.Text =
            hours == WholeWay
                ? LangUtil.getStr("已加速完成！")
                : LangUtil.getStr("已加速{0}小时！", $"{hours}");
        rairty_img.Art = ItemPictures.BagFrame(quest.rariry);
        quest_icon.Art = UI_QuestItem.Picture(quest.imgId);
        place.Art = Destination.SmallPictureOf(Mission);
        ItemSlot.Write(questName, LangUtil.getStr(quest.name), quest.rariry);
        p1_txt.Text = $"{LangUtil.getStr("需要人数:")} {Mission.SurvivorsNeeded}";
        p2_txt.Text = LangUtil.getStr("需要用时: {0}小时", $"{Mission.Hours}");
    }

    public void ShowTimeLeft(string left)
    {
        // Keeps a late tick from writing a time into a row that updateInfo has already wiped.
        if (Mission.State != SurviorQuestObj.Running)
            return;
        time_txt.Text = LangUtil.getStr("剩余: {0}", left);
        ShowAdvertOffer();
    }

    private void ShowAdvertOffer() => ad_txt.Text = Wait.Of(Mission).AdvertOffer(getAdHour(), triesLeft: 1);

    public void closeNewTip() => new_icon.Active = false;

    public void showChooseBg() => choose_img.Active = true;

    public void hideChooseBg() => choose_img.Active = false;

    public void selectThis()
    {
        Audio_Util.Play("ui_click");
        Registry.RewardWindows.ChooseMission(this);
    }
}
