namespace ContentBuild.Sound;

/// <summary>A line of the recipes that gives people a voice: "speaker NAME WHO,WHO like THROAT" and options.</summary>
/// <param name="Name">The beginning of the names of the speaker's sounds. The mood follows it.</param>
/// <param name="People">The people who have this voice, by their names in the texts.</param>
/// <param name="Throat">The beginning of the names of the sounds that are changed for this speaker. They have the same moods.</param>
public sealed record Speaker(string Name, string[] People, string Throat, string[] Options)
{
    public const string Word = "speaker";

    private const string FewWords = "word",
        Sentence = "say",
        LongSentence = "tell",
        Question = "ask",
        Cry = "cry";

    /// <summary>The greatest lengths of lines with a few words and of one sentence, in characters.</summary>
    private const int MostOfFewWords = 8,
        MostOfSentence = 22;

    public static readonly string[] Moods = [FewWords, Sentence, LongSentence, Question, Cry];

    public static Speaker Read(string[] words) =>
        words is [Word, var name, var people, "like", var throat, .. var options]
            ? new(name, people.Split(','), throat, options)
            : throw new FormatException($"\"{Word}\" needs a name, who speaks so, \"like\" and a throat");

    /// <summary>Returns the sound for a line, which depends on the line's end and its length.</summary>
    public string SoundOf(string line) => $"{Name}_{MoodOf(line.TrimEnd('”', '）'))}";

    private static string MoodOf(string line) =>
        line.EndsWith('？') ? Question
        : line.EndsWith('！') ? Cry
        : line.Length <= MostOfFewWords ? FewWords
        : line.Length <= MostOfSentence ? Sentence
        : LongSentence;
}
