namespace EmberWilds;

/// <summary>The gifts of a newcomer's first seven days.</summary>
public partial class V_New_Day_Reward : Component
{
    public void new_day_reward_btn_click(SceneObject? btn) => NotBuilt.Yet();

    public void updateBtnTxt() => NotBuilt.Yet();
}
