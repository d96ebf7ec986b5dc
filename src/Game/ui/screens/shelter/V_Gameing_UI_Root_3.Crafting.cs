namespace EmberWilds;

// Crafting bench and weapon maker
public partial class V_Gameing_UI_Root_3
{
    public void addMakePrefabToGrid(GDEMakeItemRootData rule, int isNewGet) => NotBuilt.Yet();

    public void addNpcMakerPrefabToGrid(GDEMakeItemRootData rule, int isNewGet) => NotBuilt.Yet();

    public void openMakeNewIcon() => NotBuilt.Yet();

    public void makeCloseBtnClick(SceneObject? button) => NotBuilt.Yet();

    public void npcMakerCloseBtnClick(SceneObject? button) => NotBuilt.Yet();
}
