/*
 * Keeps the gift's key on the main page and the claim button in step with the server's time.
 * Update runs the check about once a second, and opening the window runs it at once.
 * initNewBieReward shows or hides the key itself.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Activity_About
{
    public SceneObject mainPageNewBieRewardBtn,
        mainPageNewBieRewardBtnAlertPoint;
    public Label mainPageNewBieRewardBtnTxt;

    public float oneSecTip;

    /// <summary>
    /// Also false while there is no account, since the pattern fails on null.
    /// </summary>
    private static bool HasGift =>
        Registry.Account is { NewcomerStep: <= Gifts, curNewBieRrwardRoot: not null };

    public void initNewBieReward()
    {
        mainPageNewBieRewardBtn.Active = HasGift;
        Registry.Hud.ArrangeTopKeys();
    }

    public void checkNewBieRewardCanClaim()
    {
        // During the run the claim button must stay off, though the gift's time has come.
        if (!HasGift || is_Run_777_ing)
            return;
        double seconds = (Registry.ServerNow - Registry.Account.NextNewcomerReward).TotalSeconds;
        bool isReady = seconds >= 0;
        string wait = isReady ? "" : ClacUtil.DurationText(-seconds);
        newBieRewardCdTimeTxt.Text = isReady ? "" : LangUtil.getStr("{0}后可领取", wait);
        mainPageNewBieRewardBtnTxt.Text = KeyName + (isReady ? "可领取" : wait);
        newBieRewardClaimBtn.Usable = newBieRewardClaimBtnNewIcon.Active = isReady;
        mainPageNewBieRewardBtnAlertPoint.Active = isReady;
        if (isReady)
            newBieRewardTomorrowLbl.Active = false;
    }

    protected override void Update()
    {
        if ((oneSecTip -= Clock.RealDelta) > 0)
            return;
        oneSecTip = 1;
        checkNewBieRewardCanClaim();
    }
}
