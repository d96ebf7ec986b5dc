namespace EmberWilds;

// The graveyard, whose spirits pay for their last errands
public partial class V_Gameing_UI_MAP
{
    private const int GraveyardStamina = 5;
    private static readonly Price GraveyardSweepPrice = new(1000, Currency.Coins);

    /// <summary>For adverts, in a day.</summary>
    public const int MostExtraVisits = 2;

    public Button muDiStartBtn,
        muDiRushBtn;
    public SceneObject uiMuDiMain,
        mapMuDiADBtn,
        mu_di_close_btn;
    public Label muDiTipTxt;

    private WindowDoor GraveyardDoor =>
        new(
            uiMuDiMain,
            mu_di_close_btn_click,
            Door.NotRightAfterWindowChange | Door.ClosesOnBackKey,
            Sound: "ui_open_achieve"
        );

    /// <summary>Opens the window, or closes it when it is open.</summary>
    public void mapMuDiBtnClick(SceneObject? button = null)
    {
        if (!Admits(Consts.GraveyardOpensAt, refusal: "{0}级开启（每日获取金币）"))
            return;
        if (GraveyardDoor.IsOpen && Registry.Hud.IsPastWindowChange)
        {
            mu_di_close_btn_click();
            return;
        }
        if (!GraveyardDoor.Open())
            return;
        mapMuDiBtnAlertPoint.Active = false;
        mapMuDiADBtn.Active = Registry.Account.IsGraveyardEnabled;
        ShowGraveyardTries();
    }

    public void mu_di_close_btn_click(SceneObject? button = null) => GraveyardDoor.Close(button);

    public void muDiStartBtnClick(SceneObject? button)
    {
        if (Registry.Player.curLevel < Consts.GraveyardOpensAt || !MayVisitGraveyard())
            return;
        SaveUtil.AllOrNothing(() =>
        {
            Stamina.Spend(GraveyardStamina);
            CountVisit();
        });
        mu_di_close_btn_click();
        Registry.IsInGraveyard = true;
        mapCloseBtnClick();
        Registry.Hud.goToMap(MapId.Graveyard, Player_in_area_id.area0);
        Registry.Player.OwnRank.CountDeed(RankRule.Graveyard);
        MyHttpUtil.updateLog(LogKind.Graveyard, "挑战墓地1次");
    }

    public void muDiRushBtnClick(SceneObject? button)
    {
        if (!MayVisitGraveyard() || !GraveyardSweepPrice.Pay(purpose: "快速探索"))
            return;
        SaveUtil.AllOrNothing(() =>
        {
            Stamina.Spend(GraveyardStamina);
            CountVisit();
            Registry.Hud.RunSweep(SweepKind.Graveyard);
        });
        ShowGraveyardTries();
        Registry.Player.OwnRank.CountDeed(RankRule.Graveyard);
        MyHttpUtil.updateLog(LogKind.Graveyard, "扫荡墓地1次");
    }

    public void mapMuDiADBtnClick(SceneObject? button)
    {
        if (Registry.Account.GraveyardAdvertsToday >= MostExtraVisits)
            Announce.Toast("每日只可增加2次");
        else
            Registry.Hud.openChoose(ChooseKind.ExtraGraveyard);
    }

    /// <summary>The advert for one more visit to the graveyard is over.</summary>
    public void TvAdViewOver(bool isWatched) =>
        AdOrTicket.Reward(isWatched, getAdReward, failure: " 广告回调异常 = ");

    /// <summary>Gives one more visit to the graveyard today.</summary>
    public void getAdReward()
    {
        if (Registry.Account.GraveyardAdvertsToday >= MostExtraVisits)
            return;
        Registry.Account.GraveyardAdvertsToday++;
        Registry.Account.GraveyardTriesLeft++;
        SaveUtil.SaveGraveyard();
        Announce.Toast("成功增加1次挑战次数", seconds: 3);
        ShowGraveyardTries();
    }

    private bool MayVisitGraveyard()
    {
        if (Registry.Account.GraveyardTriesLeft < 1)
        {
            Announce.Toast("次数不足，请等待明日恢复", seconds: 3);
            return false;
        }
        return Stamina.HasOrLeadsToMore(GraveyardStamina, mu_di_close_btn_click);
    }

    private static void CountVisit()
    {
        var player = Registry.Player;
        Registry.Account.GraveyardVisitsToday++;
        Registry.Account.GraveyardTriesLeft--;
        SaveUtil.SaveGraveyard();
        player.NewServerEvent.CountDeed(EventQuestKind.Graveyard);
        player.ThemeDays.CountDeed(EventQuestKind.Graveyard);
        Registry.Account.FeatureTasks.CountUse(FeatureKind.Graveyard);
    }

    /// <summary>Shows how often he can still go in today, and lights the keys accordingly.</summary>
    public void ShowGraveyardTries()
    {
        muDiTipTxt.Text = Registry.Account.IsGraveyardEnabled
            ? LangUtil.getStr("今日剩余次数: {0}", $"{Registry.Account.GraveyardTriesLeft}")
            : "";
        muDiStartBtn.Refuses = Registry.Account.GraveyardTriesLeft < 1;
        muDiRushBtn.Refuses = muDiStartBtn.Refuses || !GraveyardSweepPrice.IsAffordable;
        AdOrTicket.OfferTry(mapMuDiADBtn, Registry.Account.GraveyardAdvertsToday < MostExtraVisits);
    }

    private void WireGraveyard()
    {
        mu_di_close_btn.OnClick(mu_di_close_btn_click);
        muDiStartBtn.OnClick(muDiStartBtnClick);
        muDiRushBtn.OnClick(muDiRushBtnClick);
        mapMuDiADBtn.OnClick(mapMuDiADBtnClick);
    }
}
