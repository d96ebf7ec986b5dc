namespace EmberWilds;

/// <summary>Core window.</summary>
public partial class V_Core_Sys_UI : Component
{
    public void addItemPrefabToGrid(CollectObj collectObj, bool isRefresh) => NotBuilt.Yet();
}
