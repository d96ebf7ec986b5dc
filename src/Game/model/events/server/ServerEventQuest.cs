namespace EmberWilds;

/// <summary>A quest that the server has chosen for its event.</summary>
public abstract class ServerEventQuest : TrackedQuest<GDEHolidayQuestRootData>
{
    public string data_key;

    /// <summary>How much of the event's money the quest pays.</summary>
    public int reward_1_count;

    /// <summary>How many coins the quest pays.</summary>
    public int reward_2_count;

    protected ServerEventQuest(GDEHolidayQuestRootData row)
        : base(row, curProgress: 0, rewardTaken: 0)
    {
        data_key = row.Key;
        var rewards = new SavedRecord(data_key, row.reward_count_str, separator: '*');
        (reward_1_count, reward_2_count) = (rewards.Int(0), rewards.Int(1));
        EndIfDone();
    }

    public bool checkHasOver() => EndIfReached(Record.value1);

    public bool EndIfDone() => checkHasOver();
}

public class HolidayQuestObj(GDEHolidayQuestRootData row) : ServerEventQuest(row);

public class AutoSellQuestObj(GDEHolidayQuestRootData row) : ServerEventQuest(row);
