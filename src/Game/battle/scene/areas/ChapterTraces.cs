using System.Globalization;

namespace EmberWilds;

/// <summary>
/// The traces that the player has left in his chapter: fights that he has won, and things that he has searched, broken and taken.
/// They are saved. Otherwise he could quit the game, continue the chapter, and win the same things again and again.
/// </summary>
public static class ChapterTraces
{
    /// <summary>The sign after the chapter and after each entry.</summary>
    private const char End = '|';

    /// <summary>The sign between a counted thing and its number.</summary>
    private const char BeforeCount = '=';

    private static string Chapter =>
        $"{Registry.Player.getCurDifficult()}_{Registry.Player.getCurMapId()}{End}";

    /// <summary>The saved traces, if they are of this chapter; else none.</summary>
    private static string OfThisChapter =>
        SaveUtil.LoadChapterTraces() is var saved && saved.StartsWith(Chapter, StringComparison.Ordinal)
            ? saved
            : Chapter;

    /// <summary>
    /// Whether the player is in the tutorial.
    /// The tutorial begins anew after a restart, and needs everything that lies there.
    /// </summary>
    public static bool IsInTutorial =>
        Registry.Player.getCurMapId() == MapId.FirstChapter
        && Registry.Player.getCurAreaId() == Player_in_area_id.area0;

    /// <summary>
    /// Whether traces are noted.
    /// Once the chapter is won they aren't, since the player then begins the next chapter, or this one anew.
    /// </summary>
    private static bool AreKept =>
        Registry.IsInChapter && !Registry.IsChapterWonOrBossEntering && !IsInTutorial;

    /// <summary>Whether anything is noted for this chapter except the given note.</summary>
    /// <param name="what">The name of a note that says nothing about the player's deeds, such as
    /// <see cref="V_MapService_Main.WaitingSurvivor"/>.</param>
    public static bool HasAnyBut(string what) => Without(what) != Chapter;

    /// <summary>Forgets all traces, when the player begins a chapter at its start.</summary>
    public static void Clear() => SaveUtil.SaveChapterTraces("");

    /// <summary>Whether the player has already won, searched or taken the thing in this chapter.</summary>
    public static bool Has(SceneObject thing) =>
        Registry.IsInChapter && OfThisChapter.Contains($"{End}{NameOf(thing)}{End}", StringComparison.Ordinal);

    /// <summary>Notes that the player has won, searched or taken the thing.</summary>
    public static void Add(SceneObject thing)
    {
        if (AreKept && !Has(thing))
            SaveUtil.SaveChapterTraces(Without(NameOf(thing)) + NameOf(thing) + End);
    }

    /// <summary>
    /// Forgets that the player has won, searched or taken the thing. For example, a fight that he had won begins anew after his death.
    /// </summary>
    public static void Remove(SceneObject thing)
    {
        if (AreKept)
            SaveUtil.SaveChapterTraces(Without(NameOf(thing)));
    }

    /// <summary>How many monsters have fallen in a fight that the player hasn't won yet.</summary>
    public static int CountOf(SceneObject fight) => CountOf(NameOf(fight));

    /// <summary>Notes how many monsters have fallen in a fight that the player hasn't won yet.</summary>
    public static void NoteCount(SceneObject fight, int count) => NoteCount(NameOf(fight), count);

    /// <summary>The number noted for something; 0 if there is none.</summary>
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

    /// <summary>
    /// The name by which a thing is noted, together with its place.
    /// Several things may have one name, and several fights one place.
    /// </summary>
    private static string NameOf(SceneObject thing) =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"{thing.Name}@{thing.Position.X:0.##},{thing.Position.Y:0.##}"
        );
}
