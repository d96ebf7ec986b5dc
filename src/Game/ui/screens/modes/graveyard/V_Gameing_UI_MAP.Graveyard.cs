/*
 * Runs the graveyard window on the map: opening, closing and the state of its buttons.
 * WireGraveyard attaches the handlers; mapMuDiBtnClick checks the level, toggles the window and
 * lets ShowGraveyardTries draw the tries left. ShowGraveyardTries has to run again when the tries
 * change in an open window, as it does after a sweep or an advert reward.
 */
namespace EmberWilds;

// The window of the graveyard, where the player can fight for gold each day
public partial class V_Gameing_UI_MAP
{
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
            Sound: "ui_open_achieve",
            NewsDot: mapMuDiBtnAlertPoint
        );

    public void mapMuDiBtnClick(SceneObject? button = null)
    {
        if (!Admits(Consts.GraveyardOpensAt, refusal: "{0}级开启（每日获取金币）"))
            return;
        // A click on the map button while the window is open closes it, once the last window
        // change is past.
        if (GraveyardDoor.IsOpen && Registry.Hud.IsPastWindowChange)
        {
            mu_di_close_btn_click();
            return;
        }
        if (!GraveyardDoor.Open())
            return;
        mapMuDiADBtn.Active = Registry.Account.IsGraveyardEnabled;
        ShowGraveyardTries();
    }

    public void mu_di_close_btn_click(SceneObject? button = null) => GraveyardDoor.Close(button);

    public void ShowGraveyardTries()
    {
        muDiTipTxt.Text = Registry.Account.IsGraveyardEnabled
            ? LangUtil.getStr("今日剩余次数: {0}", $"{Registry.Account.GraveyardTriesLeft}")
            : "";
        muDiStartBtn.Refuses = Registry.Account.GraveyardTriesLeft < 1;
        // A sweep needs a try as a fight does, plus the coins, so this line relies on the start
        // button being set first.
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
