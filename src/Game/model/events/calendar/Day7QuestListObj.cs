namespace EmberWilds;

/// <summary>The event of a new server's first fourteen days: two weeks, each with quests, a shop and rewards for a score.</summary>
public partial class Day7QuestListObj
{
    public const int DaysOfWeek = 7,
        QuestsOfGroup = 10;

    public const int FirstWeek = 1,
        SecondWeek = 2;

    public List<Day7QuestObj> allDay7QuestList = [];

    public int day7_rank_reward_has_get,
        day14_rank_reward_has_get;

    public int day7_over_to_day14;

    public int day7RankLikeCount;

    public ref int LikesLeft => ref day7RankLikeCount;

    /// <summary>The week that is shown: <see cref="FirstWeek"/> or <see cref="SecondWeek"/>.</summary>
    public int isFirst7Day = FirstWeek;

    /// <inheritdoc cref="isFirst7Day"/>
    public ref int Week => ref isFirst7Day;

    public bool hasOver;

    private bool IsFirstWeek => Week == FirstWeek;

    public int GroupsOfDay => IsFirstWeek ? 4 : 3;
    private int QuestsOfDay => GroupsOfDay * QuestsOfGroup;

    private string Family => IsFirstWeek ? "day7_" : "day14_";

    public Day7QuestListObj()
    {
        initDay7StatusInfo();
        TurnWeek();
        AskForSecondWeeksPlace();
        loadAllData();
    }

    /// <summary>
    /// Asks the server for the player's final place once the second week is over. Call this at every login and whenever
    /// the player comes home.
    /// </summary>
    public void AskForSecondWeeksPlace()
    {
        if (Registry.ServerDay > 2 * DaysOfWeek && day14_rank_reward_has_get == 0)
            MyHttpUtil.getRank(SettleSecondWeek, "new_server_score_2", places: 1);
    }

    public void BeginDay()
    {
        if (TurnWeek() || Registry.ServerDay > 2 * DaysOfWeek)
            loadAllData();
    }

    /// <summary>Ends the first week once its seven days are over. Returns whether it did so now.</summary>
    private bool TurnWeek()
    {
        if (Registry.ServerDay <= DaysOfWeek || day7_over_to_day14 != 0)
            return false;
        SaveUtil.AllOrNothing(() =>
        {
            day7_over_to_day14 = 1;
            SaveStatus();
            ServerWeek.First.MailForgotten(SavedScoreClaims(), SavedQuests(FirstWeek));
            SaveUtil.clearDay7About();
        });
        return true;
    }

    public void initDay7StatusInfo()
    {
        var saved = new SavedRecord("seven-day event", SaveUtil.LoadDay7StatusInfo());
        (day7_rank_reward_has_get, day7_over_to_day14) = (saved.Amount(0), saved.Amount(1));
        (day14_rank_reward_has_get, LikesLeft) = (saved.Amount(2), saved.Amount(3));
    }

    public void SaveStatus() =>
        SaveUtil.saveDay7StatusInfo(
            day7_rank_reward_has_get,
            day7_over_to_day14,
            day14_rank_reward_has_get,
            LikesLeft
        );

    public void loadAllData()
    {
        hasOver = Registry.ServerDay > 2 * DaysOfWeek;
        if (hasOver)
            return;
        // If the clock is set back, the first week stays over: its records are gone
        Week = Registry.ServerDay <= DaysOfWeek && day7_over_to_day14 == 0 ? FirstWeek : SecondWeek;
        if (IsFirstWeek)
            loadChargeData();
        else
            allDay7ChargeList.Clear();
        loadQuestData();
        loadShopData();
        loadScoreRewardData();
    }

    /// <summary>
    /// Returns the saved quests of a week. If nothing was saved, the list is empty, since new quests would reward
    /// levels that the player had reached before.
    /// </summary>
    private List<Day7QuestObj> SavedQuests(int week)
    {
        if (SaveUtil.loadDay7QuestAbout() == "")
            return [];
        if (Week != week || allDay7QuestList.Count == 0)
        {
            Week = week;
            loadQuestData();
        }
        return allDay7QuestList;
    }

    public void loadQuestData()
    {
        allDay7QuestList.Clear();
        var saved = new SavedRecord("quests of the seven-day event", SaveUtil.loadDay7QuestAbout());
        int firstDay = IsFirstWeek ? 1 : 1 + DaysOfWeek;
        for (int day = 0; day < DaysOfWeek; day++)
        {
            for (int group = 0; group < GroupsOfDay; group++)
            {
                var entries = saved.Group(day, separator: '#').Group(group, separator: '@');
                for (int i = 0; i < QuestsOfGroup; i++)
                {
                    var row = GdeRootUtil.Needed<GDEQuestRootData>(
                        $"{Family}{firstDay + day}_{group + 1}_{i + 1}"
                    );
                    var entry = entries.Group(i, separator: '_');
                    allDay7QuestList.Add(
                        new Day7QuestObj(row, curProgress: entry.Amount(0), rewardTaken: entry.Amount(1))
                    );
                }
            }
        }
    }

    /// <param name="day">The day of the week, from 1 to 7 in both weeks.</param>
    public IEnumerable<Day7QuestObj> QuestsOf(int day, int group) =>
        allDay7QuestList.Skip((day - 1) * QuestsOfDay + (group - 1) * QuestsOfGroup).Take(QuestsOfGroup);
}
