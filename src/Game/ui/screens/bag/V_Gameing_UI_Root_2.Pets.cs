namespace EmberWilds;

// Pets and the store room
public partial class V_Gameing_UI_Root_2
{
    public SceneObject uiPetListMain;

    /// <summary><paramref name="idx"/>: 1 is the first.</summary>
    public void petRarityClick(int idx) => NotBuilt.Yet();

    public void openPetList(int type) => NotBuilt.Yet();

    public void updatePetList(bool isShowFirst, bool isReloadGrid) => NotBuilt.Yet();

    public void openStoreRoomClick() => NotBuilt.Yet();
}
