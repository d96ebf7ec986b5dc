namespace EmberWilds;

// The key at the top of a hub, while the event runs
public partial class V_Activity_Blessing_UI
{
    /// <summary>The key at the top of a hub.</summary>
    public SceneObject btnOpen;

    /// <summary>Its dot.</summary>
    public SceneObject btnRedDot;

    /// <summary>The server has told of the event.</summary>
    public void openEnterBtn()
    {
        checkBtnShow();
        MarkKey();
    }

    /// <summary>Takes away the key that leads to the blessing.</summary>
    public void closeEnterBtn() => btnOpen.Active = false;

    /// <summary>The key is for the player's own hubs, once he has the shelter.</summary>
    public void checkBtnShow()
    {
        btnOpen.Active = !Registry.IsInSurvival && !Registry.IsVisiting && Registry.Player.OwnsShelter;
        oneSecTip = 0;
        Registry.Hud.ArrangeTopKeys();
    }

    /// <summary>Something is there to be taken.</summary>
    private void MarkKey() =>
        btnRedDot.Active =
            Registry.BlessingEvent!.freeDrawCount > 0
            || Registry.BlessingEvent!.listBlessingScoreReward.Exists(r => StateOf(r) == ClaimState.Ready);
}
