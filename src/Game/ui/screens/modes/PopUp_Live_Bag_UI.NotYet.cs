namespace EmberWilds;

// What using an item asks of the survival bag
public partial class PopUp_Live_Bag_UI
{
    public static UIInfoData UIInfo() => NotBuilt.Yet<UIInfoData>();

    public void bagSortNow(SceneObject? btn) => NotBuilt.Yet();

    public void updatePlayerInfo() => NotBuilt.Yet();

    public void delItemFromBag(SceneObject? obj, UI_BagItem? bagItemJs) => NotBuilt.Yet();

    public void updateBagItemNewIcon() => NotBuilt.Yet();
}
