namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    public Grid UI_MINI_Btn_Grid;

    /// <summary>Each button is shown only while it has something for the player.</summary>
    public ref Grid NewsKeys => ref UI_MINI_Btn_Grid;
}
