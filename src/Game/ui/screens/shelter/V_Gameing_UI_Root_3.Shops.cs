namespace EmberWilds;

// Camp shop and travelling merchant
public partial class V_Gameing_UI_Root_3
{
    public void updateShopMoneyCount(int type) => NotBuilt.Yet();

    public void initShop() => NotBuilt.Yet();

    public void initTripShop() => NotBuilt.Yet();
}
