namespace EmberWilds;

/// <summary>Supply packs, whose keys stand in the windows that need what they hold.</summary>
public partial class V_Pack_Sell_UI : Component
{
    /// <summary>In the level-up of body tools.</summary>
    public SceneObject btn_for_type_8;

    /// <summary>In a follower's break.</summary>
    public SceneObject btn_for_type_13;

    public void checkShowBtn(int type) => NotBuilt.Yet();

    public void btn_for_type_click(int type) => NotBuilt.Yet();
}
