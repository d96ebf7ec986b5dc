namespace EmberWilds;

/// <summary>A day of a weekly card with its ordinary and its advanced reward.</summary>
public partial class WeekBonusRewardObj
{
    public GDEWeekBonusRootData baseData;
    public CollectObj? item1, item2;
    public int hasGet1, hasGet2;

    public WeekBonusRewardObj(int group, int dayNum, int hasGet1, int hasGet2) => (this.hasGet1, this.hasGet2) = (hasGet1, hasGet2);

    public void refreshItem() => NotBuilt.Yet();
}
