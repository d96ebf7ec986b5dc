namespace EmberWilds;

/// <summary>Turns what the server's events tell into items and rows.</summary>
public static class HolidayDataClass
{
    public static CollectObj GetCollect(HolidayItem item) => NotBuilt.Yet<CollectObj>();
    public static CollectObj GetCollect(BlessingItem item) => NotBuilt.Yet<CollectObj>();
    public static GDESellRootData GetRootData(BlessingRankRewardData data) => NotBuilt.Yet<GDESellRootData>();
}
