namespace EmberWilds;

/// <summary>A day of a weekly card with its ordinary and its advanced reward.</summary>
public partial class WeekBonusRewardObj
{
    public GDEWeekBonusRootData baseData;

    public ref GDEWeekBonusRootData Record => ref baseData;
    public CollectObj? item1,
        item2;

    /// <summary>1 once the ordinary reward was taken.</summary>
    public int hasGet1;

    /// <summary>1 once the advanced reward was taken.</summary>
    public int hasGet2;

    public WeekBonusRewardObj(int group, int dayNum, int claimed1, int claimed2)
    {
        baseData = GdeRootUtil.Needed<GDEWeekBonusRootData>($"week_bonus_{group}_{dayNum}");
        (this.hasGet1, this.hasGet2) = (claimed1, claimed2);
        refreshItem();
    }

    public void refreshItem()
    {
        item1 = EventRewards.Read(Record.reward1);
        item2 = EventRewards.Read(Record.reward2);
    }
}
