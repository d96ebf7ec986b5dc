/*
 * Shows and hides the two signs that talent points wait to be spent: the icon on the talent entry
 * and the small badge on the game screen. MarkUnspentTalentPoints turns both on, and
 * checkOpenTalent turns both off once the window opens.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public SceneObject UI_TALENT_BTN_N;

    /// <summary>The badge on the screen that tells during the game that talent points are left.</summary>
    public SceneObject UI_MINI_N;

    public void openTalentNewIcon() => Registry.Hud.ShowNews(talentNewIcon);

    public void MarkUnspentTalentPoints()
    {
        // Below the opening level the window refuses to open, so a mark would lead nowhere.
        if (Registry.Player.curLevel < TalentRules.PlayerLevelToOpen || !TalentRules.CanLearn(TalentTree))
            return;
        openTalentNewIcon();
        ShowTalentBadge(isShown: true);
    }

    public void closeTalentNewIcon() => talentNewIcon.Active = false;

    public void openMiniN() => ShowTalentBadge(isShown: true);

    public void hideMiniN() => ShowTalentBadge(isShown: false);

    public void ShowTalentBadge(bool isShown)
    {
        UI_MINI_N.Active = isShown;
        // The top keys are arranged after the badge has changed; without a HUD only the badge is
        // switched.
        Registry.Hud?.ArrangeTopKeys();
    }
}
