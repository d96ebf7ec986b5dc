namespace EmberWilds;

// The items behind the three quick-use buttons
public partial class PlayerObj
{
    public void updateQItem() => NotBuilt.Yet();
    public void updateFoodItem() => NotBuilt.Yet();
    public void updateWaterItem() => NotBuilt.Yet();
    public void initQItemView() => NotBuilt.Yet();
    public void initFoodItemView() => NotBuilt.Yet();
    public void initWaterItemView() => NotBuilt.Yet();
    public void checkQByAddItem(CollectObj item) => NotBuilt.Yet();
    public void checkFoodByAddItem(CollectObj item) => NotBuilt.Yet();
    public void checkWaterByAddItem(CollectObj item) => NotBuilt.Yet();
}
