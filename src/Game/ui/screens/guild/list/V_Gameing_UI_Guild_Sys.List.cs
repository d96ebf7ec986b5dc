namespace EmberWilds;

// The guilds that a player without one can join
public partial class V_Gameing_UI_Guild_Sys
{
    private void WireList() { }

    public void OpenGuildListPanel() => Hud.OpenIfBuilt(() => NotBuilt.Yet());
}
