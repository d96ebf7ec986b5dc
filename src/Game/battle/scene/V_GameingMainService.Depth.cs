namespace EmberWilds;

public partial class V_GameingMainService
{
    protected override void LateUpdate() => sortAllLiveObj();

    /// <summary>Gives actors, buildings and props their drawing order, by the height at which they stand.</summary>
    public void sortAllLiveObj()
    {
        var all = Registry.DepthSorted;
        for (int i = all.Count - 1; i >= 0; i--)
        {
            var live = all[i];
            if (!live.Object.ActiveInHierarchy)
                live.StopBeingSorted();
            else if (live.SortsByItsFeet)
                Util.updateOrderBySort(live, GroundLine.OrderAt(live.SortY));
        }
    }
}
