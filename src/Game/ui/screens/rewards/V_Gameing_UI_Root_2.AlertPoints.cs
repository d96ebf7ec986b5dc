namespace EmberWilds;

// The red dots on the buttons that lead to the collection book and to the titles
public partial class V_Gameing_UI_Root_2
{
    /// <summary>The red dot on the button that leads to the collection book.</summary>
    public SceneObject ui_honor_btn_alert_point;

    /// <summary>The red dot on the button that leads to the titles.</summary>
    public SceneObject titleSysBtnAlertPoint;

    /// <summary>
    /// Marks the button that leads to the collection book, since the player can light an entry there. Each lit entry
    /// gives him a bonus.
    /// </summary>
    public void MarkHonorButton() => ui_honor_btn_alert_point.Active = true;

    /// <summary>Marks the button that leads to the titles, since the player has earned one.</summary>
    public void MarkTitleButton() => titleSysBtnAlertPoint.Active = true;
}
