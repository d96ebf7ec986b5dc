namespace NameCheck.Texts;

public sealed record ShownText(string Text, Place Place)
{
    /// <summary>Stands for a value that the game fills in.</summary>
    public const char Gap = '\uFFFC';

    /// <summary>The features to which the button beside the text leads, as numbers of FeatureKind.</summary>
    public IReadOnlyCollection<string> LeadsTo { get; init; } = [];

    public static bool IsChinese(char c) => c is >= '\u3400' and <= '\u9FFF';
}
