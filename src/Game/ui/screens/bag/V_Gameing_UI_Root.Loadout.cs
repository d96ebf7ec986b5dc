/*
 * Groups the root window's entry points for opening the bag, opening a chooser by type, viewing a
 * choice by index and levelling up from the item info. Each one only calls NotBuilt.Yet(), so none
 * reads its arguments or changes the window's fields.
 */
namespace EmberWilds;

// Choosing what the player wears
public partial class V_Gameing_UI_Root
{
    public void checkOpenBag(bool isClick, bool mustOpen) => NotBuilt.Yet();

    public void openChooseAddBodyTool(int type) => NotBuilt.Yet();

    public void openChooseAddKit(int type) => NotBuilt.Yet();

    public void player_ji_jia_btn_click(SceneObject? button) => NotBuilt.Yet();

    public void playerJiJiaClick(int idx) => NotBuilt.Yet();

    public void playerEqClick(int idx) => NotBuilt.Yet();

    public void viewChooseeBodyToolInfo(int idx) => NotBuilt.Yet();

    public void viewChooseKitInfo(int idx) => NotBuilt.Yet();

    public void itemInfoLevelUpBodyToolBtnClick(SceneObject? button) => NotBuilt.Yet();

    public void itemInfoLevelUpKitBtnClick(SceneObject? button) => NotBuilt.Yet();
}
