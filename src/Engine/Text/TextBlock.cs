using System.Runtime.InteropServices;

namespace Engine;

public enum Align
{
    Middle,
    Left,
    Right,
}

/// <summary>
/// A text that is broken into lines, with a place for each character. Places are in text units with y down. The origin is
/// the middle of a centred block, and otherwise the middle of the edge to which the text is aligned.
/// </summary>
public sealed class TextBlock
{
    /// <summary>Distance of the base line below the middle of a line, in parts of the size.</summary>
    private const float BaseLine = 0.372f;

    private const char Dots = '…';
    private const int LeastInLastLine = 3;

    /// <summary>Characters that never begin a line.</summary>
    private const string Closing = "，。、；：！？”’）》】」』〉…,.;:!?)]}%/";

    /// <summary>Characters that never end a line.</summary>
    private const string Opening = "“‘（《【「『〈([{";

    /// <summary>If one of these characters follows a line break of the text, the line break is left out.</summary>
    private const string Pauses = "，。、；：";

    /// <summary>Characters that stay with the digit that follows.</summary>
    private const string BeforeDigits = "+-./";

    /// <summary>X and Y are the left end of the character's base line.</summary>
    public readonly record struct Placed(int Character, float X, float Y, float Width, TextLook Look);

    private readonly List<Placed> _characters = [];
    public IReadOnlyList<Placed> Characters => _characters;
    internal ReadOnlySpan<Placed> Span => CollectionsMarshal.AsSpan(_characters);

    public TextStyle Style { get; private set; }
    public int Lines { get; private set; }
    public Vector2 Size { get; private set; }

    public bool IsCutShort { get; private set; }

    /// <summary>Lays out a text. Lines longer than <paramref name="width"/> are broken; 0 = never.</summary>
    /// <param name="mostLines">0 = as many as the text takes.</param>
    public void Set(
        Fonts fonts,
        string text,
        TextStyle style,
        Align align = Align.Middle,
        float width = 0,
        int mostLines = 0
    )
    {
        Lay(fonts, text, style, align, width, mostLines);
        if (width <= 0 || Lines <= 1 || IsCutShort)
            return;
        if (align == Align.Middle)
            Balance(fonts, text, style, width, Lines);
        else if (LastLine < LeastInLastLine)
            FillLastLine(fonts, text, style, align, width, Lines);
    }

    private int LastLine => _characters.Count - 1 - _characters.FindLastIndex(c => c.Y < _characters[^1].Y);

    /// <summary>Fills a short last line by making all lines a little shorter, if this takes no more lines.</summary>
    private void FillLastLine(Fonts fonts, string text, TextStyle style, Align align, float width, int lines)
    {
        for (int shorter = 1; shorter <= LeastInLastLine + 1 && shorter * style.Size < width; shorter++)
        {
            Lay(fonts, text, style, align, width - shorter * style.Size);
            if (Lines > lines)
                break;
            if (LastLine >= LeastInLastLine)
                return;
        }
        Lay(fonts, text, style, align, width);
    }

    /// <summary>
    /// Finds the narrowest width at which the text still has this many lines, or a slightly larger one at which all lines
    /// end after a clause.
    /// </summary>
    private void Balance(Fonts fonts, string text, TextStyle style, float width, int lines)
    {
        const float MostUneven = 1.4f;
        float tooNarrow = 0,
            even = width;
        while (even - tooNarrow > style.Size / 2)
        {
            float tried = (tooNarrow + even) / 2;
            Lay(fonts, text, style, Align.Middle, tried);
            if (Lines > lines)
                tooNarrow = tried;
            else
                even = tried;
        }
        for (float tried = even; tried <= Math.Min(width, even * MostUneven); tried += style.Size / 2)
        {
            Lay(fonts, text, style, Align.Middle, tried);
            if (Lines == lines && LinesEndAfterClauses())
                return;
        }
        Lay(fonts, text, style, Align.Middle, even);
    }

