namespace EmberWilds;

/// <summary>
/// The quests for places in a ranking of power, with the gold that is free each day. There is one board for the
/// player's own zone, and one for all zones.
/// </summary>
public abstract class PowerQuestBoard
{
    public static readonly PowerQuestBoard OfOwnZone = new OwnZone(),
        OfAllZones = new AllZones();

    /// <summary>The number of the board in the server's log: 1 for the player's own zone, 2 for all zones.</summary>
    public abstract int Kind { get; }

    /// <summary>The name by which the server knows the ranking.</summary>
    public abstract string Ranking { get; }

    /// <summary>The text about the player's place, with "{0}" in place of the number.</summary>
    public abstract string PlaceText { get; }

    /// <summary>The text that says that the quests can be claimed by now.</summary>
    public abstract string OpenedText { get; }

    /// <summary>The text that says how much gold all quests bring together.</summary>
    public abstract string Promise { get; }

    /// <summary>The gold that is free each day.</summary>
    public abstract int FreeGold { get; }
    public abstract List<PowerQuestObj> Quests { get; }
    public abstract DateTime Opens { get; }

    /// <summary>Whether today's free gold was taken.</summary>
    public abstract bool IsFreeTaken { get; set; }

    /// <summary>Saves which quests were claimed.</summary>
    public abstract void Save();

    public string Title => $"战力任务{Kind}";

    /// <summary>Whether the quests can be claimed by now.</summary>
    public bool IsOpen => Registry.LastServerTime >= Opens;

    /// <summary>The text that says how long it is until the quests can be claimed.</summary>
    public string Wait =>
        this == OfOwnZone
            ? ClacUtil.HoursAndMinutes(Opens, Registry.LastServerTime)
            : ClacUtil.DaysAndHours(Opens, Registry.LastServerTime);

    /// <summary>
    /// Notes which quests the player's place has reached. Before the quests open, no quest counts as reached.
    /// </summary>
    /// <param name="place">The player's place; 0 for none.</param>
    public void Mark(int place)
    {
        if (IsOpen)
            Quests.ForEach(quest => quest.EndIfDone(place));
    }

    /// <summary>Whether free gold or the reward of a quest waits.</summary>
    public bool HasNews(int place)
    {
        Mark(place);
        return !IsFreeTaken || (IsOpen && Quests.Exists(IsWaiting));
    }

    /// <summary>Returns the gold that the player would get if he still had this place when the quests open.</summary>
    public int Estimate(int place) =>
        place == 0 || place >= Quests[^1].Goal
            ? 0
            : Quests.Where(quest => quest.Goal >= place).Sum(quest => quest.reward_count);

    /// <summary>
    /// Returns the index of the quest to which the list scrolls: the first quest with a reward to claim, or, without
    /// any, the quest before the first claimed one. <see cref="Util.scroll"/> counts cells from 1, so one more row is
    /// seen above this quest.
    /// </summary>
    public int FirstOfInterest()
    {
        int waiting = Quests.FindIndex(startIndex: 1, IsWaiting);
        if (waiting > 0 || !IsOpen)
            return Math.Max(0, waiting);
        return Math.Max(0, Quests.FindIndex(quest => quest.RewardTaken == 1) - 1);
    }

    /// <summary>
    /// Whether the player has reached the place that the quest asks for, and hasn't taken the gold yet.
    /// </summary>
    public static bool IsWaiting(PowerQuestObj quest) => quest is { isOver: 1, RewardTaken: 0 };

    private sealed class OwnZone : PowerQuestBoard
    {
        public override int Kind => 1;
        public override string Ranking => $"power_rank_{ClacUtil.CurrentPowerSeason()}";
        public override string PlaceText => "我的排名: {0}";
        public override string OpenedText => "本区任务已开启！";
        public override string Promise => "[FFFFFF]总计超过[-][FCFF42]5000金币[-]\n奖励！";
        public override int FreeGold => 5;
        public override List<PowerQuestObj> Quests => Registry.Account.OwnZonePowerQuests;
        public override DateTime Opens => Registry.ServerFirstDay.AddHours(36);

        public override bool IsFreeTaken
        {
            get => Registry.Account.OwnZonePowerGiftTaken == 1;
            set => Registry.Account.OwnZonePowerGiftTaken = value ? 1 : 0;
        }

        public override void Save() => SaveUtil.savePowerQuest1();
    }

    private sealed class AllZones : PowerQuestBoard
    {
        public override int Kind => 2;
        public override string Ranking => V_GUA_JI_UI.RankingOfAllZones;
        public override string PlaceText => "我的跨区排名: {0}";
        public override string OpenedText => "跨区任务已开启！";
        public override string Promise => "[FFFFFF]总计超过[-][FCFF42]10000金币[-]\n奖励！";
        public override int FreeGold => 10;
        public override List<PowerQuestObj> Quests => Registry.Account.AllZonesPowerQuests;
        public override DateTime Opens => Registry.ServerFirstDay.AddDays(3);

        public override bool IsFreeTaken
        {
            get => Registry.Account.AllZonesPowerGiftTaken == 1;
            set => Registry.Account.AllZonesPowerGiftTaken = value ? 1 : 0;
        }

        public override void Save() => SaveUtil.savePowerQuest2();
    }
}
