namespace EmberWilds;

// The request for a review. Only scripts show it
public partial class V_Gameing_UI_Root_2
{
    public SceneObject GoRateMain;
    public Label GoRateTxt,
        rateRefusal;
    public Button GoRateGoodBtn,
        GoRateBadBtn,
        GoRateCloseBtn,
        GoRateCloseBtn2;

    /// <summary>Both answers count as a closing, too.</summary>
    public void GoRateCloseBtnClick(SceneObject? btn)
    {
        GoRateMain.Active = false;
        Registry.Hud!.MoveBack(returnsFoodAndWater: false, playsClick: false);
        OpenWindows.Remove(GoRateCloseBtnClick);
        Registry.Account!.rateCloseCount++;
        SaveUtil.saveRateAbout();
    }

    private static string? RateRefusal => Build_Set.store_page.Length > 0 ? null : "商店页面暂未开放";

    public void GoRateGoodBtnClick(SceneObject? btn)
    {
        if (RateRefusal is { } refusal)
        {
            Announce.Toast(refusal);
            return;
        }
        GoRateCloseBtnClick(btn);
        Registry.Account!.rateGoodCount++;
        SaveUtil.saveRateAbout();
        Util.OpenTapTapReview();
    }

    public void GoRateBadBtnClick(SceneObject? btn)
    {
        GoRateCloseBtnClick(btn);
        Registry.Account!.rateBadCount++;
        SaveUtil.saveRateAbout();
    }

    private void WireRating()
    {
        GoRateGoodBtn.OnClick(GoRateGoodBtnClick);
        GoRateGoodBtn.RefusesFor(() => RateRefusal, rateRefusal);
        GoRateBadBtn.OnClick(GoRateBadBtnClick);
        GoRateCloseBtn.OnClick(GoRateCloseBtnClick);
        GoRateCloseBtn2.OnClick(GoRateCloseBtnClick);
    }
}
