namespace EmberWilds;

/// <summary>The supplies that a whole server signs up for, on each of its first eight days.</summary>
public partial class WholeSupplieListObj
{
    public List<WholeSupplieObj> wholeSupplies = [];

    public WholeSupplieObj GetCurSupplieObj() => NotBuilt.Yet<WholeSupplieObj>();
    public WholeSupplieObj createSupplieObj() => NotBuilt.Yet<WholeSupplieObj>();
    public WholeSupplieObj? GetSupplieObj(string key) => NotBuilt.Yet<WholeSupplieObj?>();
    public WholeSupplieObj? haveNoReceiveLast(WholeSupplieObj obj) => NotBuilt.Yet<WholeSupplieObj?>();
    public void sendLastReward(WholeSupplieObj obj) => NotBuilt.Yet();
    public string getKeyByTime(DateTime time) => NotBuilt.Yet<string>();
    public DateTime getTimeByKey(string key) => NotBuilt.Yet<DateTime>();
    public CollectObj getItemByIndex(WholeSupplieObj obj, int index) => NotBuilt.Yet<CollectObj>();
}
