namespace EmberWilds;

/// <summary>A mission for the shelter's survivors. It only ends once the server has confirmed the time.</summary>
public partial class SurviorQuestObj
{
    public const int Offered = 1,
        Running = 2,
        Finished = 3,
        Claimed = 4;

    public GDEQuestRootData baseData;

    public ref GDEQuestRootData Record => ref baseData;
    public string data_key;

    public ref string Key => ref data_key;

    public int doing_type;

    public ref int State => ref doing_type;

    public DateTime overTime;

    public ref DateTime EndsAt => ref overTime;

    public bool isViewAd;

    public int value1;

    public ref int SurvivorsNeeded => ref value1;

    public int value2;

    public ref int Hours => ref value2;

    /// <param name="rewards">The rewards as they were saved; "0" draws new ones.</param>
    /// <param name="end">When the mission ends; "0" if it isn't running.</param>
    public SurviorQuestObj(GDEQuestRootData row, int state, string rewards, string end, string advertSeen)
    {
        (Record, Key, State) = (row, row.Key, state);
        var needs = new SavedRecord(Key, row.val_str, separator: '*');
        (SurvivorsNeeded, Hours) = (needs.Int(0), needs.Int(1));
        // "tmp" isn't written any more, but an old save may hold it
        if (rewards is Noted.None or "tmp" or "")
            genDropResult();
        else
            ReadRewards(rewards);
        if (end != Noted.None)
            EndsAt = new SavedRecord("end of a mission", end).Time(0, Registry.LastServerTime);
        this.isViewAd = advertSeen is not (Noted.No or "");
    }

    public void startNow(DateTime serverTime)
    {
        State = Running;
        EndsAt = serverTime.AddHours(Hours);
        genDropResult();
        SaveUtil.SaveMissions();
    }
}
