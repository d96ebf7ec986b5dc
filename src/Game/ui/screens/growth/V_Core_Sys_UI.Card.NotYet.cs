namespace EmberWilds;

// What an item's card leads to
public partial class V_Core_Sys_UI
{
    public SceneObject? uiCoreMain;

    /// <summary>In the bag.</summary>
    public SceneObject coreBtnForPlayer,
        coreBtnForPlayerAlertPoint;

    public void coreListCloseClick(SceneObject? btn) => NotBuilt.Yet();

    public void openBreakCore() => NotBuilt.Yet();
}
