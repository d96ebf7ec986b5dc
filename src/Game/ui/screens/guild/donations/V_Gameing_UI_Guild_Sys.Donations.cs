namespace EmberWilds;

// What members give to the guild
public partial class V_Gameing_UI_Guild_Sys
{
    private void WireDonations() { }

    public void openGuildDonatePanel(SceneObject? btn) => NotBuilt.Yet();
}
