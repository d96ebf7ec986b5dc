namespace EmberWilds;

// How the guilds compare
public partial class V_Gameing_UI_Guild_Sys
{
    private void WireRankings() { }

    public void openGuildRankPanel(SceneObject? btn) => NotBuilt.Yet();
}
