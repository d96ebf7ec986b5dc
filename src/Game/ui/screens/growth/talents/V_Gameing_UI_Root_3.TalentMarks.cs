namespace EmberWilds;

// The marks that tell of unspent talent points
public partial class V_Gameing_UI_Root_3
{
    /// <summary>The button in the menu that opens the talents.</summary>
    public SceneObject UI_TALENT_BTN_N;

    /// <summary>The badge on the screen that tells during the game that talent points are left.</summary>
    public SceneObject UI_MINI_N;

    /// <summary>
    /// Lights the red dot on the talents' button in the menu. The badge on the screen has a method of its own: <see
    /// cref="ShowTalentBadge"/>.
    /// </summary>
    public void openTalentNewIcon()
    {
        talentNewIcon.Active = true;
        Registry.Hud.MarkMenuBarWhileFolded();
    }

    /// <summary>
    /// Marks unspent talent points. Called when the game has started, and when the player comes back from the survival
    /// islands.
    /// </summary>
    public void MarkUnspentTalentPoints()
    {
        if (Registry.Player.curLevel < TalentRules.PlayerLevelToOpen || !TalentRules.CanLearn(TalentTree))
            return;
        openTalentNewIcon();
        ShowTalentBadge(isShown: true);
    }

    public void closeTalentNewIcon() => talentNewIcon.Active = false;

    public void openMiniN() => ShowTalentBadge(isShown: true);

    public void hideMiniN() => ShowTalentBadge(isShown: false);

    /// <summary>Shows or hides the badge on the screen for talent points to spend.</summary>
    public void ShowTalentBadge(bool isShown)
    {
        UI_MINI_N.Active = isShown;
        Registry.Hud?.ArrangeTopKeys();
    }
}
