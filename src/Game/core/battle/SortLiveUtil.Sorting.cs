namespace EmberWilds;

public partial class SortLiveUtil
{
    public IEnumerator<float> startCheckSort()
    {
        while (true)
        {
            checkInOrder();
            yield return checkWaitTime;
        }
    }

    /// <summary>Ends the check that sorts the object again as soon as the player comes near.</summary>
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
