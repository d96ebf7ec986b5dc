namespace EmberWilds;

/// <summary>Quests to reach a certain place in a ranking of power, and a daily gift of gold.</summary>
public abstract class PowerQuestBoard
{
    public static readonly PowerQuestBoard OfOwnZone = new OwnZone(),
        OfAllZones = new AllZones();

    /// <summary>The number of the board in the server's log: 1 for the player's own zone, 2 for all zones.</summary>
    public abstract int Kind { get; }

    public abstract string Ranking { get; }

    public abstract string PlaceText { get; }

    public abstract string OpenedText { get; }

    public abstract string Promise { get; }

    public abstract int FreeGold { get; }
    public abstract List<PowerQuestObj> Quests { get; }
    public abstract DateTime Opens { get; }

    public abstract bool IsFreeTaken { get; set; }

    public abstract void Save();

    public string Title => $"战力任务{Kind}";

    public bool IsOpen => Registry.LastServerTime >= Opens;

    public string Wait =>
        this == OfOwnZone
            ? ClacUtil.HoursAndMinutes(Opens, Registry.LastServerTime)
            : ClacUtil.DaysAndHours(Opens, Registry.LastServerTime);

    /// <summary>Notes which quests the player has reached with his place.</summary>
    /// <param name="place">The player's place; 0 for none.</param>
    public void Mark(int place)
    {
        if (IsOpen)
            Quests.ForEach(quest => quest.EndIfDone(place));
    }

    /// <summary>Ends the quests that are reached with this place. Returns whether a reward waits.</summary>
    public bool LookForNews(int place)
    {
        Mark(place);
        return !IsFreeTaken || (IsOpen && Quests.Exists(IsWaiting));
    }

    /// <summary>Returns the gold that the player would get if he still had this place when the quests open.</summary>
    public int Estimate(int place) =>
        place == 0 || place >= Quests[^1].Goal
            ? 0
            : Quests.Where(quest => quest.Goal >= place).Sum(quest => quest.reward_count);

    public int FirstOfInterest()
    {
        int waiting = Quests.FindIndex(startIndex: 1, IsWaiting);
        if (waiting > 0 || !IsOpen)
            return Math.Max(0, waiting);
        return Math.Max(0, Quests.FindIndex(quest => quest.RewardTaken == 1) - 1);
    }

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
