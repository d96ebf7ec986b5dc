namespace EmberWilds;

// Asks the server whether a newcomer's gift is due. Then a light runs over the gift's three items and chooses one
public partial class V_Gameing_UI_Activity_About
{
    private readonly ServerJob _newcomerClaim = new();

    /// <summary>The button that starts the light. The light chooses one of the three items.</summary>
    public Button newBieRewardClaimBtn;

    /// <summary>The server's time at the last claim. The wait for the next gift begins then.</summary>
    public DateTime checkNewBieGetRewardServerTime;

    /// <summary>Asks the server whether the gift is due, and then lets the light run.</summary>
    public void newBieRewardClaimBtnClick(SceneObject? btn)
    {
        if (!is_Run_777_ing)
            _newcomerClaim.Start(checkNewBieRewardClaimByServer);
    }

    /// <summary>
    /// Lets the light run if the gift is due by the server's time. Does nothing when a second answer comes while the
    /// light runs.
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
