namespace EmberWilds;

// Small buttons beside the bag's button: for free talent points, new mail and achievements that bring a reward
public partial class V_Gameing_UI_Root_2
{
    public Grid UI_MINI_Btn_Grid;

    /// <summary>The small buttons beside the bag's button. Each is shown only while it has something for the player.</summary>
    public ref Grid NewsKeys => ref UI_MINI_Btn_Grid;
}
