namespace EmberWilds;

// The guild's people
public partial class V_Gameing_UI_Guild_Sys
{
    private void WireMembers() { }

    public void openGuildMemberPanel(SceneObject? btn) => NotBuilt.Yet();
}
