namespace EmberWilds;

/// <summary>Window of the guild's shop.</summary>
public partial class V_Guild_Shop_UI : Component
{
    public void openGuildShop(SceneObject? btn) => NotBuilt.Yet();

    public void updateByCharge() => NotBuilt.Yet();

    public void updateShopMoneyCount() => NotBuilt.Yet();

    public void refreshNow() => NotBuilt.Yet();
}
