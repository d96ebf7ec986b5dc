namespace EmberWilds;

/// <summary>A special quest, which is open on two days of the week.</summary>
public partial class ActiveQuestObj
{
    private const int Most = 20;

    public GDEQuestRootData baseData;

    public ref GDEQuestRootData Record => ref baseData;

    /// <summary>The two weekdays on which the quest is open; 1 = Monday.</summary>
    public int value1,
        value2;

    public ref int SecondWeekday => ref value2;

    public ref int FirstWeekday => ref value1;

    public ActiveQuestObj(GDEQuestRootData row)
    {
        Record = row;
        var days = new SavedRecord(row.Key, row.val_str, separator: '*');
        (FirstWeekday, SecondWeekday) = (days.Int(0), days.Int(1));
    }

    public static IEnumerable<ActiveQuestObj> All() =>
        Enumerable
            .Range(1, Most)
            .Select(i => GdeRootUtil.getRootData<GDEQuestRootData>($"active_quest_{i}"))
            .TakeWhile(record => record != null)
            .Select(record => new ActiveQuestObj(record!));

    public static ActiveQuestObj? On(int map) => All().FirstOrDefault(quest => quest.Record.type == map);
}
