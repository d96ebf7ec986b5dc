namespace EmberWilds;

/// <summary>Windows of the bosses that the guild finds and fights together.</summary>
public partial class V_Guild_Operate_UI : Component
{
    /// <summary>The one that is shown, or was last; its fight ends with a look at it.</summary>
    public GuildOperateBoss? curShowBoss;

    /// <param name="isFindBoss">Lets the server look for another one first.</param>
    public void openGuildOperatePanel(bool isFindBoss) => NotBuilt.Yet();
}
