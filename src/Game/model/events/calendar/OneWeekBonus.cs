namespace EmberWilds;

/// <summary>A week of daily rewards for those who buy its cards.</summary>
public partial class OneWeekBonus
{
    /// <summary>Which of the weekly cards, as its rows in the tables are grouped.</summary>
    public int group;

    /// <summary>Midnight of the first day.</summary>
    public string startTime;

    /// <summary>What each of the seven days pays.</summary>
    public List<WeekBonusRewardObj> rewardList = [];

    /// <summary>1 on the first day; it goes on after the seventh.</summary>
    public int curDay;

    /// <summary>"1" once the advanced card was bought.</summary>
    public string hasGold;

    /// <summary><see cref="Noted.Yes"/> once it was bought.</summary>
    public ref string AdvancedCard => ref hasGold;

    /// <summary>"1" once the ordinary card was bought.</summary>
    public string hasCoin;

    /// <summary><see cref="Noted.Yes"/> once it was bought.</summary>
    public ref string OrdinaryCard => ref hasCoin;

    public OneWeekBonus(int group, string startTime, string advancedCard, string ordinaryCard) =>
        (this.group, this.startTime, AdvancedCard, OrdinaryCard) = (
            group,
            startTime,
            advancedCard,
            ordinaryCard
        );

    /// <summary>Counts the days since the track began, from 1. It begins when the player first looks at it.</summary>
    public void clacCurDay(DateTime time) => curDay = (time - ClacUtil.strToTime(startTime)).Days + 1;

    public string Written() =>
        $"{group},{startTime},{AdvancedCard},{OrdinaryCard},{string.Join('#', rewardList.Select(day => $"{day.OrdinaryTaken}_{day.AdvancedTaken}"))}";
}
