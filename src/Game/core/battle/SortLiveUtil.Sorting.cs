namespace EmberWilds;

// Buildings look now and then how far the player is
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

    /// <summary>It no longer looks how far the player is, which would take it into the order again.</summary>
    public void stopCheckSort() => World.Routines.StopAll(this);

    /// <summary>Sorts what stands still while the player is near.</summary>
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
