namespace EmberWilds;

// The server confirms that a gift is due, before the light runs
public partial class V_Gameing_UI_Activity_About
{
    private readonly ServerJob _newcomerClaim = new();

    /// <summary>Lets the light run that chooses one of the three things.</summary>
    public Button newBieRewardClaimBtn;

    /// <summary>When the server accepted the last claim: the next gift waits from then on.</summary>
    public DateTime checkNewBieGetRewardServerTime;

    /// <summary>The light runs once the server has confirmed that the gift is due.</summary>
    public void newBieRewardClaimBtnClick(SceneObject? btn)
    {
        if (!is_Run_777_ing)
            _newcomerClaim.Start(checkNewBieRewardClaimByServer);
    }

    /// <summary>A late or second answer finds the light running, or the next gift still shut.</summary>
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
