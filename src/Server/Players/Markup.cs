using System.Buffers;
using System.Text.RegularExpressions;

namespace EmberWilds.Server.Players;

/// <summary>The game's labels obey line breaks, and what stands in square brackets, such as colours and links. One player's text must not command another's screen.</summary>
internal static partial class Markup
{
    private static readonly SearchValues<char> Commanding = SearchValues.Create([
        '[',
        ']',
        .. Enumerable.Range(char.MinValue, char.MaxValue).Select(sign => (char)sign).Where(char.IsControl),
    ]);

    /// <summary>Nothing in the text would command a label.</summary>
    public static bool IsFreeOf(string text) => !text.AsSpan().ContainsAny(Commanding);

    /// <summary>Colours are all that the text commands.</summary>
    public static bool IsColoursOnly(string text) => IsFreeOf(WithoutColours(text));

    public static string WithoutColours(string text) => Colour().Replace(text, "");

    /// <summary>For a text that somebody has typed: its brackets stay, as ones that mean nothing.</summary>
    public static string Disarmed(string text) => text.Replace('[', '【').Replace(']', '】');

    /// <summary>Letters and digits only: names stand between all kinds of signs in what the game keeps and sends.</summary>
    public static bool IsName(string text) =>
        text.All(char.IsLetterOrDigit) && !text.Equals("null", StringComparison.OrdinalIgnoreCase);

    [GeneratedRegex(@"\[([0-9A-Fa-f]{6}|[0-9A-Fa-f]{8}|-)\]")]
    private static partial Regex Colour();
}
