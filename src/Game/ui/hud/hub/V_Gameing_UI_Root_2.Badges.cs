namespace EmberWilds;

// Small buttons beside the bag's button that appear when something waits
public partial class V_Gameing_UI_Root_2
{
    public Grid UI_MINI_Btn_Grid;

    /// <summary>The small buttons beside the bag's button. Each is shown only while something waits.</summary>
    public ref Grid NewsKeys => ref UI_MINI_Btn_Grid;
}
