/*
 * Gathers the root window's entry points for the player's sheet, the equipment list and the
 * choosers. Each method passes straight to NotBuilt.Yet() without reading its arguments or the
 * window's fields, so no order of calls arises among them here. The click handlers and the list
 * methods declare their button, object and neighbouring cell as nullable, so a caller may have
 * none to give.
 */
namespace EmberWilds;

// The player's sheet, its lists and its choosers
public partial class V_Gameing_UI_Root
{
    public void updatePlayerInfo() => NotBuilt.Yet();

    public void closePlayerInfoClick(SceneObject? btn) => NotBuilt.Yet();

    public void playerJiJiaClick(int idx) => NotBuilt.Yet();

    public void playerEqClick(int idx) => NotBuilt.Yet();

    public void curBagItemStoneClick(SceneObject? btn) => NotBuilt.Yet();

    public void curBagItemStoneClick_2(SceneObject? btn) => NotBuilt.Yet();

    public void curBagItemRockClick1(SceneObject? btn) => NotBuilt.Yet();

    public void curBagItemRockClick2(SceneObject? btn) => NotBuilt.Yet();

    public void curBagItemRockClick3(SceneObject? btn) => NotBuilt.Yet();

    public void openEquipListClickByFollorerChangeBtn(SceneObject? btn) => NotBuilt.Yet();

    public void addEquipPrefabToGrid(CollectObj item, UI_BagItem? lastEquipItemJs) => NotBuilt.Yet();

    public void delItemFromEquipList(SceneObject? obj, UI_BagItem? bagItemJs) => NotBuilt.Yet();

    public void updateEquipListNewIcon() => NotBuilt.Yet();

    public void openChooseAddBodyTool(int type) => NotBuilt.Yet();

    public void openChooseAddKit(int type) => NotBuilt.Yet();

    public void viewChooseeBodyToolInfo(int idx) => NotBuilt.Yet();

    public void viewChooseKitInfo(int idx) => NotBuilt.Yet();
}
