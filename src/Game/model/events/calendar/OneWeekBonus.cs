namespace EmberWilds;

/// <summary>A week of daily rewards for those who buy its cards.</summary>
public partial class OneWeekBonus
{
    /// <summary>Which of the weekly cards, as its rows in the tables are grouped.</summary>
    public int group;

    /// <summary>Midnight of the first day.</summary>
    public string startTime;
    public List<WeekBonusRewardObj> rewardList = [];

    /// <summary>1 on the first day; it goes on after the seventh.</summary>
    public int curDay;

    /// <summary>"1" once the advanced card was bought.</summary>
    public string hasGold;

    /// <summary>"1" once the ordinary card was bought.</summary>
    public string hasCoin;

    public OneWeekBonus(int group, string startTime, string hasGold, string hasCoin) =>
        (this.group, this.startTime, this.hasGold, this.hasCoin) = (group, startTime, hasGold, hasCoin);

    /// <summary>Counts the days since it was bought, from 1.</summary>
    public void clacCurDay(DateTime time) => curDay = (time - ClacUtil.strToTime(startTime)).Days + 1;

    public string Written() =>
        $"{group},{startTime},{hasGold},{hasCoin},{string.Join('#', rewardList.Select(day => $"{day.hasGet1}_{day.hasGet2}"))}";
}
