namespace EmberWilds;

// What the cells of cores ask of their window
public partial class V_Core_Sys_UI
{
    public int curOpenCoreType;

    public void showCoreInfo(CollectObj item, int windowType) => NotBuilt.Yet();

    public void updateCoreListInfo() => NotBuilt.Yet();

    public void delItemFromCore(SceneObject? obj, UI_CoreItem? row) => NotBuilt.Yet();

    public void refreshCoreGrid() => NotBuilt.Yet();
}
