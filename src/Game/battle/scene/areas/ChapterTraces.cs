using System.Globalization;

namespace EmberWilds;

/// <summary>
/// The fights that the player has won in his chapter, and what he has searched, broken and taken there.
/// It stays so when he quits and goes on, or he could win the same again and again.
/// </summary>
public static class ChapterTraces
{
    /// <summary>Stands after the chapter and after each thing.</summary>
    private const char End = '|';

    private static string Chapter => $"{Registry.playerObj!.getCurDifficult()}_{Registry.playerObj.getCurMapId()}{End}";

    /// <summary>Those of another chapter don't count.</summary>
    private static string OfThisChapter =>
        SaveUtil.LoadChapterTraces() is var saved && saved.StartsWith(Chapter, StringComparison.Ordinal)
            ? saved
            : Chapter;

    /// <summary>It begins anew after a restart, and needs all that lies there.</summary>
    private static bool IsInTutorial =>
        Registry.playerObj!.getCurMapId() == MapId.FirstChapter
        && Registry.playerObj.getCurAreaId() == Player_in_area_id.area0;

    public static bool HasAny => OfThisChapter != Chapter;

    /// <summary>He begins a chapter at its start: everything is there.</summary>
    public static void Clear() => SaveUtil.SaveChapterTraces("");

    public static bool Has(SceneObject thing) =>
        Registry.isInChapter && OfThisChapter.Contains(End + NameOf(thing), StringComparison.Ordinal);

    public static void Add(SceneObject thing)
    {
        if (Registry.isInChapter && !IsInTutorial && !Has(thing))
            SaveUtil.SaveChapterTraces(OfThisChapter + NameOf(thing));
    }

    /// <summary>It is there again, as a fight after a death.</summary>
    public static void Remove(SceneObject thing)
    {
        if (Has(thing))
            SaveUtil.SaveChapterTraces(OfThisChapter.Replace(End + NameOf(thing), $"{End}"));
    }

    /// <summary>Several things may have one name, and several fights one place.</summary>
    private static string NameOf(SceneObject thing) =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"{thing.Name}@{thing.Position.X:0.##},{thing.Position.Y:0.##}{End}"
        );
}
