namespace EmberWilds;

/// <summary>Window of Bodo's shop.</summary>
public partial class V_Bodo_Shop_UI : Component
{
    public void readyOpenBodoShop() => NotBuilt.Yet();

    public void updateByCharge() => NotBuilt.Yet();

    public void updateShopMoneyCount() => NotBuilt.Yet();

    /// <summary>Does nothing while the window is closed.</summary>
    public void ShowRefreshCount(int count) => NotBuilt.Yet();

    public void refreshNow() => NotBuilt.Yet();
}
