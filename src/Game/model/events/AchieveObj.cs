/*
 * Pairs a copy of an achievement's record with its state for display, and turns its text keys into
 * finished texts. The constructor clones the row before FillTexts overwrites the name and desc, so
 * the content's record keeps its keys.
 */
namespace EmberWilds;

/// <summary>One level of an achievement as the window shows it.</summary>
public partial class AchieveObj
{
    public GDEAchieveRootData baseData;

    public ref GDEAchieveRootData Record => ref baseData;
    public string data_key;

    public bool isOver;

    public AchieveObj(GDEAchieveRootData row, bool isOver, bool isNewGet = false)
    {
        (Record, data_key, this.isOver) = (row.DeepClone(), row.Key, isOver);
        initColString();
    }

    public void initColString() => FillTexts(Record);

    /// <summary>Fills in the texts of an achievement's level.</summary>
    public static void FillTexts(GDEAchieveRootData row)
    {
        // A later level can borrow its texts: "0" in level 2 of kind 3 takes the text of
        // "achieve3_1".
        const string asInFirstLevel = "0";
        if (
            (row.name == asInFirstLevel || row.desc == asInFirstLevel)
            && GdeRootUtil.getRootData<GDEAchieveRootData>($"achieve{row.type}_1") is { } first
        )
        {
            if (row.name == asInFirstLevel)
                row.name = first.name;
            if (row.desc == asInFirstLevel)
                row.desc = first.desc;
        }
        // The keys are replaced in place, so a second run on the same row would look up finished
        // text.
        row.name = LangUtil.getStr(row.name, $"{row.value1}");
        row.desc = LangUtil.getStr(row.desc, $"{row.value1}", $"{row.value2}");
    }
}
