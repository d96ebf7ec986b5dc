namespace EmberWilds;

/// <summary>Charge window.</summary>
public partial class V_Charge_Sys_UI : Component
{
    public void checkShowAlert() => NotBuilt.Yet();
    public void openCharge(SceneObject? button) => NotBuilt.Yet();
    public void openTabBg4() => NotBuilt.Yet();
}
