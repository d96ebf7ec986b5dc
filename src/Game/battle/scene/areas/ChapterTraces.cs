using System.Globalization;

namespace EmberWilds;

/// <summary>
/// The fights that the player has won in his chapter, and what he has searched, broken and taken there.
/// It stays so when he quits and goes on, or he could win the same again and again.
/// </summary>
public static class ChapterTraces
{
    /// <summary>Stands after the chapter and after each entry.</summary>
    private const char End = '|';

    /// <summary>Stands between what is counted and its number.</summary>
    private const char BeforeCount = '=';

    private static string Chapter =>
        $"{Registry.Player.getCurDifficult()}_{Registry.Player.getCurMapId()}{End}";

    /// <summary>Those of another chapter don't count.</summary>
    private static string OfThisChapter =>
        SaveUtil.LoadChapterTraces() is var saved && saved.StartsWith(Chapter, StringComparison.Ordinal)
            ? saved
            : Chapter;

    /// <summary>It begins anew after a restart, and needs all that lies there.</summary>
    public static bool IsInTutorial =>
        Registry.Player.getCurMapId() == MapId.FirstChapter
        && Registry.Player.getCurAreaId() == Player_in_area_id.area0;

    /// <summary>Once the chapter is won, his save stands before the next one, or before this one again.</summary>
    private static bool AreKept =>
        Registry.IsInChapter && !Registry.IsChapterWonOrBossEntering && !IsInTutorial;

    /// <param name="what">Something that is counted, and says nothing of what he has done.</param>
    public static bool HasAnyBut(string what) => Without(what) != Chapter;

    /// <summary>He begins a chapter at its start: everything is there.</summary>
    public static void Clear() => SaveUtil.SaveChapterTraces("");

    /// <summary>In this chapter he already won, searched or took it.</summary>
    public static bool Has(SceneObject thing) =>
        Registry.IsInChapter && OfThisChapter.Contains($"{End}{NameOf(thing)}{End}", StringComparison.Ordinal);

    /// <summary>He has won, searched or taken it.</summary>
    public static void Add(SceneObject thing)
    {
        if (AreKept && !Has(thing))
            SaveUtil.SaveChapterTraces(Without(NameOf(thing)) + NameOf(thing) + End);
    }

    /// <summary>It is there again, and whole, as a fight after a death.</summary>
    public static void Remove(SceneObject thing)
    {
        if (AreKept)
            SaveUtil.SaveChapterTraces(Without(NameOf(thing)));
    }

    /// <summary>How many of a fight have fallen that he hasn't won yet.</summary>
    public static int CountOf(SceneObject fight) => CountOf(NameOf(fight));

    /// <summary>Notes how many fell in a fight that he hasn't won yet.</summary>
    public static void NoteCount(SceneObject fight, int count) => NoteCount(NameOf(fight), count);

    /// <summary>0 for what was never counted.</summary>
    public static int CountOf(string what) =>
        Registry.IsInChapter
            ? Array
                .Find(OfThisChapter.Split(End), entry => IsCountOf(entry, what))
                ?[(what.Length + 1)..].ToWhole()
                ?? 0
            : 0;

    /// <summary>Notes a number until the chapter begins anew.</summary>
    public static void NoteCount(string what, int count)
    {
        if (AreKept)
            SaveUtil.SaveChapterTraces(
                string.Create(CultureInfo.InvariantCulture, $"{Without(what)}{what}{BeforeCount}{count}{End}")
            );
    }

    private static string Without(string what) =>
        string.Join(End, OfThisChapter.Split(End).Where(entry => entry != what && !IsCountOf(entry, what)));

    private static bool IsCountOf(string entry, string what) =>
        entry.StartsWith(what + BeforeCount, StringComparison.Ordinal);

    /// <summary>Several things may have one name, and several fights one place.</summary>
    private static string NameOf(SceneObject thing) =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"{thing.Name}@{thing.Position.X:0.##},{thing.Position.Y:0.##}"
        );
}
