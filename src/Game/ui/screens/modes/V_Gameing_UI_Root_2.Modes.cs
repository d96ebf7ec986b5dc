namespace EmberWilds;

public partial class V_Gameing_UI_Root_2
{
    /// <summary>True while the report of a sweep of the abyss is being written, line by line.</summary>
    public bool is_rush_deep_hole_1000_repair_ing;

    /// <inheritdoc cref="is_rush_deep_hole_1000_repair_ing"/>
    public ref bool IsAbyssBeingSwept => ref is_rush_deep_hole_1000_repair_ing;
}
