namespace EmberWilds;

// The bag window, as the models refresh it
public partial class V_Gameing_UI_Root
{
    public List<UI_BagItem> uiBagItemList = [];

    /// <summary>The cell of the item that was last used from the bag: it shows the wait for the next.</summary>
    public UI_BagItem? curBagUseItemJs;
    public SceneObject uiBagObj,
        btnBarPoint,
        btnBarBg;
    public V_Gameing_UI_Pass_Sys v_gameing_ui_pass_sys;
    public V_Core_Sys_UI v_Core_Sys_UI;

    /// <summary>Makes a cell after <paramref name="lastBagItemJs"/>, or first when there is none.</summary>
    public void addItemPrefabToGrid(
        CollectObj collectObj,
        bool isRefresh,
        UI_BagItem? lastBagItemJs,
        bool isAddFirst
    ) => NotBuilt.Yet();

    public void addEquipPrefabToGrid(CollectObj item, UI_BagItem? lastEquipItemJs) => NotBuilt.Yet();

    public void delItemFromBag(SceneObject? obj, UI_BagItem? bagItemJs) => NotBuilt.Yet();

    public void updateOneBagView(string key) => NotBuilt.Yet();

    public void updateBagCount(bool isUpdate) => NotBuilt.Yet();

    public void updateBagNow() => NotBuilt.Yet();

    public void updatePlayerInfo() => NotBuilt.Yet();

    public void showEquipNewIcon(int equipType) => NotBuilt.Yet();

    public void RefreshOpenBagCells(string itemKey)
    {
        if (!uiBagObj.Active)
            return;
        foreach (var cell in uiBagItemList.Where(c => c.collectObj.data_key == itemKey))
            cell.updateInfo();
    }

    public void closeBag(SceneObject? button, bool isDeadClose) => NotBuilt.Yet();

    public void bagOpenBtnClick(SceneObject? btn) => NotBuilt.Yet();
}
