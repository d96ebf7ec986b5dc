/*
 * Passes a call of reset straight on to NotBuilt.Yet.
 */
namespace EmberWilds;

public partial class GroupBuildReset
{
    public void reset() => NotBuilt.Yet();
}
