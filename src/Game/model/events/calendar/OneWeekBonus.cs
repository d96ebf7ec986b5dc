namespace EmberWilds;

/// <summary>The rewards of one theme's week cards.</summary>
public partial class OneWeekBonus
{
    /// <summary>The number of the theme, by which the records of its days are found.</summary>
    public int group;

    /// <summary>The midnight at which the cards' seven days began.</summary>
    public string startTime;

    public List<WeekBonusRewardObj> rewardList = [];

    /// <summary>Which of the cards' days it is, from 1.</summary>
    public int curDay;

    /// <summary><see cref="Noted.Yes"/> once the advanced card was bought.</summary>
    public string hasGold;

    /// <inheritdoc cref="hasGold"/>
    public ref string AdvancedCard => ref hasGold;

    /// <summary><see cref="Noted.Yes"/> once the ordinary card was bought.</summary>
    public string hasCoin;

    /// <inheritdoc cref="hasCoin"/>
    public ref string OrdinaryCard => ref hasCoin;

    public OneWeekBonus(int group, string startTime, string advancedCard, string ordinaryCard) =>
        (this.group, this.startTime, AdvancedCard, OrdinaryCard) = (
            group,
            startTime,
            advancedCard,
            ordinaryCard
        );

    public void clacCurDay(DateTime time) => curDay = (time - ClacUtil.strToTime(startTime)).Days + 1;

    public string Written() =>
        $"{group},{startTime},{AdvancedCard},{OrdinaryCard},{string.Join('#', rewardList.Select(day => $"{day.OrdinaryTaken}_{day.AdvancedTaken}"))}";
}
