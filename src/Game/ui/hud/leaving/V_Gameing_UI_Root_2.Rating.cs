/*
 * Counts how the player answers the request and saves the counts. Both answers go through
 * GoRateCloseBtnClick first, so rateCloseCount includes them as well as the plain closings. One
 * good answer therefore raises rateCloseCount and rateGoodCount by 1 each and saves twice.
 */
namespace EmberWilds;

// The request for a review
public partial class V_Gameing_UI_Root_2
{
    public SceneObject GoRateMain;
    public Label GoRateTxt;
    public Button GoRateGoodBtn,
        GoRateBadBtn,
        GoRateCloseBtn,
        GoRateCloseBtn2;

    public void GoRateCloseBtnClick(SceneObject? btn)
    {
        GoRateMain.Active = false;
        Registry.Hud.MoveHudBack(lowersFoodAndWaterBars: false, playsClick: false);
        OpenWindows.Remove(GoRateCloseBtnClick);
        Registry.Account.rateCloseCount++;
        SaveUtil.saveRateAbout();
    }

    public void GoRateGoodBtnClick(SceneObject? btn)
    {
        GoRateCloseBtnClick(btn);
        Registry.Account.rateGoodCount++;
        SaveUtil.saveRateAbout();
        // Opened last, so that both counts are saved before the player is sent to the review page.
        Util.OpenTapTapReview();
    }

    public void GoRateBadBtnClick(SceneObject? btn)
    {
        GoRateCloseBtnClick(btn);
        Registry.Account.rateBadCount++;
        SaveUtil.saveRateAbout();
    }

    private void WireRating()
    {
        GoRateGoodBtn.OnClick(GoRateGoodBtnClick);
        GoRateBadBtn.OnClick(GoRateBadBtnClick);
        GoRateCloseBtn.OnClick(GoRateCloseBtnClick);
        GoRateCloseBtn2.OnClick(GoRateCloseBtnClick);
    }
}
