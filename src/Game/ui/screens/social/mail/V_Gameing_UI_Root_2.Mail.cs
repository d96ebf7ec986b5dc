/*
 * Shows or hides the sign for new mail, which only tells the player to visit the shelter's
 * mailbox.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    public SceneObject UI_MINI_Mail;

    public void showMailMini()
    {
        // During survival the sign isn't shown; hiding works at any time.
        if (!Registry.IsInSurvival)
            ShowMailSign(isShown: true);
    }

    public void hideMailMini() => ShowMailSign(isShown: false);

    public void mailMiniClick(SceneObject? btn) =>
        Announce.Toast("收到新邮件，请前往避难所邮箱查看", seconds: 3);

    private void WireMailSign() => UI_MINI_Mail.OnClick(mailMiniClick);

    private void ShowMailSign(bool isShown)
    {
        UI_MINI_Mail.Active = isShown;
        // Arranged after the change, since the sign's visibility has just altered; skipped while
        // there is no Hud.
        Registry.Hud?.ArrangeTopKeys();
    }
}
