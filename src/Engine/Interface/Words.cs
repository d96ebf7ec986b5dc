/*
 * Reads an XML element and everything inside it into a tree that is complete once the constructor
 * returns. The constructor and ReadInside call each other while they share one reader, and each
 * relies on where the other leaves it. Afterwards the typed methods look a word up through the
 * indexer and turn its text into numbers, colours or choices. A missing word gives null or a
 * default, but one that can't be read throws a Fault with path and line.
 */
using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>
/// One element of a layout file: its attributes, read as what they mean, and the elements inside it.
/// Nothing changes it, so all games of a process may build from the same one.
/// </summary>
internal sealed class Words
{
    private readonly string _path;
    /// <summary>
    /// Only for error messages; 0 if the reader knows no lines.
    /// </summary>
    private readonly int _line;
    private readonly (string Name, string Value)[] _words;

    /// <summary>One bit for each word, so that most of the many it is asked for and doesn't have need no search.</summary>
    private readonly ulong _marks;

    public string Element { get; }
    public Words[] Inside { get; }

    public static Words Load(string path)
    {
        using var reader = XmlReader.Create(path, new() { IgnoreComments = true, IgnoreWhitespace = true });
        reader.MoveToContent();
        return new(reader, path);
    }

    public static Words Of(XElement element, string path)
    {
        using var reader = element.CreateReader();
        reader.MoveToContent();
        return new(reader, path);
    }

    /// <summary>Leaves the reader behind the element.</summary>
    private Words(XmlReader reader, string path)
    {
        (_path, _line, Element) = (path, (reader as IXmlLineInfo)?.LineNumber ?? 0, reader.LocalName);
        _words = new (string, string)[reader.AttributeCount];
        // Moves through the attributes, and gathers their bits in the same pass.
        for (int i = 0; reader.MoveToNextAttribute(); i++)
        {
            _words[i] = (reader.LocalName, reader.Value);
            _marks |= MarkOf(reader.LocalName);
        }
        // The reader still stands on the last attribute, and whether the element is empty must be
        // asked of the element itself.
        reader.MoveToElement();
        // The list is filled at once, since the lazy ReadInside has to finish before the reader
        // moves on.
        Inside = reader.IsEmptyElement ? [] : [.. ReadInside(reader, path)];
        // Steps over the end tag, or over the empty element, so that the parent's loop finds the
        // next sibling.
        reader.Read();
    }

    /// <summary>
    /// Stops at the parent's end tag without passing it. After a child no further Read is needed,
    /// as its constructor has already moved the reader on; another one would skip a sibling.
    /// </summary>
    private static IEnumerable<Words> ReadInside(XmlReader reader, string path)
    {
        reader.Read();
        while (reader.NodeType != XmlNodeType.EndElement)
            if (reader.NodeType == XmlNodeType.Element)
                yield return new(reader, path);
            else
                reader.Read();
    }

    public string? this[string name]
    {
        get
        {
            // A missing bit proves that the word isn't there. A set bit may come from another
            // word, so the search still has to compare names.
            if ((_marks & MarkOf(name)) == 0)
                return null;
            foreach (var (word, value) in _words) // a few, so that any index would be slower
                if (word == name)
                    return value;
            return null;
        }
    }

    /// <summary>
    /// For tint this is 116 * 7 + 116 + 4 = 932, which is bit 36 modulo 64. The name must not be
    /// empty.
    /// </summary>
    private static ulong MarkOf(string name) => 1ul << (name[0] * 7 + name[^1] + name.Length); // shifts count modulo 64

    public bool Yes(string name) => this[name] == "yes";

    public float? Number(string name)
    {
        if (this[name] is not { } text)
            return null;
        float number = 0;
        // Treats the single float as a span of length 1, so that it is read by the same rules as
        // pairs and fours.
        Read(name, text, new(ref number));
        return number;
    }

    public float Number(string name, float otherwise) => Number(name) ?? otherwise;

    public Vector2? Pair(string name)
    {
        if (this[name] is not { } text)
            return null;
        Span<float> numbers = stackalloc float[2];
        Read(name, text, numbers);
        return new(numbers);
    }

    /// <summary>
    /// A missing word gives four zeros, which the caller can't tell from written ones.
    /// </summary>
    public Vector4 Four(string name)
    {
        if (this[name] is not { } text)
            return default;
        Span<float> numbers = stackalloc float[4];
        Read(name, text, numbers);
        return new(numbers);
    }

    public Colour Colour(string name, Colour otherwise)
    {
        if (this[name] is not { } text)
            return otherwise;
        return Engine.Colour.TryParse(text, out var colour) ? colour : throw Fault(name, "is no colour");
    }

    /// <summary>
    /// Upper and lower case don't matter here, unlike in Yes. The error lists all names that would
    /// be allowed.
    /// </summary>
    public T Choice<T>(string name, T otherwise)
        where T : struct, Enum
    {
        if (this[name] is not { } text)
            return otherwise;
        return Enum.TryParse<T>(text, ignoreCase: true, out var value)
            ? value
            : throw Fault(name, $"is none of {string.Join(", ", Enum.GetNames<T>())}");
    }

    /// <summary>Fills the numbers; one that stands alone is meant for all.</summary>
    private void Read(string name, ReadOnlySpan<char> text, Span<float> numbers)
    {
        int at = 0;
        foreach (var range in text.Split(' '))
        {
            var part = text[range];
            // Several spaces in a row give empty parts, which don't count as numbers.
            if (part.IsEmpty)
                continue;
            // The length is checked first, so a number too many throws before anything is written
            // behind the span.
            if (at == numbers.Length || !float.TryParse(part, CultureInfo.InvariantCulture, out numbers[at++]))
                throw Fault(name, $"must be {numbers.Length} numbers");
        }
        // For four numbers, "5" gives 5 5 5 5 and "1 2" gives 1 2 1 2, while three numbers or none
        // are an error.
        if (at == 1)
            numbers.Fill(numbers[0]);
        else if (at == 2 && numbers.Length == 4)
            (numbers[2], numbers[3]) = (numbers[0], numbers[1]); // across and down
        else if (at != numbers.Length)
            throw Fault(name, $"must be {numbers.Length} numbers");
    }

    /// <summary>
    /// Only makes the exception, and the caller throws it. The message shows the place in the file,
    /// the element and the word as written.
    /// </summary>
    public FormatException Fault(string name, string what) =>
        new($"{_path}({_line}): {Element} {name}=\"{this[name]}\" {what}");
}
