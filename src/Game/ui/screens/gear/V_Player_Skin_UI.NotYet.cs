namespace EmberWilds;

// What an item's card asks
public partial class V_Player_Skin_UI
{
    public SceneObject? player_wing_list_main;

    public void openPlayerSkinList(SceneObject? btn) => NotBuilt.Yet();
}
