using Engine;

namespace EmberWilds;

/// <summary>The guild's bosses and chapters.</summary>
public partial class V_Guild_Operate_UI : Component
{
    public GuildBossData? curShowBoss;

    public void openGuildOperatePanel(int type) => NotBuilt.Yet();
}

/// <summary>A boss that the guild has found.</summary>
public partial class GuildBossData
{
    public string bossCacheId = "";
    public float bossHP;
}
