namespace EmberWilds;

// Those who want to join
public partial class V_Gameing_UI_Guild_Sys
{
    private void WireApplications() { }
}
