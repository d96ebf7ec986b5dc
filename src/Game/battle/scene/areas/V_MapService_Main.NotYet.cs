/*
 * Passes a call of initRelivePoint on to NotBuilt.Yet, whatever isFirst says.
 */
namespace EmberWilds;

public partial class V_MapService_Main
{
    public void initRelivePoint(bool isFirst) => NotBuilt.Yet();
}
