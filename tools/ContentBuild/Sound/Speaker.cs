namespace ContentBuild.Sound;

/// <summary>A voice for people. The sound recipes write it as "speaker NAME WHO,WHO like THROAT" and options.</summary>
public sealed record Speaker(string Name, string[] People, string Throat, string[] Options)
{
    public const string Word = "speaker";

    private const string FewWords = "word",
        Sentence = "say",
        LongSentence = "tell",
        Question = "ask",
        Cry = "cry";

    /// <summary>The greatest length, in characters, of a line that is voiced as a few words, or as a sentence.</summary>
    private const int MostOfFewWords = 8,
        MostOfSentence = 22;

    public static readonly string[] Moods = [FewWords, Sentence, LongSentence, Question, Cry];

    public static Speaker Read(string[] words) =>
        words is [Word, var name, var people, "like", var throat, .. var options]
            ? new(name, people.Split(','), throat, options)
            : throw new FormatException($"\"{Word}\" needs a name, its people, \"like\" and a throat");

    public string SoundOf(string line) => $"{Name}_{MoodOf(line.TrimEnd('”', '）'))}";

    private static string MoodOf(string line) =>
        line.EndsWith('？') ? Question
        : line.EndsWith('！') ? Cry
        : line.Length <= MostOfFewWords ? FewWords
        : line.Length <= MostOfSentence ? Sentence
        : LongSentence;
}
