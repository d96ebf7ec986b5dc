namespace EmberWilds;

// Entries of the challenge modes
public partial class V_Gameing_UI_Root_2
{
    public bool is_rush_deep_hole_1000_repair_ing;
}
