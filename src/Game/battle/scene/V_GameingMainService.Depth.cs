namespace EmberWilds;

public partial class V_GameingMainService
{
    protected override void LateUpdate() => sortAllLiveObj();

    /// <summary>
    /// Gives every actor, and every building and prop near the player, its drawing order, by the height at which it
    /// stands.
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
