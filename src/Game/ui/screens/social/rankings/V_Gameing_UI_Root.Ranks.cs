namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private const int HallTab = 3;
    private const int TabOfAllZones = 6;

    public SceneObject uiRankMain;

    public ref SceneObject RankingWindow => ref uiRankMain;

    public SceneObject uiRankMyBar,
        uiRank1Bg,
        propRankBtns;

    public SceneObject rankItemPb;
    public SceneObject closeRankBtn,
        rankHelpBtn;

    public Label propAtkTxt,
        propDefTxt,
        propHpTxt,
        uiRankTitle,
        uiRankMyTxt,
        uiRankServerTxt;
    public Grid uiRankGrid;
    public ServerListNote uiRankNetTxt;

    /// <summary>The <see cref="RankType"/> of the ranking that is shown, in this window or in <see cref="uiNormalRankMain"/>.</summary>
    public int curGetRankType = RankType.None;

    /// <inheritdoc cref="curGetRankType"/>
    public ref int ShownRanking => ref curGetRankType;

    private WindowDoor RankDoor =>
        new(RankingWindow, rankCloseBtnClick, Door.OpensWhileNoneIsOpen, Sound: "ui_open_achieve");

    private void WireRanks()
    {
        closeRankBtn.OnClick(rankCloseBtnClick);
        rankHelpBtn.OnClick(openRankHelp);
        RankTabs.Bind(
            uiRankTabBtn1Click,
            uiRankTabBtn2Click,
            uiRankTabBtn3Click,
            uiRankTabBtn4Click,
            uiRankTabBtn5Click,
            uiRankTabBtn6Click
        );
        propAtkBtn.OnClick(propAtkBtnClick);
        propDefBtn.OnClick(propDefBtnClick);
        propHpBtn.OnClick(propHpBtnClick);
        WireHall();
        WireNormalRank();
        WireVisitors();
    }

    public void openRank()
    {
        if (!IsPastWindowChange)
            return;
        if (RankDoor.IsOpen)
        {
            rankCloseBtnClick();
            return;
        }
        if (!RankDoor.Open())
            return;
        uiRankTabBtn3Click();
        updateRankTabAlertPoint();
    }

    public void rankCloseBtnClick(SceneObject? btn = null)
    {
        if (!RankDoor.Close(btn))
            return;
        ShownRanking = RankType.None;
        uiRankNetTxt.Forget();
        RankRows.Clear();
    }

    /// <summary>Opens the window of the season once the server has told which season runs.</summary>
    public void passBtnClick(SceneObject? btn = null)
    {
        Registry.OpensPassSale &= btn == null; // only a pass that was tapped in the bag opens the sale of passes, not this button
        showUiLoadingAnim();
        MyHttpUtil.getSeasonInfo();
    }

    public void openRankHelp(SceneObject? btn) => RewardWindows.ShowHelp(HelpTopic.Rankings);
}
