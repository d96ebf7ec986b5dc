/*
 * Takes an item for the bag's grid, but only calls NotBuilt.Yet.
 */
namespace EmberWilds;

public partial class PopUp_Live_Bag_UI
{
    public void addItemPrefabToGrid(
        CollectObj collectObj,
        bool isRefresh,
        UI_BagItem? lastBagItemJs,
        bool isAddFirst
    ) => NotBuilt.Yet();
}
