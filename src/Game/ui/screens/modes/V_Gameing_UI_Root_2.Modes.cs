namespace EmberWilds;

// Entries of the challenge modes
public partial class V_Gameing_UI_Root_2
{
    /// <summary>The abyss has been swept since the game began: the sign at its gate calls him no more.</summary>
    public bool is_rush_deep_hole_1000_repair_ing;
}
