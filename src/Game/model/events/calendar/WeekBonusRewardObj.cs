/*
 * One day of a week card's track: it looks up the row by group and day, reads an ordinary and an
 * advanced reward from it, and keeps whether each was taken.
 */
namespace EmberWilds;

public partial class WeekBonusRewardObj
{
    public GDEWeekBonusRootData baseData;

    public ref GDEWeekBonusRootData Record => ref baseData;

    public CollectObj? item1,
        item2;

    public int hasGet1;

    public ref int OrdinaryTaken => ref hasGet1;

    public int hasGet2;

    public ref int AdvancedTaken => ref hasGet2;

    public WeekBonusRewardObj(int group, int day, int ordinaryTaken, int advancedTaken)
    {
        // The row must be set before refreshItem, which reads both rewards from it.
        Record = GdeRootUtil.Needed<GDEWeekBonusRootData>($"week_bonus_{group}_{day}");
        (OrdinaryTaken, AdvancedTaken) = (ordinaryTaken, advancedTaken);
        refreshItem();
    }

    /// <summary>Makes the rewards anew, since gear depends on the player's level.</summary>
    public void refreshItem()
    {
        item1 = EventRewards.Read(Record.reward1);
        item2 = EventRewards.Read(Record.reward2);
    }
}
