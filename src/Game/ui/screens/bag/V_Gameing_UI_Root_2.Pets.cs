namespace EmberWilds;

// Pets and the store room
public partial class V_Gameing_UI_Root_2
{
    public SceneObject uiPetListMain;

    /// <summary><paramref name="idx"/>: 1 is the first.</summary>
    public void petRarityClick(int idx) => NotBuilt.Yet();

    public void openPetList(int type) => NotBuilt.Yet();

    public void updatePetList(bool isShowFirst, bool isReloadGrid) => NotBuilt.Yet();

    public void RefreshOpenPetList()
    {
        if (uiPetListMain.Active)
            updatePetList(false, true);
    }

    /// <summary>The first pet makes its button appear in the menu bar.</summary>
    public void ShowPetButton()
    {
        if (UI_PET_BTN.Object.Parent is not { Active: false } place || MyGameGolbal.vGameingUIRoot is not { } hud)
            return;
        place.Active = true;
        UI_PET_BTN_NEW_ICON.Active = true;
        hud.MarkMenuBar();
        hud.ArrangeMenuBar();
    }

    public void openDeadFllowerAlert() => NotBuilt.Yet();

    public void openPetBtnClick(SceneObject? btn) => NotBuilt.Yet();
}
