namespace EmberWilds;

// Founding a guild
public partial class V_Gameing_UI_Guild_Sys
{
    private void WireFounding() { }
}
