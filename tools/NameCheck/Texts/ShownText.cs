namespace NameCheck.Texts;

/// <summary>Words that players read, and the line that holds them.</summary>
public sealed record ShownText(string Text, Place Place)
{
    /// <summary>Stands for a value that the game fills in.</summary>
    public const char Gap = '\uFFFC';

    /// <summary>Where the go button beside it leads: numbers of FeatureKind.</summary>
    public IReadOnlyCollection<string> LeadsTo { get; init; } = [];

    public static bool IsChinese(char c) => c is >= '\u3400' and <= '\u9FFF';
}
