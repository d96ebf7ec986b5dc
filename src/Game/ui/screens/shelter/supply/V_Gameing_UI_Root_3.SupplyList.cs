/*
 * Builds the rows of the supply list and keeps rows, bars and boards in step with the save.
 * refreshSupplyList makes a row for each item of each need, of all tabs at once; the tabs then
 * filter them. After a piece is handed in, ShowHandIn redraws the lot.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public List<UI_SupplyItem> uiSupplyItemJsList = [];

    [Count(3)]
    public SupplyBoard[] supplyBoards;

    [Count(SupplyGroup.MostNeeds)]
    public SupplyBar[] supplyProcessArr;
    public Grid supplyGrid;

    private RowList<UI_SupplyItem> SupplyRows =>
        field ??= new(supplyItemPb, supplyGrid, uiSupplyItemJsList) { Empty = supplyNothing };

    public void refreshSupplyList()
    {
        // The sort is stable and puts true first, so water leads and the other needs keep their
        // order.
        var waterFirst = SupplyNeed.Current.OrderByDescending(need => need.Keys == Consts.supplyWaterDict);
        SupplyRows.Fill(
            waterFirst.SelectMany(need => need.Keys, (need, key) => (Key: key, need.Tab)),
            (row, item) => row.init(item.Key, item.Tab)
        );
    }

    public void updateSupplyInfoPro(int groupType)
    {
        SupplyBar.Show(supplyProcessArr, groupType);
        // Rows hidden by the tab's filter are passed over, so the filter must be set before this
        // runs.
        foreach (var row in uiSupplyItemJsList.Where(row => row.Object.Active))
            row.updateInfo();
        // Needs of the other group don't count here; the hint appears once this group's are all
        // met.
        supplyCloseHint.Active =
            ShelterUpgrade.IsGuided
            && SupplyNeed.Current.TrueForAll(need => need.Group != groupType || need.IsMet);
    }

    public void ShowHandIn(SupplyNeed need, Image item)
    {
        updateSupplyInfoPro(need.Group);
        SupplyBoard.Show(supplyBoards, need.Tab);
        Cheer.Absorb([item], supplyProcessArr[need.Slot].icon);
    }
}
