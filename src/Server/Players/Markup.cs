using System.Buffers;
using System.Text;
using System.Text.RegularExpressions;

namespace EmberWilds.Server.Players;

/// <summary>
/// Keeps one player's text from changing what others see. The game's labels obey line breaks, and commands in square
/// brackets, such as colours and links.
/// </summary>
internal static partial class Markup
{
    private static readonly SearchValues<char> Commanding = SearchValues.Create([
        '[',
        ']',
        .. Enumerable.Range(char.MinValue, char.MaxValue).Select(sign => (char)sign).Where(char.IsControl),
    ]);

    /// <summary>Characters that stand for a missing part of a Korean syllable. They count as letters, but are invisible.</summary>
    private static readonly int[] Blanks = [0x115F, 0x1160, 0x3164, 0xFFA0];

    public static bool IsFreeOf(string text) => !text.AsSpan().ContainsAny(Commanding);

    public static bool IsColoursOnly(string text) => IsFreeOf(WithoutColours(text));

    public static string WithoutColours(string text) => Colour().Replace(text, "");

    public static string Disarmed(string text) => text.Replace('[', '【').Replace(']', '】');

    /// <summary>Whether the text can be a name: it has only letters and digits, and all of them are visible.</summary>
    public static bool IsName(string text) =>
        text.EnumerateRunes()
            .All(sign => Rune.IsLetterOrDigit(sign) && Signs.Has(sign) && !Blanks.Contains(sign.Value))
        && !text.Equals("null", StringComparison.OrdinalIgnoreCase);

    [GeneratedRegex(@"\[([0-9A-Fa-f]{6}|[0-9A-Fa-f]{8}|-)\]")]
    private static partial Regex Colour();
}
