namespace EmberWilds;

// Decides who is drawn in front of whom
public partial class V_GameingMainService
{
    protected override void LateUpdate() => sortAllLiveObj();

    /// <summary>
    /// Gives everything that lives its drawing order, by the height at which it stands.
    /// Walls and props get their order from the map.
    /// </summary>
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
