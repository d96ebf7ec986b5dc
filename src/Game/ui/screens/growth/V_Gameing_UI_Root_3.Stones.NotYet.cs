/*
 * Each method only calls NotBuilt.Yet and passes on none of its arguments, so item, window type,
 * mode and rarity have no effect.
 */
namespace EmberWilds;

// The windows of accessories
public partial class V_Gameing_UI_Root_3
{
    private void WireStoneList() => NotBuilt.Yet();

    public void initStoneLevelUp() => NotBuilt.Yet();

    public void showStoneInfo(CollectObj item, int windowType) => NotBuilt.Yet();

    public void stoneLevelUpCloseBtnClick(SceneObject? btn) => NotBuilt.Yet();

    public void openStoneList(int mode, int rarity) => NotBuilt.Yet();
}
