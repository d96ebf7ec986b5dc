namespace EmberWilds;

/// <summary>The window of the blessing.</summary>
public partial class V_Activity_Blessing_UI : Component
{
    public Label btn_time_txt;

    public SceneObject blessing_main,
        close_btn;
    public Label main_title_txt,
        main_time_txt;

    public float oneSecTip;

    private WindowDoor BlessingDoor =>
        new(
            blessing_main,
            blessingMainCloseBtnClick,
            Door.OnlyWhenNoneIsOpen | Door.HidesHud | Door.ClosesOnBackKey | Door.ClosesPreview
        );

    public void OpenBlessingUI(SceneObject? btn)
    {
        if (!Registry.BlessingEvent!.IsRunning)
        {
            Announce.Toast("活动已结束！", seconds: 3);
            EndEvent();
            return;
        }
        if (!BlessingDoor.Open())
            return;
        main_title_txt.Text = LangUtil.getStr(Registry.BlessingEvent!.curBlessActivityName);
        (isGachaIng, oneSecTip, getRankLogTip) = (false, 0, SecondsBetweenScoreLists);
        hideGachaCoreItem();
        updateScoreRewardUI();
        updatePoolItemUI();
        updateMainBlessingUI();
        my_rank_txt.Text = "";
        getBlessingScoreLogData();
        MyHttpUtil.updateBlessingScoreForRank(Registry.BlessingEvent!.curDrawScore);
    }

    public void blessingMainCloseBtnClick(SceneObject? btn = null)
    {
        closeRankMain();
        BlessingDoor.Close(btn);
    }

    protected override void Awake()
    {
        Registry.BlessingWindow = this;
        btnOpen.OnClick(OpenBlessingUI);
        close_btn.OnClick(blessingMainCloseBtnClick);
        blessing_one_btn.OnClick(_ => onBlessingOneBtnClick());
        blessing_one_btn.RefusesWhile(
            () => Registry.BlessingEvent!.freeDrawCount < 1 && !OnePrice.IsAffordable,
            redraw: ShowDrawPrices
        );
        blessing_ten_btn.OnClick(_ => onBlessingTenBtnClick());
        blessing_ten_btn.RefusesWhile(() => !TenPrice.IsAffordable, redraw: ShowDrawPrices);
        reward_raritys.OnClickAt(onScoreRewardItemClick);
        pool_raritys.OnClickAt(onPoolRewardItemClick);
        rank_score_btn.OnClick(openPowerRank);
        rankCloseBtn.OnClick(closeRankMain);
    }

    protected override void Update()
    {
        if (!btnOpen.Active && !blessing_main.Active)
            return;
        if (blessing_main.Active && !Registry.BlessingEvent!.IsRunning)
        {
            blessingMainCloseBtnClick();
            Announce.Toast("活动已结束");
            EndEvent();
            return;
        }
        if ((oneSecTip -= Clock.RealDelta) <= 0)
            ShowTimeLeft();
        if (blessing_main.Active && !rankMain.Active)
            RefreshScores();
    }

    private void ShowTimeLeft()
    {
        oneSecTip = 1;
        var left = Registry.BlessingEvent!.EndTime - Registry.ServerNow;
        if (left < TimeSpan.Zero)
            left = TimeSpan.Zero;
        string time = left == TimeSpan.Zero ? "00:00" : ClacUtil.DurationText(left.TotalSeconds);
        main_time_txt.Text = LangUtil.getStr("活动剩余时间: {0}", time);
        // short, since other buttons stand close beside this one
        btn_time_txt.Text = left.Days > 0 ? $"{left.Days}天" : time;
    }

    private void EndEvent()
    {
        closeEnterBtn();
        Registry.Hud.ArrangeTopKeys();
        MyHttpUtil.getBlessingData();
    }
}
