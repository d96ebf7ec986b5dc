namespace EmberWilds;

// The key to the friends, and the dot of those who ask
public partial class V_Gameing_UI_Root_3
{
    public SceneObject btnFriendNewIcon;

    public void openFriendNewIcon()
    {
        btnFriendNewIcon.Active = true;
        Registry.Hud!.v_Friend_Sys_UI.friendTab2NewIcon.Active = true;
        Registry.Hud.MarkButtonBar();
    }

    public void btnFriendClick(SceneObject? btn)
    {
        btnFriendNewIcon.Active = false;
        Registry.Hud!.v_Friend_Sys_UI.openFriendList();
    }
}
