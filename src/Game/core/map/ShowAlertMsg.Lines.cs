/*
 * Builds the lines that Speak shows. NextLines takes them from the text tables when a key, a
 * chatter or a boss is set, and otherwise from the ten text fields of the component. Table rows
 * all pass through Spoken, which settles whose voice it is, before Speak queues them as talk; the
 * component's own texts go to Notify.
 */
namespace EmberWilds;

public partial class ShowAlertMsg
{
    private readonly record struct Line(string Text, float Seconds, bool IsStory, bool IsOther);

    private bool IsTalk =>
        eventKey.Length > 0 || barkKey.Length > 0 || chatter.Length > 0 || lastWordsOf.Length > 0;

    private bool IsMemory => barkKey.StartsWith(Memories);

    private Line[] NextLines() => IsTalk ? [.. Talk()] : OwnLines;

    /// <summary>
    /// Sources that are set together follow one another in this order. Until the first memory has
    /// been heard, its event lines are added to the bark, so Speak has more than one line and uses
    /// AddChat, whose whenHeard marks the memory as happened.
    /// </summary>
    private IEnumerable<Line> Talk() =>
        lastWordsOf
            .SelectMany(boss => TextVersions.Of(table: "boss_lines", boss))
            .SelectMany(Farewell)
            .Concat(eventKey.Length > 0 ? EventLines(eventKey) : [])
            .Concat(barkKey.Length > 0 ? TextTable.Of("barks")[barkKey].Select(Bark) : [])
            .Concat(IsMemory && Util.HasNeverHappened(FirstMemory) ? EventLines(FirstMemory) : [])
            .Concat(chatter.Length > 0 ? [Mutter(HomeWords.Next(chatter))] : []);

    private static IEnumerable<Line> EventLines(string key) =>
        TextVersions.Of(table: "map_events", key).Where(row => row["text"].Length > 0).Select(EventLine);

    private static Line EventLine(TextRow row) =>
        Spoken(row["text"], float.Parse(row["seconds"]), isHero: row["voice"] == "hero");

    private Line Bark(TextRow row) =>
        IsMemory ? Spoken($"{MemoryVoice}“{row["text"]}”[-]", showSeconds, isHero: true)
        : isChat && row["speaker"] != Hero ? Mutter(row)
        : Spoken(row["text"], showSeconds, isHero: row["speaker"] == Hero);

    private bool IsMutterOfInfected =>
        barkKey.Length > 0 && !isChat && !IsMemory && !barkKey.StartsWith(Thoughts);

    /// <summary>
    /// The thought is marked as happened only once it is heard, so AreToCome keeps a second mutter
    /// from queuing it again while it still waits.
    /// </summary>
    private static void WonderAtMutter()
    {
        PassingWords.Line[] thought =
        [
            .. EventLines(FirstMutter).Select(line => new PassingWords.Line(TextOf(line), line.Seconds)),
        ];
        if (Words is { } words && Util.HasNeverHappened(FirstMutter) && !words.AreToCome(thought))
            words.AddChat(thought, whenHeard: () => Util.MarkAsHappened(FirstMutter));
    }

    /// <summary>Makes a muttered line, with the speaker's name in front.</summary>
    private Line Mutter(TextRow row)
    {
        string name = row["text"].StartsWith('（') ? "" : row["speaker"] + "：";
        return Spoken(name + row["text"], showSeconds, isHero: false);
    }

    /// <summary>Whether several persons speak here.</summary>
    private bool AreSeveral =>
        lastWordsOf
            .Select(boss => TextTable.Of("boss_lines")[boss][0]["name"].Split('·')[0])
            .Distinct()
            .Count() > 1;

    /// <summary>A boss's last words and the hero's answer.</summary>
    private IEnumerable<Line> Farewell(TextRow row)
    {
        const float Seconds = 3;
        string words = row["last_words"];
        // AreSeveral compares names only up to the “·”, so “A·1” and “A·2” count as one person and
        // get no name in front. Words that already hold a “：” get none either.
        bool isNamed = AreSeveral && !words.Contains('：');
        yield return Spoken(isNamed ? $"{row["name"]}：{words}" : words, Seconds, isHero: false);
        if (row["answer"].Length > 0)
            yield return Spoken(row["answer"], Seconds, isHero: true);
    }

    private static Line Spoken(string text, float seconds, bool isHero) =>
        new(text, seconds, isHero, IsOther: !isHero);

    /// <summary>
    /// Unused places stay in the array because Notify skips their text but still adds their
    /// seconds: at 3 seconds each, with the second text unused, the third comes 6 seconds after the
    /// first.
    /// </summary>
    private Line[] OwnLines =>
        [
            new(showMsg, showSeconds, isStory, isOther),
            new(showMsg_2, showSeconds_2, isStory_2, isOther_2),
            new(showMsg_3, showSeconds_3, isStory_3, isOther_3),
            new(showMsg_4, showSeconds_4, isStory_4, isOther_4),
            new(showMsg_5, showSeconds_5, isStory_5, isOther_5),
            new(showMsg_6, showSeconds_6, isStory_6, isOther_6),
            new(showMsg_7, showSeconds_7, isStory_7, isOther_7),
            new(showMsg_8, showSeconds_8, isStory_8, isOther_8),
            new(showMsg_9, showSeconds_9, isStory_9, isOther_9),
            new(showMsg_10, showSeconds_10, isStory_10, isOther_10),
        ];
}
