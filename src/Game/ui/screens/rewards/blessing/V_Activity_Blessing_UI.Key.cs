namespace EmberWilds;

public partial class V_Activity_Blessing_UI
{
    public SceneObject btnOpen;
    public SceneObject btnRedDot;

    public void openEnterBtn()
    {
        checkBtnShow();
        MarkKey();
    }

    public void closeEnterBtn() => btnOpen.Active = false;

    /// <summary>
    /// Shows the event's button once the player owns the shelter, but not on a visit or in the survival mode.
    /// </summary>
    public void checkBtnShow()
    {
        btnOpen.Active = !Registry.IsInSurvival && !Registry.IsVisiting && Registry.Player.OwnsShelter;
        oneSecTip = 0;
        Registry.Hud.ArrangeTopKeys();
    }

    private void MarkKey() =>
        btnRedDot.Active =
            Registry.BlessingEvent!.freeDrawCount > 0
            || Registry.BlessingEvent!.listBlessingScoreReward.Exists(r => StateOf(r) == ClaimState.Ready);
}