    private bool LinesEndAfterClauses()
    {
        for (int i = 1; i < _characters.Count; i++)
            if (
                _characters[i].Y != _characters[i - 1].Y
                && !Closing.Contains((char)_characters[i - 1].Character)
            )
                return false;
        return true;
    }

    private void Lay(Fonts fonts, string text, TextStyle style, Align align, float width, int mostLines = 0)
    {
        Style = style;
        _characters.Clear();
        var font = fonts[style.Face];
        var markup = new Markup(text);
        int lineStart = 0,
            lines = 0;
        float x = 0,
            widest = 0;
        while (markup.Next(out int character))
        {
            if (character == '\n')
            {
                if (!markup.GoesOnWith(Pauses))
                    EndLine(_characters.Count);
                continue;
            }
            float advance = font.Advance(character) * style.Size;
            if (width > 0 && x + advance > width + 0.01f && _characters.Count > lineStart)
                Break(character);
            _characters.Add(new(character, x, lines, advance, markup.Look));
            x += advance + style.Spacing;
        }
        EndLine(_characters.Count);
        IsCutShort = mostLines > 0 && _characters.Count > 0 && _characters[^1].Y >= mostLines;
        if (IsCutShort)
            CutAfter(mostLines, font.Advance(Dots) * style.Size);
        if (mostLines > 0)
            lines = Math.Min(lines, mostLines);
        Lines = lines;
        Size = new(widest, lines * style.Size * style.LineHeight);
        float top = (1 - lines) / 2f * style.Size * style.LineHeight + BaseLine * style.Size;
        for (int i = 0; i < _characters.Count; i++)
            _characters[i] = _characters[i] with
            {
                Y = top + _characters[i].Y * style.Size * style.LineHeight,
            };

        void Break(int next)
        {
            int at = _characters.Count;
            while (at > lineStart + 1 && !MayBreak(at, next))
                at--;
            if (at <= lineStart + 1 && !MayBreak(at, next))
                at = _characters.Count;
            float shift = at < _characters.Count ? _characters[at].X : x;
            EndLine(at);
            for (int i = at; i < _characters.Count; i++)
                _characters[i] = _characters[i] with { X = _characters[i].X - shift, Y = lines };
            x = at < _characters.Count ? _characters[^1].X + _characters[^1].Width + style.Spacing : 0;
        }

        bool MayBreak(int at, int next)
        {
            int after = at < _characters.Count ? _characters[at].Character : next,
                before = _characters[at - 1].Character;
            bool inNumber = char.IsAsciiDigit((char)after) && BeforeDigits.Contains((char)before);
            return !Closing.Contains((char)after)
                && !Opening.Contains((char)before)
                && !inNumber
                && !(char.IsAsciiLetterOrDigit((char)before) && char.IsAsciiLetterOrDigit((char)after));
        }

        void EndLine(int end)
        {
            float length = end > lineStart ? _characters[end - 1].X + _characters[end - 1].Width : 0;
            float shift = align switch
            {
                Align.Left => 0,
                Align.Right => -length,
                _ => -length / 2,
            };
            for (int i = lineStart; i < end; i++)
                _characters[i] = _characters[i] with { X = _characters[i].X + shift };
            widest = Math.Max(widest, length);
            (lineStart, x) = (end, 0);
            lines++;
        }
    }

    /// <summary>Cuts the text off after this many lines, and ends it with dots. Each character's Y is still the number of its line here.</summary>
    private void CutAfter(int lines, float dotsWidth)
    {
        int kept = _characters.FindLastIndex(c => c.Y < lines) + 1;
        _characters.RemoveRange(kept, _characters.Count - kept);
        if (kept > 0)
            _characters[^1] = _characters[^1] with { Character = Dots, Width = dotsWidth };
    }

    public string? LinkAt(Vector2 at)
    {
        float half = Style.Size * Style.LineHeight / 2,
            middle = BaseLine * Style.Size;
        foreach (var c in _characters)
            if (
                c.Look.Link != null
                && at.X >= c.X
                && at.X < c.X + c.Width + Style.Spacing
                && Math.Abs(at.Y - (c.Y - middle)) <= half
            )
                return c.Look.Link;
        return null;
    }
}
