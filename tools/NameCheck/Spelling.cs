namespace NameCheck;

/// <summary>A text that an expression can have, and where it is written. A gap stands for what only the running game knows.</summary>
public readonly record struct Spelling(string Text, Place Place)
{
    /// <summary>Stands in a text for each part that only the running game knows.</summary>
    public const char Gap = '\u0001';

    /// <summary>A text of which only the running game knows anything.</summary>
    public static readonly Spelling Unknown = new(Gap.ToString(), Place: default);

    public bool HasGaps => Text.Contains(Gap);

    /// <summary>The game's words for "none", and a text of which no word is known.</summary>
    public bool NamesNothing => Text is "" or "0" or "null" || (HasGaps && !Text.Any(char.IsLetter));
}
