namespace EmberWilds;

// Dots on buttons that lead to something new
public partial class V_Gameing_UI_Root_2
{
    /// <summary>On the key to the collection book.</summary>
    public SceneObject ui_honor_btn_alert_point;

    /// <summary>On the key to the titles.</summary>
    public SceneObject titleSysBtnAlertPoint;

    /// <summary>Something in the collection book can be lit.</summary>
    public void MarkHonorButton() => ui_honor_btn_alert_point.Active = true;

    /// <summary>He has earned a title.</summary>
    public void MarkTitleButton() => titleSysBtnAlertPoint.Active = true;
}
