namespace EmberWilds;

/// <summary>Guild window shell.</summary>
public partial class V_Gameing_UI_Guild_Sys : Component
{
    public GuildData curGuildData = new();
    public List<GuildSalaryData> guildSalaryData = [];
}
