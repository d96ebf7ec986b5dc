namespace EmberWilds;

/// <summary>The weekly cards: a track of seven days for each group.</summary>
public partial class WeekBonusService
{
    public List<OneWeekBonus> allWeekBonusList = [];
    public OneWeekBonus? curOneWeekBonus;

    public void setOneWeekBonusByGroup(int group, DateTime time) => NotBuilt.Yet();
    public void saveWeekBonusAbout() => NotBuilt.Yet();
}
