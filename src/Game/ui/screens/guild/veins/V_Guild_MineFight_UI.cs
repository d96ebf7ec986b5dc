namespace EmberWilds;

/// <summary>Window of the ore vein, where the guilds dig against each other.</summary>
public partial class V_Guild_MineFight_UI : Component
{
    public void openGuildmineFight(SceneObject? btn) => NotBuilt.Yet();

    public void update_mine_rotpoint_status() => NotBuilt.Yet();
}
