using System.Globalization;

namespace EmberWilds;

/// <summary>
/// The saved traces of the player in his chapter: fights won, and things searched, broken and taken. Without them he
/// could quit the game, continue the chapter, and win the same things again.
/// </summary>
public static class ChapterTraces
{
    private const char End = '|';

    private const char BeforeCount = '=';

    private static string Chapter =>
        $"{Registry.Player.getCurDifficult()}_{Registry.Player.getCurMapId()}{End}";

    private static string OfThisChapter =>
        SaveUtil.LoadChapterTraces() is var saved && saved.StartsWith(Chapter, StringComparison.Ordinal)
            ? saved
            : Chapter;

    /// <summary>Whether the player is in the tutorial.</summary>
    public static bool IsInTutorial =>
        Registry.Player.getCurMapId() == MapId.FirstChapter
        && Registry.Player.getCurAreaId() == Player_in_area_id.area0;

    private static bool AreKept =>
        Registry.IsInChapter && !Registry.IsChapterWonOrBossEntering && !IsInTutorial;

    public static bool HasAnyBut(string what) => Without(what) != Chapter;

    public static void Clear() => SaveUtil.SaveChapterTraces("");

    public static bool Has(SceneObject thing) =>
        Registry.IsInChapter && OfThisChapter.Contains($"{End}{NameOf(thing)}{End}", StringComparison.Ordinal);

    public static void Add(SceneObject thing)
    {
        if (AreKept && !Has(thing))
            SaveUtil.SaveChapterTraces(Without(NameOf(thing)) + NameOf(thing) + End);
    }

    public static void Remove(SceneObject thing)
    {
        if (AreKept)
            SaveUtil.SaveChapterTraces(Without(NameOf(thing)));
    }

    public static int CountOf(SceneObject fight) => CountOf(NameOf(fight));

    public static void NoteCount(SceneObject fight, int count) => NoteCount(NameOf(fight), count);

    /// <summary>The number that is noted under a name; 0 if there is none.</summary>
    public static int CountOf(string what) =>
        Registry.IsInChapter
            ? Array
                .Find(OfThisChapter.Split(End), entry => IsCountOf(entry, what))
                ?[(what.Length + 1)..].ToWhole()
                ?? 0
            : 0;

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

    /// <summary>Names a thing by its own name and its place.</summary>
    private static string NameOf(SceneObject thing) =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"{thing.Name}@{thing.Position.X:0.##},{thing.Position.Y:0.##}"
        );
}
