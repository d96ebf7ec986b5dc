namespace EmberWilds;

// What an item's card leads to
public partial class V_Rock_Sys_UI
{
    public void openRockEpic(CollectObj item) => NotBuilt.Yet();

    public void curBagItemRockClick(int idx) => NotBuilt.Yet();

    public void RockLevelUpCloseBtnClick(SceneObject? btn) => NotBuilt.Yet();
}
