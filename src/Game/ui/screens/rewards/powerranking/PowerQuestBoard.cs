namespace EmberWilds;

/// <summary>The quests for places in a ranking of power, and the gold that is free each day: of the own zone, and of all zones.</summary>
public abstract class PowerQuestBoard
{
    public static readonly PowerQuestBoard OfOwnZone = new OwnZone(),
        OfAllZones = new AllZones();

    /// <summary>1 the own zone's, 2 that of all zones: the server's log knows them so.</summary>
    public abstract int Kind { get; }

    /// <summary>What the server calls the ranking.</summary>
    public abstract string Ranking { get; }

    /// <summary>The player's place takes the place of "{0}".</summary>
    public abstract string PlaceText { get; }

    /// <summary>Says that the quests can be claimed by now.</summary>
    public abstract string OpenedText { get; }

    /// <summary>Says how much gold all quests bring together.</summary>
    public abstract string Promise { get; }

    /// <summary>So much is free each day.</summary>
    public abstract int FreeGold { get; }
    public abstract List<PowerQuestObj> Quests { get; }
    public abstract DateTime Opens { get; }

    /// <summary>Today's free gold.</summary>
    public abstract bool IsFreeTaken { get; set; }

    /// <summary>Saves which quests are claimed.</summary>
    public abstract void Save();

    public string Title => $"战力任务{Kind}";

    /// <summary>The quests can be claimed by now.</summary>
    public bool IsOpen => Registry.LastServerTime >= Opens;

    /// <summary>Says how long it is until the quests open.</summary>
    public string Wait =>
        this == OfOwnZone
            ? ClacUtil.HoursAndMinutes(Opens, Registry.LastServerTime)
            : ClacUtil.DaysAndHours(Opens, Registry.LastServerTime);

    /// <summary>Notes what the place has reached; before the opening it reaches nothing.</summary>
    /// <param name="place">0 for none.</param>
    public void Mark(int place)
    {
        if (IsOpen)
            Quests.ForEach(quest => quest.EndIfDone(place));
    }

    /// <summary>Gold or quests wait to be taken.</summary>
    public bool HasNews(int place)
    {
        Mark(place);
        return !IsFreeTaken || (IsOpen && Quests.Exists(IsWaiting));
    }

    /// <summary>The gold that a place would bring if it held until the opening.</summary>
    public int Estimate(int place) =>
        place == 0 || place >= Quests[^1].Goal
            ? 0
            : Quests.Where(quest => quest.Goal >= place).Sum(quest => quest.reward_count);

    /// <summary>The index of the first quest that waits, else of the one before those that are paid. As <see cref="Util.scroll"/> counts cells from 1, the list is shown from one row earlier.</summary>
    public int FirstOfInterest()
    {
        int waiting = Quests.FindIndex(startIndex: 1, IsWaiting);
        if (waiting > 0 || !IsOpen)
            return Math.Max(0, waiting);
        return Math.Max(0, Quests.FindIndex(quest => quest.RewardTaken == 1) - 1);
    }

    /// <summary>The place was reached, and its gold wasn't taken yet.</summary>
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
