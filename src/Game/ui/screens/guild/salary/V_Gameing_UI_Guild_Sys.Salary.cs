namespace EmberWilds;

// The guild's salary
public partial class V_Gameing_UI_Guild_Sys
{
    public List<GuildSalaryData> guildSalaryData = [];

    private void WireSalary() { }

    public void openGuildSalaryPanel(SceneObject? btn) => NotBuilt.Yet();
}
