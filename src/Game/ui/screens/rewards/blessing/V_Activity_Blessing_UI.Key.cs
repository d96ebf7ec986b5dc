namespace EmberWilds;

// The button at the top of the screen that opens the blessing event
public partial class V_Activity_Blessing_UI
{
    /// <summary>The button at the top of the screen that opens the blessing event.</summary>
    public SceneObject btnOpen;

    /// <summary>The red dot on <see cref="btnOpen"/>.</summary>
    public SceneObject btnRedDot;

    /// <summary>Shows the button when the server has told of the blessing event.</summary>
    public void openEnterBtn()
    {
        checkBtnShow();
        MarkKey();
    }

    /// <summary>Hides the button that opens the blessing event.</summary>
    public void closeEnterBtn() => btnOpen.Active = false;

    /// <summary>
    /// Shows the event's button in the player's own camp and shelter, but only once he owns the shelter.
    /// </summary>
    public void checkBtnShow()
    {
        btnOpen.Active = !Registry.IsInSurvival && !Registry.IsVisiting && Registry.Player.OwnsShelter;
        oneSecTip = 0;
        Registry.Hud.ArrangeTopKeys();
    }

    /// <summary>Marks the button while a free draw or a reward waits.</summary>
    private void MarkKey() =>
        btnRedDot.Active =
            Registry.BlessingEvent!.freeDrawCount > 0
            || Registry.BlessingEvent!.listBlessingScoreReward.Exists(r => StateOf(r) == ClaimState.Ready);
}
