using Engine;

namespace EmberWilds;

// What is said about an item, and the bag's calls for other windows
public partial class V_Gameing_UI_Root
{
    public void showItemInfo(CollectObj item, string? leftKey, UI_BagItem? uiBagItemJs, int showType) => NotBuilt.Yet();

    public void showBaseItemInfo(CollectObj collectObj, int showType, bool isShowMask) => NotBuilt.Yet();

    public void closeBaseItemInfo(SceneObject? btn) => NotBuilt.Yet();

    public void showEquipP(CollectObj collectObj, GDEItemRootData? itemBaseData, int infoType, bool isEquip) =>
        NotBuilt.Yet();

    public void showBaseP(int valueType, float value, Label label) => NotBuilt.Yet();

    public void checkLongToScroll(Label label) => NotBuilt.Yet();

    public string valTxt(int valueType, float val) =>
        valueType switch
        {
            1 => $"{MathF.Floor(val)}",
            2 => $"{val * 100:0.#}",
            _ => "",
        };

    public bool useOneBagItem(CollectObj? collectObj, UI_BagItem? bagItemJs, bool isNoBagUse)
    {
        NotBuilt.Yet();
        return false;
    }

    public void updateOneItemCountInBagByLk(string lk) => NotBuilt.Yet();

    public void updateBagItemNewIcon() => NotBuilt.Yet();

    public void closeEquipNewIcon() => NotBuilt.Yet();
}
