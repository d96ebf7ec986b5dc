namespace EmberWilds;

/// <summary>The week cards.</summary>
public partial class V_Week_Bonus_UI : Component
{
    /// <summary>In the pet list, and in the pets' break.</summary>
    public SceneObject pet_week_btn,
        pet_break_btn;

    public void buyPassNow() => NotBuilt.Yet();

    public void checkShowBtn(int type) => NotBuilt.Yet();

    public void pet_break_btn_click(SceneObject? btn) => NotBuilt.Yet();

    public void pet_week_btn_click(SceneObject? btn) => NotBuilt.Yet();
}
