/*
 * Keeps the rows of one group of skins. addSkinListView replaces them all, while
 * refreshSkinListView redraws the existing ones and so keeps the choice.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    public Grid skinGrid;

    public List<UI_SkinItem> uiSkinItemJsList = [];

    private RowList<UI_SkinItem> SkinRows => field ??= new(skinItemPb, skinGrid, uiSkinItemJsList);

    public void addSkinListView(int skinGroup)
    {
        // Dropped before Clear, so that ChosenShelterSkin doesn't point at a removed row.
        RowList.ChooseNone(ref Registry.ChosenShelterSkin);
        SkinRows.Clear();
        Registry.Account.Skins.getSkinListByGroup(skinGroup).ForEach(addSkinItemPrefabToGrid);
        SkinRows.LayOut();
    }

    public void addSkinItemPrefabToGrid(SkinItemObj skin)
    {
        // Comes before init, which draws the lock at once.
        skin.checkUnLock();
        SkinRows.Add().init(skin);
    }

    public void refreshSkinListView() => uiSkinItemJsList.ForEach(row => row.updateInfo());
}
