namespace EmberWilds;

// The one research that runs: its start, its speed-ups and its end
public partial class V_Gameing_UI_Root_3
{
    private const int AdvertResearchHours = 3,
        ResearchAdvertsOfDay = 2,
        LevelOfResearchAdverts = 16;

    public SceneObject science_ing_obj,
        science_spped_up_btn_guide_shine;

    /// <summary>Shortens the running research for an advert.</summary>
    public SceneObject science_ad_speed_up_btn;
    public Bar science_time_ing_pro;

    /// <summary>Shortens the running research.</summary>
    public Button science_spped_up_btn;
    public Label science_free_txt,
        science_time_ing_txt,
        science_ing_name,
        science_ad_speed_up_btn_txt;

    /// <summary>A research is running.</summary>
    public bool is_science_working;

    /// <summary>Of the science that is being researched.</summary>
    public string curWorkScienceKey = "";

    /// <summary>The cell on the blackboard of the science that is being researched.</summary>
    public UI_ScienceItem? curWorkScienceJs;

    /// <summary>When the running research is done, on the server's clock.</summary>
    public DateTime curWorkScienceOverTime;

    private readonly ServerJob _researchStart = new(),
        _researchEnd = new();

    private static Wait ResearchWait => Wait.Of(Wait.Research);

    /// <summary>Begins to research the chosen science.</summary>
    public void scienceUpClick(SceneObject? btn)
    {
        if (IsResearchRunning)
            ErrorLine.Show("正在研发中，无法同时研发更多科技！", seconds: 2);
        else if (Registry.ChosenScience is { } row)
            _researchStart.Start(now => scienceTimeReadySucc(row, now), TellResearchIsOffline);
    }

    /// <param name="row">The one that was chosen when the server was asked.</param>
    public void startScienceWork(UI_ScienceItem row, DateTime serverTime)
    {
        if (IsResearchRunning || row.State != ResearchState.Ready)
            return;
        var science = row.scienceObj;
        int seconds = ResearchRules.Seconds(science);
        SaveUtil.AllOrNothing(() =>
        {
            IsResearchRunning = ResearchRules.MaterialsFor(science).Take();
            if (!IsResearchRunning)
                return;
            (curWorkScienceJs, curWorkScienceKey) = (row, science.Key);
            SaveUtil.saveWorkScience(curWorkScienceKey, ResearchEnd = serverTime.AddSeconds(seconds));
            RewardResearchStart();
        });
        if (!IsResearchRunning)
        {
            ErrorLine.Show("材料不足", seconds: 3);
            return;
        }
        Announce.Toast("开始研发科技！", seconds: 1);
        Audio_Util.Play("ui_science_start");
        Cheer.Absorb(sciencelevelUpMateriaIconArr, science_info_icon, science_burst);
        row.showWorking();
        RedrawResearch();
        ResearchWait.PlanNotice();
    }

    /// <summary>Counts down, and ends the research when its time has come.</summary>
    public void checkWorkScience()
    {
        if (!IsResearchRunning || curWorkScienceJs == null)
            return;
        if (ResearchWait.SecondsLeft <= 0)
            checkScienceWorkOverServerTime();
        updateScienceRightTimeTxt();
    }

    public void checkScienceWorkOverServerTime() =>
        _researchEnd.Ask(scienceTimeOverSucc, TellResearchIsOffline);

    public void scienceWorkOver()
    {
        if (!IsResearchRunning || curWorkScienceJs is not { scienceObj: var science } row)
            return;
        row.hideWorking();
        IsResearchRunning = false;
        Audio_Util.Play("repair_success");
        SaveUtil.AllOrNothing(() =>
        {
            SaveUtil.clearWorkScience();
            if (science.curLevel < science.maxLevel)
                RaiseScience(science);
            Registry.Player.Achievements.check_science_point_count();
        });
        foreach (var each in ScienceRows.Rows)
            each.updateInfo();
        RedrawResearch();
        if (ScienceDoor.IsOpen)
            Cheer.Flash(row.science_icon);
    }

    /// <summary>Shows which research is running, and for how long.</summary>
    public void updateScienceRightTimeTxt()
    {
        science_free_txt.Object.Active = !IsResearchRunning;
        science_ing_obj.Active = IsResearchRunning;
        if (!IsResearchRunning || !ScienceDoor.IsOpen || curWorkScienceJs is not { scienceObj: var science })
            return;
        var wait = ResearchWait;
        double left = wait.SecondsLeft;
        bool isFree = left < wait.FreeSeconds;
        science_ing_name.Text = LangUtil.getStr(science.Record.name);
        science_time_ing_txt.Text = left > 0 ? ClacUtil.DurationText(left) : "00:00:00";
        science_time_ing_pro.Value = left > 0 ? 1 - (float)left / ResearchRules.FullSeconds(science) : 0;
        science_spped_up_btn.Text = LangUtil.getStr(isFree ? "小于3分钟，免费加速>>" : "研发中，点击加速>>");
        science_spped_up_btn_guide_shine.Active = isFree;
        science_ad_speed_up_btn.Active = Registry.Player.curLevel >= LevelOfResearchAdverts;
        int tries = Registry.Account.ResearchAdvertsLeft;
        wait.ShowAdvertOffer(science_ad_speed_up_btn, science_ad_speed_up_btn_txt, AdvertResearchHours, tries);
        Registry.Hud.ShowWaitLeft(science_time_ing_txt.Text);
    }

