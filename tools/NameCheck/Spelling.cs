namespace NameCheck;

/// <summary>A text that an expression can have, and where it is written. Parts that only the running game knows are replaced by a gap.</summary>
public readonly record struct Spelling(string Text, Place Place)
{
    /// <summary>The character that stands for a part that only the running game knows.</summary>
    public const char Gap = '\u0001';

    /// <summary>A text that is known only to the running game.</summary>
    public static readonly Spelling Unknown = new(Gap.ToString(), Place: default);

    public bool HasGaps => Text.Contains(Gap);

    /// <summary>True for the game's words for "none", and for a text with gaps in which no letter is known.</summary>
    public bool NamesNothing => Text is "" or "0" or "null" || (HasGaps && !Text.Any(char.IsLetter));
}
