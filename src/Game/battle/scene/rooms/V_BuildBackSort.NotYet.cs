/*
 * Holds the part of V_BuildBackSort whose reset goes straight to NotBuilt.Yet.
 */
namespace EmberWilds;

public partial class V_BuildBackSort
{
    public void reset() => NotBuilt.Yet();
}
