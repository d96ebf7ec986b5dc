/*
 * Switches the bag between its tabs: bagTabClick records the tab, lights it and filters the cells,
 * while bagTabUpdate only lights it.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    [Count(5)]
    public SceneObject[] TAB_ARR,
        TAB_CHOOSE_ARR;

    /// <summary>
    /// The tab last clicked, to which bagSortNow returns. It can differ from _litBagTab, since
    /// updateBagNow lights the tab for all items and leaves this field alone.
    /// </summary>
    public int curOpenBagTabIdx = BagRules.AllTab;

    /// <summary>The lit tab.</summary>
    private int _litBagTab = BagRules.AllTab;

    private TabBar BagTabs => new(TAB_ARR, TAB_CHOOSE_ARR) { List = bagGrid };

    public void bagTabClick(int tab)
    {
        curOpenBagTabIdx = tab;
        bagTabUpdate(tab);
        BagCells.Filter(cell => BagRules.IsOnTab(tab, cell.Item.Record.type));
    }

    public void bagTabUpdate(int tab) => BagTabs.Show(_litBagTab = tab);

    public void bagSortNow(SceneObject? btn)
    {
        if (!IsPastWindowChange)
            return;
        timeCanOpenWindow = Clock.RealNow + WindowGuardSeconds;
        Audio_Util.Play("ui_open_bag");
        Registry.Player.Bag.sortAllItem();
        World.Interface.FadeToOtherRows(bagGrid);
        updateBagGrid();
        bagTabClick(curOpenBagTabIdx);
        Announce.Toast("整理完成", seconds: 1);
    }
}
