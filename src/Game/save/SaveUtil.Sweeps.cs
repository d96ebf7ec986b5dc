namespace EmberWilds;

public static partial class SaveUtil
{
    private const string UnfinishedSweep = "unfinished_sweep";

    /// <summary>How many sweeps of chapters are left, and when the next one comes.</summary>
    public static string getMotorRushAbout() => Load("rush_chapter_can_use_count");

    public static void SaveChapterSweeps() => saveMotorRushAbout();

    public static void saveMotorRushAbout() =>
        Save(
            "rush_chapter_can_use_count",
            $"{Registry.Account.ChapterSweepsLeft}|{ClacUtil.timeToStr(Registry.Account.NextChapterSweep)}"
        );

    /// <summary>A sweep whose report is still being written: its kind, the keys of chapter and drops, what it has yet to pay, and the special quest that was chosen last.</summary>
    public static SavedRecord LoadUnfinishedSweep() => new("unfinished sweep", Load(UnfinishedSweep));

    public static void SaveUnfinishedSweep(
        int kind,
        string? chapter,
        string? drops,
        IEnumerable<int> encounters
    ) =>
        Save(
            UnfinishedSweep,
            $"{kind}|{chapter}|{drops}|{string.Join(',', encounters)}|{Registry.ChosenSpecialQuest?.Record.Key}"
        );

    public static void ForgetSweep() => Save(UnfinishedSweep, "");
}
