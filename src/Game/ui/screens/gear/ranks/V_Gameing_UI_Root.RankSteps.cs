namespace EmberWilds;

// Opens the list of all ranks after a tap on the player's rank, which stands below the health bar
public partial class V_Gameing_UI_Root
{
    /// <summary>The window with the list of all ranks.</summary>
    public V_Player_Step_UI v_Player_Step_UI;

    /// <summary>Opens the list of all ranks.</summary>
    public void player_step_txt_click(SceneObject? btn)
    {
        if (IsAsideForWindow)
            Announce.Toast("请先关闭当前窗口");
        else
            v_Player_Step_UI.openPlayerStepList();
    }
}
