namespace EmberWilds;

// Signing in for the guild, once a day with coins and once with gold
public partial class V_Gameing_UI_Guild_Sys
{
    private void WireSignIn() { }

    public void openGuildSignInPanel(SceneObject? btn) => NotBuilt.Yet();
}
