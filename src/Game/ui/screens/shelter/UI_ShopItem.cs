namespace EmberWilds;

/// <summary>Row of a list: camp, trip and box shops.</summary>
public partial class UI_ShopItem : Component
{
    public void buyNow() => NotBuilt.Yet();
}
