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

    /// <summary>Without this call the object would be sorted again as soon as the player comes near.</summary>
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
