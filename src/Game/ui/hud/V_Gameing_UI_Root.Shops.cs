namespace EmberWilds;

// Shop windows, and the button of the feature tasks
public partial class V_Gameing_UI_Root
{
    public V_Bodo_Shop_UI v_Bodo_Shop_UI;
    public V_Guild_Shop_UI v_Guild_Shop_UI;

    /// <summary>A red dot for a waiting reward, a blue one for something left to do today.</summary>
    public SceneObject btnFuncJumpAlertPoint,
        btnFuncJumpBlueAlertPoint;
}
