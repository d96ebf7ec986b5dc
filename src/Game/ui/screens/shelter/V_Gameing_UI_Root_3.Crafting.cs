namespace EmberWilds;

// Crafting bench and weapon maker
public partial class V_Gameing_UI_Root_3
{
    /// <summary>Its key in the HUD's bar, which is shown and hidden with its parent; the card of a recipe.</summary>
    public SceneObject btnM,
        makeInfoMain;

    public void addMakePrefabToGrid(GDEMakeItemRootData rule, int isNewGet) => NotBuilt.Yet();

    public void addNpcMakerPrefabToGrid(GDEMakeItemRootData rule, int isNewGet) => NotBuilt.Yet();

    public void openMakeNewIcon() => NotBuilt.Yet();

    public void initMake() => NotBuilt.Yet();

    public void makeCloseBtnClick(SceneObject? button) => NotBuilt.Yet();

    public void npcMakerCloseBtnClick(SceneObject? button) => NotBuilt.Yet();

    public void makeOpenBtnClick(SceneObject? btn) => NotBuilt.Yet();
}
