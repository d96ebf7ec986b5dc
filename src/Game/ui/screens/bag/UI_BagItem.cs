/*
 * Keeps the item of one bag cell in collectObj, which the root window's RefreshOpenBagCells
 * compares by data_key to choose the cells it updates. The methods themselves only call
 * NotBuilt.Yet() and touch no field.
 */
namespace EmberWilds;

/// <summary>Row of a list: bag window.</summary>
public partial class UI_BagItem : Component
{
    public CollectObj collectObj;
    public SceneObject guide_for_shine;
    public Bar UI_CD;

    public void updateInfo() => NotBuilt.Yet();

    public void updateCountNum() => NotBuilt.Yet();

    public void checkShowNewIcon() => NotBuilt.Yet();

    public void showChooseBg() => NotBuilt.Yet();

    public void hideChooseBg() => NotBuilt.Yet();

    public bool useThisItem(bool isNoBagUse)
    {
        NotBuilt.Yet();
        return false;
    }

    public void resolveThisItem() => NotBuilt.Yet();
}
