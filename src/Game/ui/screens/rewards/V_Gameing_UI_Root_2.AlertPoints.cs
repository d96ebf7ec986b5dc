/*
 * Lights the dots on two buttons: the honour dot goes through the HUD, the title dot is switched
 * on directly.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    public SceneObject ui_honor_btn_alert_point;

    public SceneObject titleSysBtnAlertPoint;

    /// <summary>
    /// Without a HUD this does nothing.
    /// </summary>
    public void MarkHonorButton() => Registry.Hud?.ShowNews(ui_honor_btn_alert_point);

    public void MarkTitleButton() => titleSysBtnAlertPoint.Active = true;
}
