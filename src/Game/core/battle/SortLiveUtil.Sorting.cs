/*
 * Checks at intervals whether a standing object is close enough to the player to be sorted by
 * depth, and adds or removes it accordingly.
 */
namespace EmberWilds;

public partial class SortLiveUtil
{
    public IEnumerator<float> startCheckSort()
    {
        // Has no end of its own; stopCheckSort must end it.
        while (true)
        {
            checkInOrder();
            yield return checkWaitTime;
        }
    }

    public void stopCheckSort() => World.Routines.StopAll(this);

    public void checkInOrder()
    {
        if (Registry.IsPlayerDead || !isInit || !StandsStill)
            return;
        float reach = Registry.IsDriving ? ReachInCar : sortCheckDistance;
        if (Util.DistanceToPlayer(Position) <= reach)
            addMyToAllList();
        else
            StopBeingSorted();
    }
}
