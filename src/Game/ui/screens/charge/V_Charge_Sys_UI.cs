namespace EmberWilds;

/// <summary>Charge window.</summary>
public partial class V_Charge_Sys_UI : Component
{
    /// <summary>Asks the server about the next purchase while a paying window is open.</summary>
    public void checkChargeOver() => NotBuilt.Yet();

    public void checkShowAlert() => NotBuilt.Yet();

    public void openCharge(SceneObject? button) => NotBuilt.Yet();

    public void openTabBg4() => NotBuilt.Yet();

    public void chargeByOhter105(int price, int func, string subFunc) => NotBuilt.Yet();
}
