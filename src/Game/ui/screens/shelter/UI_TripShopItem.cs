namespace EmberWilds;

/// <summary>Row of a list: camp, trip and box shops.</summary>
public partial class UI_TripShopItem : Component
{
    public void buyNow() => NotBuilt.Yet();
}
