namespace EmberWilds;

/// <summary>Guild window shell.</summary>
public partial class V_Gameing_UI_Guild_Sys : Component
{
    public GuildData curGuildData = new();
    public List<GuildSalaryData> guildSalaryData = [];

    public void openGuildWindow(SceneObject? button) => NotBuilt.Yet();

    /// <summary><paramref name="openType"/>: the number by which quests name the feature.</summary>
    public void jumpToGuild(int openType) => NotBuilt.Yet();

    public V_Guild_Operate_UI? v_Guild_Operate_UI;

    public void updateRotStatus() => NotBuilt.Yet();

    public void getGuildInfo() => NotBuilt.Yet();

    public V_Guild_Buff_UI? v_Guild_Buff_UI;
}
