namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    /// <summary>The red dot on the button that leads to the collection book.</summary>
    public SceneObject ui_honor_btn_alert_point;

    public SceneObject titleSysBtnAlertPoint;

    public void MarkHonorButton() => ui_honor_btn_alert_point.Active = true;

    public void MarkTitleButton() => titleSysBtnAlertPoint.Active = true;
}
