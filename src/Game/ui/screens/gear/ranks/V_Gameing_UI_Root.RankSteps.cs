/*
 * Opens the rank list on a click, or toasts a refusal while IsAsideForWindow holds.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public V_Player_Step_UI v_Player_Step_UI;

    public void player_step_txt_click(SceneObject? btn)
    {
        if (IsAsideForWindow)
            Announce.Toast("请先关闭当前窗口");
        else
            v_Player_Step_UI.openPlayerStepList();
    }
}
