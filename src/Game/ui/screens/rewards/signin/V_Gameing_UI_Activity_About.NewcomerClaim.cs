namespace EmberWilds;

public partial class V_Gameing_UI_Activity_About
{
    private readonly ServerJob _newcomerClaim = new();

    public Button newBieRewardClaimBtn;

    /// <summary>The server's time at the last claim.</summary>
    public DateTime checkNewBieGetRewardServerTime;

    public void newBieRewardClaimBtnClick(SceneObject? btn)
    {
        if (!is_Run_777_ing)
            _newcomerClaim.Start(checkNewBieRewardClaimByServer);
    }

    /// <summary>
    /// Starts the light that runs over the gift's items. Does nothing when a second answer comes meanwhile.
    /// </summary>
    public void checkNewBieRewardClaimByServer(DateTime serverTime)
    {
        if (is_Run_777_ing || !HasGift || Registry.IsPlayerDead)
            return;
        if (serverTime < Registry.Account.NextNewcomerReward)
        {
            ErrorLine.ClockIsWrong();
            return;
        }
        newBieRewardClaimBtn.Usable = newBieRewardClaimBtnNewIcon.Active = false;
        checkNewBieGetRewardServerTime = serverTime;
        run777();
    }
}
