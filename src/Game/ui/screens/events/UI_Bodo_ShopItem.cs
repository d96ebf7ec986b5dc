namespace EmberWilds;

/// <summary>Row of a list: nPC-shop and rescue-shop rows.</summary>
public partial class UI_Bodo_ShopItem : Component
{
    public void buyNow() => NotBuilt.Yet();
}
