namespace Engine;

public readonly record struct TextLook(Colour? Colour, bool Italic, bool Underlined, string? Link);

/// <summary>
/// Reads the markup in texts: [RRGGBB] and [RRGGBBAA] begin a colour, [-] goes back to the colour before, [i] turns
/// italics on and off, [u]…[/u] underlines, [url=…]…[/url] marks a link, and [key=w] shows what is printed on that key of
/// the player's own keyboard. Any other bracket is part of the text, and so is a <see cref="Quoted"/> one.
/// </summary>
public ref struct Markup(ReadOnlySpan<char> text)
{
    /// <summary>An invisible character without width. After a bracket it keeps the bracket from counting as markup.</summary>
    private const char Quote = '\u2060';

    private ReadOnlySpan<char> _rest = text,
        _afterKey;
    private Stack<Colour>? _colours; // the outer colours, to which [-] goes back

    public TextLook Look { get; private set; }

    /// <summary>False at the end of the text.</summary>
    public bool Next(out int character)
    {
        while (_rest.Length > 0 ? _rest[0] == '[' && TakeSign() || TakeQuote() : GoOnAfterKey()) { }
        character = 0;
        if (_rest.IsEmpty)
            return false;
        System.Text.Rune.DecodeFromUtf16(_rest, out var rune, out int length);
        _rest = _rest[length..];
        character = rune.Value;
        return true;
    }

    public readonly bool GoesOnWith(string oneOf) => _rest.Length > 0 && oneOf.Contains(_rest[0]);

    /// <summary>Keeps the brackets in a text that somebody else has written from counting as markup.</summary>
    public static string Quoted(string text) => text.Replace("[", $"[{Quote}");

    private bool GoOnAfterKey()
    {
        _rest = _afterKey;
        _afterKey = default;
        return _rest.Length > 0;
    }

    private bool TakeQuote()
    {
        if (_rest[0] != Quote)
            return false;
        _rest = _rest[1..];
        return true;
    }

    private bool TakeSign()
    {
        int end = _rest.IndexOf(']');
        if (end < 0)
            return false;
        var sign = _rest[1..end];
        if (sign.SequenceEqual("-"))
            Look = Look with { Colour = _colours?.TryPop(out var next) == true ? next : null };
        else if (sign.Length is 6 or 8 && !sign.Contains('#') && Colour.TryParse(sign, out var colour))
        {
            if (Look.Colour is { } below)
                (_colours ??= new()).Push(below);
            Look = Look with { Colour = colour };
        }
        else if (sign.SequenceEqual("i"))
            Look = Look with { Italic = !Look.Italic };
        else if (sign.SequenceEqual("/i"))
            Look = Look with { Italic = false };
        else if (sign.SequenceEqual("u"))
            Look = Look with { Underlined = true };
        else if (sign.SequenceEqual("/u"))
            Look = Look with { Underlined = false };
        else if (sign.StartsWith("url="))
            Look = Look with { Link = sign[4..].ToString() };
        else if (sign.SequenceEqual("/url"))
            Look = Look with { Link = null };
        else if (sign.StartsWith("key=") && KeyNames.Read(sign[4..].ToString()) is [var key])
        {
            _afterKey = _rest[(end + 1)..];
            _rest = KeyNames.Shown(key);
            return true;
        }
        else
            return false;
        _rest = _rest[(end + 1)..];
        return true;
    }

    public static string Plain(string text)
    {
        if (!text.Contains('['))
            return text;
        var plain = new System.Text.StringBuilder(text.Length);
        var markup = new Markup(text);
        while (markup.Next(out int character))
            plain.Append(new System.Text.Rune(character));
        return plain.ToString();
    }
}
