/*
 * Passes both calls to NotBuilt.Yet and changes no state itself.
 */
namespace EmberWilds;

public partial class V_Follower
{
    public void disableAi() => NotBuilt.Yet();

    public void StartFollower() => NotBuilt.Yet();
}
