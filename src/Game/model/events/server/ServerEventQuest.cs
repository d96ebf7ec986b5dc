namespace EmberWilds;

/// <summary>A quest that the server has chosen for its event.</summary>
public abstract class ServerEventQuest : EventQuest<GDEHolidayQuestRootData>
{
    public string data_key = "";
    public int reward_1_count, reward_2_count;

    protected ServerEventQuest(GDEHolidayQuestRootData row, int curProgress, int hasGet) : base(row, curProgress, hasGet) { }

    public bool checkHasOver() => NotBuilt.Yet<bool>();
}

public class HolidayQuestObj(GDEHolidayQuestRootData row, int curProgress, int hasGet) : ServerEventQuest(row, curProgress, hasGet);
public class AutoSellQuestObj(GDEHolidayQuestRootData row, int curProgress, int hasGet) : ServerEventQuest(row, curProgress, hasGet);
