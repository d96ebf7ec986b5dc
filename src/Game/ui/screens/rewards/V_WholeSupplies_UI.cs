/*
 * Passes the button check and the end-time check to NotBuilt.Yet.
 */
namespace EmberWilds;

/// <summary>Server-wide supplies window.</summary>
public partial class V_WholeSupplies_UI : Component
{
    public void checkShowBtn() => NotBuilt.Yet();

    public void checkPoint(DateTime endTime) => NotBuilt.Yet();
}
