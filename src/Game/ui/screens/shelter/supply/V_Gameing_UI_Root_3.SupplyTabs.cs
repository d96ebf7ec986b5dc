/*
 * Switches between the four tabs of the supply window. initSupply wires the tabs and builds all
 * rows; from then on supplyTabClick only filters them and redraws the room below, the boards and
 * the bars. openSupply calls supplyTabClick directly, so opening the window plays no click and
 * leaves the hints on.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    /// <summary>What fills the room under the list.</summary>
    public SceneObject supplyStore,
        supplyPlaces;

    /// <summary>The tabs in the order of <see cref="SupplyTab"/>.</summary>
    [Count(4)]
    public SceneObject[] SUPPLY_TAB_ARR;

    [Count(4)]
    public SceneObject[] SUPPLY_TAB_CHOOSE_ARR;

    /// <summary>Only the shines of materials and ammunition are used.</summary>
    [Count(4)]
    public SceneObject[] SUPPLY_TAB_Guide_Shine;

    private TabBar SupplyTabs => new(SUPPLY_TAB_ARR, SUPPLY_TAB_CHOOSE_ARR) { List = supplyGrid };

    public void initSupply()
    {
        supply_close_btn.OnClick(supplyCloseBtnClick);
        SupplyTabs.Bind(tab =>
        {
            Audio_Util.Play("ui_click");
            supplyTabClick(tab);
            // The shines point to these two tabs, so both go out as soon as the player has found
            // either.
            if (tab is SupplyTab.Materials or SupplyTab.Ammunition)
                HintSupplyTabs(isHinted: false);
        });
        refreshSupplyList();
    }

    /// <param name="tab">A <see cref="SupplyTab"/>.</param>
    public void supplyTabClick(int tab)
    {
        SupplyTabs.Show(tab);
        // Must precede updateSupplyInfoPro, which refreshes only the rows that are visible.
        SupplyRows.Filter(row => row.supplyType == tab);
        // The store appears only for a tab with something to pile up; otherwise supplyPlaces fills
        // the room.
        supplyStore.Active =
            tab is SupplyTab.Materials or SupplyTab.Ammunition
            && SupplyNeed.Current.Exists(need => need.Tab == tab);
        supplyPlaces.Active = !supplyStore.Active;
        SupplyBoard.Show(supplyBoards, tab);
        updateSupplyInfoPro(SupplyTab.GroupOf(tab));
    }

    private void HintSupplyTabs(bool isHinted)
    {
        // Tabs count from 1 and the array from 0.
        SUPPLY_TAB_Guide_Shine[SupplyTab.Materials - 1].Active = isHinted;
        SUPPLY_TAB_Guide_Shine[SupplyTab.Ammunition - 1].Active = isHinted;
    }
}
