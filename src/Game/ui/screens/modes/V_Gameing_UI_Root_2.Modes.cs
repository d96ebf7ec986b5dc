namespace EmberWilds;

// Entries of the challenge modes
public partial class V_Gameing_UI_Root_2
{
    /// <summary>The abyss is being swept: meanwhile the sign at its gate doesn't call him.</summary>
    public bool is_rush_deep_hole_1000_repair_ing;

    /// <inheritdoc cref="is_rush_deep_hole_1000_repair_ing"/>
    public ref bool IsAbyssBeingSwept => ref is_rush_deep_hole_1000_repair_ing;
}