    /// <summary>Ends the research when little is left of it, else shows what shortens it.</summary>
    public void science_spped_up_btn_click(SceneObject? btn)
    {
        var wait = ResearchWait;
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

    /// <summary>The advert that shortens the research is over.</summary>
    public void ScienceAdViewOver(bool isWatched) =>
        AdOrTicket.Reward(isWatched, HurryResearchForAdvert, failure: " 科技升级广告回调异常 = ");

    private void HurryResearchForAdvert()
    {
        if (!HurryResearch(AdvertResearchHours * 3600))
            return;
        Registry.Account.ResearchAdvertsLeft--;
        SaveUtil.SaveAdverts();
        updateScienceRightTimeTxt();
        Announce.Toast("成功加速3小时", seconds: 3);
    }

    /// <summary>Reads from the save which research is running, and until when.</summary>
    private void RestoreResearch()
    {
        IsResearchRunning = false;
        if (SaveUtil.getWorkScience().Split('|') is not [var key, var end])
            return;
        (curWorkScienceKey, ResearchEnd) = (key, ClacUtil.strToTime(end));
        // One that nobody knows would never end, and no other could begin
        IsResearchRunning = Registry
            .Player!.Research.Columns.Values.SelectMany(column => column)
            .Any(science => science.Key == key);
    }

    private void scienceTimeReadySucc(UI_ScienceItem row, DateTime serverTime)
    {
        ErrorLine.Clear();
        startScienceWork(row, serverTime);
    }

    private void scienceTimeOverSucc(DateTime serverTime)
    {
        if (!IsResearchRunning)
            return;
        if (serverTime < ResearchEnd)
        {
            if (ScienceDoor.IsOpen)
                ErrorLine.ClockIsWrong();
            ResearchEnd += ServerJob.Postponement;
            return;
        }
        ErrorLine.Clear();
        Registry.Hud.CloseSpeedUps(Wait.Research);
        scienceWorkOver();
    }

    private void TellResearchIsOffline()
    {
        if (ScienceDoor.IsOpen)
            ErrorLine.NoConnection();
    }

    private static void RewardResearchStart()
    {
        var player = Registry.Player;
        player.DailyQuests.CountDeed(DailyQuestKind.StartResearch);
        if (ResearchRules.DeskLook.SpeedUps is > 0 and var count)
            player.Bag.Gain(new(ItemKey.ResearchSpeedUp, count), PlayerItemListObj.NotInServerLog);
        player.NewServerEvent.CountDeed(EventQuestKind.StartResearch);
    }

    private static void RaiseScience(ScienceObj science)
    {
        var player = Registry.Player;
        int level = ++science.curLevel;
        player.NewServerEvent.NoteBest(EventQuestKind.ResearchReaches, level);
        science.FindNextCost();
        Registry.Hud.ShowResult(ResultBanner.Science, science.Record.name, $"{level}");
        SaveUtil.SavePlayerScienceList(player.Research.Columns);
        player.ComputeStats();
        if (science.Record.type is ScienceKind.ShelterTime or ScienceKind.ShelterCost)
            Registry.Account.RefreshShelterNeeds();
        Registry.Account.SeasonQuests.CountDeed(PassQuestKind.FinishResearch);
    }

    /// <summary>False when its end has come already.</summary>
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

    /// <summary>On the blackboard, what can be begun stands out from what waits for a higher shelter.</summary>
    private void MarkReadySciences()
    {
        foreach (var row in ScienceRows.Rows)
            row.ready_mark.Active = row.State == ResearchState.Ready;
        science_free_txt.Text = LangUtil.getStr(
            ScienceRows.Rows.Any(row => row.State == ResearchState.Ready) ? "研发台空着，在黑板上挑一项吧"
            : ScienceRows.Rows.All(row => row.State == ResearchState.Complete) ? "黑板上的都研发完了"
            : "能研发的都到顶了，升级避难所再往下研发"
        );
    }

    private void RedrawResearch()
    {
        MarkReadySciences();
        updateScienceRightTimeTxt();
        if (Registry.ChosenScience is { } chosen)
            showScienceInfo(chosen);
    }
}
