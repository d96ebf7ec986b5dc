namespace NameCheck.Texts;

public sealed record ShownText(string Text, Place Place)
{
    /// <summary>The character that stands for a value which the game fills in.</summary>
    public const char Gap = '\uFFFC';

    /// <summary>Where the go button beside the text leads: numbers of FeatureKind.</summary>
    public IReadOnlyCollection<string> LeadsTo { get; init; } = [];

    public static bool IsChinese(char c) => c is >= '\u3400' and <= '\u9FFF';
}
