namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    public V_Bodo_Shop_UI v_Bodo_Shop_UI;

    public ref V_Bodo_Shop_UI BodoShopWindow => ref v_Bodo_Shop_UI;

    public V_Guild_Shop_UI v_Guild_Shop_UI;

    public ref V_Guild_Shop_UI GuildShopWindow => ref v_Guild_Shop_UI;

    /// <summary>The red dot on the button of the feature list: a reward can be claimed there.</summary>
    public SceneObject btnFuncJumpAlertPoint;

    /// <summary>The blue dot on the button of the feature list: something there is left to do today.</summary>
    public SceneObject btnFuncJumpBlueAlertPoint;

    /// <summary>Null leaves the blue dot as it is.</summary>
    public void MarkFeatureList(bool red, bool? blue)
    {
        btnFuncJumpAlertPoint.Active = red;
        if (blue is { } isShown)
            btnFuncJumpBlueAlertPoint.Active = isShown;
    }
}
