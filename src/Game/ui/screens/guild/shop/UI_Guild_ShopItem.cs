namespace EmberWilds;

/// <summary>Row of a list: guild contribution shop.</summary>
public partial class UI_Guild_ShopItem : Component
{
    public void buyNow() => NotBuilt.Yet();
}
