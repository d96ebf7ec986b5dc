/*
 * Answers openBreakEq with nothing but a call to NotBuilt.Yet.
 */
namespace EmberWilds;

/// <summary>Equipment break.</summary>
public partial class V_Eq_Break_UI : Component
{
    public void openBreakEq() => NotBuilt.Yet();
}
