namespace EmberWilds;

// Buildings check at intervals how far away the player is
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

    /// <summary>
    /// Stops the check of the player's distance, which would sort the object again as soon as the player comes near.
    /// </summary>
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
