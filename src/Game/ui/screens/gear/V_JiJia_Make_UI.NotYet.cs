namespace EmberWilds;

// Making mech parts
public partial class V_JiJia_Make_UI : Component
{
    /// <summary>On the mech page of the player's sheet.</summary>
    public SceneObject jijia_maker_open_btn;

    public void jiJiaMakeOpenBtnClick(SceneObject? button) => NotBuilt.Yet();
}
