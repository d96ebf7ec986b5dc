namespace NameCheck;

/// <summary>
/// A text that an expression can have, and where it is written. Parts that only the running game knows are replaced by a
/// gap.
/// </summary>
public readonly record struct Spelling(string Text, Place Place)
{
    public const char Gap = '\u0001';

    public static readonly Spelling Unknown = new(Gap.ToString(), Place: default);

    public bool HasGaps => Text.Contains(Gap);

    /// <summary>True for the game's words for "none", and for a text with gaps in which no letter is known.</summary>
    public bool NamesNothing => Text is "" or "0" or "null" || (HasGaps && !Text.Any(char.IsLetter));
}
