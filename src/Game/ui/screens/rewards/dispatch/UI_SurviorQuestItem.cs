namespace EmberWilds;

/// <summary>A mission on the dispatch board: where, how many and how long.</summary>
public class UI_SurviorQuestItem : Component, IChoosable
{
    /// <summary>In the place of hours: an advert saves all that is left of the way.</summary>
    public const int WholeWay = 999;

    /// <summary>By it the device lets a new notice take the place of the last.</summary>
    private const int NoticeId = 2;

    /// <summary>The mission on this row.</summary>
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

    /// <summary>Shortens the mission for an advert.</summary>
    public SceneObject ad_btn;
    public SceneObject takenCard;

    /// <summary>The start waits for the server's time.</summary>
    public bool isStartQuestReadyNeting;

    /// <summary>The advert is for this one, whichever the row shows when it ends.</summary>
    private SurviorQuestObj? _hurried;

    public bool IsShown => Object.ActiveInHierarchy;

    private SurviorQuestObj Mission => surviorQuestObj!;

    public void init(SurviorQuestObj surviorQuestObj)
    {
        (this.surviorQuestObj, isStartQuestReadyNeting) = (surviorQuestObj, false);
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
        if (!isRunning)
            time_txt.Text = "";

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

    public int getAdHour() => HoursSaved(Mission);

    /// <summary>How much of the way an advert saves, once for each mission.</summary>
    private static int HoursSaved(SurviorQuestObj mission) =>
        mission.Record.rariry switch
        {
            Rarity.Green or Rarity.Blue => WholeWay,
            Rarity.Orange => 3,
            Rarity.Red => 6,
            _ => 1,
        };

    public void ShowTimeLeft(string left)
    {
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

    /// <summary>The player sends survivors on this mission.</summary>
    public void startQuestBtnClick(SceneObject? btn = null)
    {
        Audio_Util.Play("ui_click");
        if (!HasEnoughPeople())
            return;
        if (Registry.RewardWindows.isReadySurviorQuestRefreshNeting)
        {
            Announce.Toast("正在连接", seconds: 3);
            return;
        }
        if (isStartQuestReadyNeting)
            return;
        isStartQuestReadyNeting = true;
        Registry.Hud.showUiLoadingAnim();
        var mission = Mission;
        MyHttpUtil.getServerTime(
            reply => startSurviorQuestTimeReadySucc(mission, reply),
            _ => startSurviorQuestTimeReadyError(mission)
        );
    }

    private bool AreEnoughPeople => Registry.Account.FreeSurvivors >= Mission.SurvivorsNeeded;

    private bool HasEnoughPeople()
    {
        if (AreEnoughPeople)
            return true;
        Announce.Toast("任务所需幸存者数量不足！", seconds: 3);
        return false;
    }

    /// <summary>By now the board may show another mission here, or offer this one no longer.</summary>
    private void startSurviorQuestTimeReadySucc(SurviorQuestObj mission, GetTimeResultData reply)
    {
        if (mission != surviorQuestObj)
            return;
        isStartQuestReadyNeting = false;
        ErrorLine.Clear();
        bool isOffered =
            mission.State == SurviorQuestObj.Offered
            && Registry.Player.SurvivorMissions.Missions.Contains(mission);
        if (isOffered && HasEnoughPeople())
            startQuestNow(reply.Time);
    }

    private void startSurviorQuestTimeReadyError(SurviorQuestObj mission)
    {
        if (mission == surviorQuestObj)
            isStartQuestReadyNeting = false;
        ErrorLine.Show("连接失败，请稍后再试。");
    }

    public void startQuestNow(DateTime serverTime)
    {
        var player = Registry.Player;
        Mission.startNow(serverTime);
        player.SurvivorMissions.updateShowSurviorQuestList();
        Registry.Account.CountFreeSurvivors();
        Registry.RewardWindows.updateSurviorFreePeople();
        updateInfo();
        if (Registry.ChosenMissionRow == this)
            Registry.RewardWindows.showSurviorQuestInfo(this);
        Announce.Toast(LangUtil.getStr("{0}名幸存者前往执行任务！", $"{Mission.SurvivorsNeeded}"), seconds: 3);
        Audio_Util.Play("ui_science_start");
        Mission.checkOverTime(settlesOverdue: true, answer: null);
        player.DailyQuests.CountDeed(DailyQuestKind.SendSurvivors);
        player.Achievements.check_Achieve_survior_quest_count();
        player.NewServerEvent?.CountDeed(EventQuestKind.SendSurvivors);
        player.ThemeDays?.CountDeed(EventQuestKind.SendSurvivors);
    }

    public void spped_up_btn_click(SceneObject? btn)
    {
        Registry.MissionRowToSpeedUp = this;
        selectThis();
        Registry.Hud.OpenSpeedUps(Wait.Dispatch, time_txt.Text);
    }

    public void spped_up_by_ad_btn_click(SceneObject? btn)
    {
        (Registry.MissionRowToSpeedUp, _hurried) = (this, Mission);
        selectThis();
        Registry.Hud.openChoose(ChooseKind.HurryDispatch, getAdHour());
    }

    /// <summary>The advert that shortens the mission is over.</summary>
    public void AdViewOver(bool isWatched) =>
        AdOrTicket.Reward(isWatched, () => Hurry(_hurried), failure: " 幸存者任务广告回调异常 = ");

    private void Hurry(SurviorQuestObj? mission)
    {
        if (mission is not { State: SurviorQuestObj.Running, isViewAd: false })
            return;
        mission.isViewAd = true;
        int hours = HoursSaved(mission);
        double secondsLeft = (mission.EndsAt - Registry.ServerNow).TotalSeconds;
        if (secondsLeft > 0)
            mission.EndsAt = mission.EndsAt.AddHours(-hours);
        SaveUtil.SaveMissions();
        mission.ui_SurviorQuestItem?.updateInfo();
        if (secondsLeft <= 0)
            return;
        Util.localPush(
            LangUtil.getStr("幸存者任务已完成！"),
            (int)(secondsLeft - TimeSpan.FromHours(hours).TotalSeconds),
            NoticeId
        );
        Announce.Toast(hours == WholeWay ? "已加速完成！" : $"成功加速{hours}小时", seconds: 3);
    }
}
