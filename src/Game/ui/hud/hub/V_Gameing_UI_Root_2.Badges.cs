namespace EmberWilds;

// Small keys beside the bag's that come when something waits
public partial class V_Gameing_UI_Root_2
{
    public Grid UI_MINI_Btn_Grid;

    /// <summary>Small keys beside the bag's, each there only while something waits.</summary>
    public ref Grid NewsKeys => ref UI_MINI_Btn_Grid;
}
