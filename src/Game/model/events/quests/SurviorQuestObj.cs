namespace EmberWilds;

/// <summary>One mission for survivors. Its end counts once the server has confirmed the time.</summary>
public partial class SurviorQuestObj
{
    /// <summary>States of a mission.</summary>
    public const int Offered = 1,
        Running = 2,
        Finished = 3,
        Claimed = 4;

    public GDEQuestRootData baseData;

    public ref GDEQuestRootData Record => ref baseData;
    public string data_key;

    public ref string Key => ref data_key;

    /// <summary>Its state.</summary>
    public int doing_type;

    /// <inheritdoc cref="doing_type"/>
    public ref int State => ref doing_type;

    /// <summary>End of the running mission, by the server's clock. It is forgotten, and not saved, once they are back.</summary>
    public DateTime overTime;

    /// <inheritdoc cref="overTime"/>
    public ref DateTime EndsAt => ref overTime;

    /// <summary>An advert has shortened it.</summary>
    public bool isViewAd;

    /// <summary>Survivors needed.</summary>
    public int value1;

    /// <inheritdoc cref="value1"/>
    public ref int SurvivorsNeeded => ref value1;

    /// <summary>Hours that it takes.</summary>
    public int value2;

    /// <inheritdoc cref="value2"/>
    public ref int Hours => ref value2;

    /// <param name="rewards">As saved; "0" rolls new ones.</param>
    /// <param name="end">"0" while nobody is on the way.</param>
    public SurviorQuestObj(GDEQuestRootData row, int state, string rewards, string end, string advertSeen)
    {
        (Record, Key, State) = (row, row.Key, state);
        var needs = new SavedRecord(Key, row.val_str, separator: '*');
        (SurvivorsNeeded, Hours) = (needs.Int(0), needs.Int(1));
        // nothing writes "tmp" any more, but a save may hold it
        if (rewards is Noted.None or "tmp" or "")
            genDropResult();
        else
            ReadRewards(rewards);
        if (end != Noted.None)
            EndsAt = new SavedRecord("end of a mission", end).Time(0, Registry.LastServerTime);
        this.isViewAd = advertSeen is not (Noted.No or "");
    }

    /// <summary>The survivors set out. What they bring is drawn now.</summary>
    public void startNow(DateTime serverTime)
    {
        State = Running;
        EndsAt = serverTime.AddHours(Hours);
        genDropResult();
        SaveUtil.SaveMissions();
    }
}
