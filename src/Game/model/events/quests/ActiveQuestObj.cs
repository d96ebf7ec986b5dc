namespace EmberWilds;

/// <summary>An activity quest; it is recommended on two days of the week.</summary>
public partial class ActiveQuestObj
{
    public GDEQuestRootData baseData;

    /// <summary>Those days.</summary>
    public int value1,
        value2;

    public ActiveQuestObj(GDEQuestRootData data)
    {
        baseData = data;
        var days = new SavedRecord(data.Key, data.val_str, '*');
        (value1, value2) = (days.Int(0), days.Int(1));
    }
}
