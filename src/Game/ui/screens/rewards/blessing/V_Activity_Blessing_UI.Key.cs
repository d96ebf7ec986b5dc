namespace EmberWilds;

// The key at the top of a hub, which is shown while the event runs
public partial class V_Activity_Blessing_UI
{
    /// <summary>The key at the top of a hub.</summary>
    public SceneObject btnOpen;

    /// <summary>The red dot on the key at the top.</summary>
    public SceneObject btnRedDot;

    /// <summary>Shows the key to the event when the server has told of it.</summary>
    public void openEnterBtn()
    {
        checkBtnShow();
        MarkKey();
    }

    /// <summary>Hides the key that leads to the blessing.</summary>
    public void closeEnterBtn() => btnOpen.Active = false;

    /// <summary>Shows the key in the player's own hubs, if the player owns the shelter.</summary>
    public void checkBtnShow()
    {
        btnOpen.Active = !Registry.IsInSurvival && !Registry.IsVisiting && Registry.Player.OwnsShelter;
        oneSecTip = 0;
        Registry.Hud.ArrangeTopKeys();
    }

    /// <summary>Marks the key while a free draw or a reward waits.</summary>
    private void MarkKey() =>
        btnRedDot.Active =
            Registry.BlessingEvent!.freeDrawCount > 0
            || Registry.BlessingEvent!.listBlessingScoreReward.Exists(r => StateOf(r) == ClaimState.Ready);
}
