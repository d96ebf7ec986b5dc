namespace EmberWilds;

/// <summary>Gifts that come with purchases during some hours, and a count of the coins spent meanwhile.</summary>
public partial class GiftForChargeListObj
{
    public List<GiftForChargeObj> allGiftForChargeList = [];
    public DateTime endTime;

    /// <summary>Server day on which the last offer began.</summary>
    public int lastDay;

    /// <summary>1 once the first and the second gift of coins were taken.</summary>
    public int hasBuyOne, hasBuyTwo;
    public int coinUseCount;
    public bool isFireIng;

    public void loadData() => NotBuilt.Yet();
    public void checkGiftForChargeRefresh(bool isInit) => NotBuilt.Yet();
    public void fireNow(int tipDay) => NotBuilt.Yet();
    public void addCostCoint(int addCoin) => NotBuilt.Yet();
    public void check_gift_for_charge_quest_pro(string charge_key) => NotBuilt.Yet();
}
