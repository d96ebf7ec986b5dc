/*
 * Holds an edit in progress as an immutable value: each edit or move returns a new draft and
 * leaves the old one as it was. The caret counts UTF-16 units from 0 to the text's length, and a
 * step takes both halves of a surrogate pair.
 */
namespace Engine;

/// <summary>A text that somebody is writing, and the caret's place in it.</summary>
internal readonly record struct Draft(string Text, int Caret, bool IsChosen = false)
{
    public Draft(string text)
        : this(text, text.Length) { }

    public Draft Write(string more, int mostCharacters)
    {
        if (IsChosen)
            return new Draft("").Write(more, mostCharacters);
        // With 398 of 400 characters used, five new ones are cut to two; a full text takes none.
        string fitting = Cut(more, mostCharacters - Text.Length);
        return new(Text.Insert(Caret, fitting), Caret + fitting.Length);
    }

    /// <summary>Cuts a text to a length, but never leaves half a character.</summary>
    public static string Cut(string text, int length) =>
        text.Length <= length ? text
        : length <= 0 ? ""
        : text[..(char.IsLowSurrogate(text[length]) ? length - 1 : length)];

    public Draft DeleteBefore() => Delete(Before, Caret);

    public Draft DeleteBehind() => Delete(Caret, Behind);

    private Draft Delete(int from, int to) => IsChosen ? new("") : new(Text.Remove(from, to - from), from);

    public Draft GoLeft() => new(Text, IsChosen ? 0 : Before);

    public Draft GoRight() => new(Text, IsChosen ? Text.Length : Behind);

    /// <summary>
    /// Searches only before the caret: in "ab\ncd" with the caret at 5 it finds 2 and goes to 3.
    /// Without a line break, -1 + 1 gives 0.
    /// </summary>
    public Draft GoToStartOfLine() => new(Text, Text.LastIndexOf('\n', Math.Max(0, Caret - 1), Caret) + 1);

    public Draft GoToEndOfLine() =>
        new(Text, Text.IndexOf('\n', Caret) is >= 0 and var end ? end : Text.Length);

    public Draft ChooseAll() => new(Text, Text.Length, IsChosen: Text.Length > 0);

    private int Before =>
        Caret - (Caret >= 2 && char.IsLowSurrogate(Text[Caret - 1]) ? 2 : Math.Min(Caret, 1));

    private int Behind =>
        Math.Min(Text.Length, Caret + (Caret < Text.Length && char.IsHighSurrogate(Text[Caret]) ? 2 : 1));
}
