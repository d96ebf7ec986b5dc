/*
 * Holds a layout file as a tree of elements that is read once, with its numbers parsed in advance.
 * One XmlReader is handed down through the nested constructor calls, and each call leaves it just
 * behind the element it has read. Afterwards the typed getters look attributes up by name: a bit
 * mask rules out most absent names cheaply, then a linear search decides. An absent attribute
 * gives null, a default or the caller's fallback, while a value of the wrong form throws the
 * exception made by Fault, with path and line.
 */
using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>One element of a layout file. Nothing changes it.</summary>
internal sealed class LayoutElement
{
    private readonly string _path;
    private readonly int _line;
    private readonly Word[] _words;

    /// <summary>One bit for each attribute.</summary>
    private readonly ulong _marks;

    /// <param name="Numbers">The value's numbers. A single number fills all four places. Of two numbers, the first is horizontal and the second vertical.</param>
    private readonly record struct Word(string Name, string Value, int Count, Vector4 Numbers);

    public string Element { get; }
    public LayoutElement[] Inside { get; }

    public static LayoutElement Load(string path)
    {
        using var reader = XmlFile.Open(path);
        // Skips the declaration and comments before the root, since the constructor must start on
        // an element.
        reader.MoveToContent();
        return new(reader, path);
    }

    /// <summary>
    /// The path is not opened here; it only serves the messages of Fault.
    /// </summary>
    public static LayoutElement Of(XElement element, string path)
    {
        using var reader = element.CreateReader();
        reader.MoveToContent();
        return new(reader, path);
    }

    private LayoutElement(XmlReader reader, string path)
    {
        (_path, _line, Element) = (path, (reader as IXmlLineInfo)?.LineNumber ?? 0, reader.LocalName);
        _words = new Word[reader.AttributeCount];
        for (int i = 0; reader.MoveToNextAttribute(); i++)
        {
            // Parsed for every attribute, also for plain words, which get the count 0; only
            // Numbers objects to that, when somebody asks for numbers.
            var (count, numbers) = NumbersIn(reader.Value);
            _words[i] = new(reader.LocalName, reader.Value, count, numbers);
            _marks |= MarkOf(reader.LocalName);
        }
        // The loop leaves the reader on the last attribute, where IsEmptyElement would be false
        // even for an empty element.
        reader.MoveToElement();
        Inside = reader.IsEmptyElement ? [] : [.. ReadInside(reader, path)];
        // Steps over the end tag, or over the empty element itself, so that the loop of the parent
        // finds the next sibling.
        reader.Read();
    }

    /// <summary>
    /// The constructor moves the reader past the whole child, so only other nodes, such as text and
    /// comments, need a Read here.
    /// </summary>
    private static IEnumerable<LayoutElement> ReadInside(XmlReader reader, string path)
    {
        reader.Read();
        while (reader.NodeType != XmlNodeType.EndElement)
            if (reader.NodeType == XmlNodeType.Element)
                yield return new(reader, path);
            else
                reader.Read();
    }

    /// <summary>
    /// "4" gives (4, 4, 4, 4) with count 1, and "8 2" gives (8, 2, 8, 2) with count 2. A part that
    /// is no number, or a fifth part, makes the count 0.
    /// </summary>
    private static (int Count, Vector4 Numbers) NumbersIn(ReadOnlySpan<char> text)
    {
        Span<float> numbers = stackalloc float[4];
        int count = 0;
        foreach (var range in text.Split(' '))
        {
            var part = text[range];
            if (part.IsEmpty)
                continue;
            if (count == 4 || !float.TryParse(part, CultureInfo.InvariantCulture, out numbers[count++]))
                return default;
        }
        if (count == 1)
            numbers.Fill(numbers[0]);
        else if (count == 2)
            (numbers[2], numbers[3]) = (numbers[0], numbers[1]);
        return (count, new(numbers));
    }

    /// <summary>
    /// A default Word has a null Value, so a name that passes the mask but is not found still gives
    /// null.
    /// </summary>
    public string? this[string name] => MayHave(name) ? Find(name).Value : null;

    private Word Find(string name)
    {
        foreach (ref readonly var word in _words.AsSpan())
            if (word.Name == name)
                return word;
        return default;
    }

    /// <summary>False when the element surely lacks an attribute.</summary>
    private bool MayHave(string name) => (_marks & MarkOf(name)) != 0;

    /// <summary>
    /// For "id" the sum is 105 * 7 + 100 + 2 = 837, which is bit 5. Names may share a bit; that
    /// only costs a search in vain.
    /// </summary>
    private static ulong MarkOf(string name) => 1ul << (name[0] * 7 + name[^1] + name.Length); // a shift by more than 63 starts again at 0

    public bool Yes(string name) => this[name] == "yes";

    public float? Number(string name) => MayHave(name) ? Numbers(name, wanted: 1)?.X : null;

    public float Number(string name, float otherwise) => Number(name) ?? otherwise;

    public Vector2? Pair(string name) =>
        MayHave(name) && Numbers(name, wanted: 2) is { } four ? new(four.X, four.Y) : null;

    public Vector4 Four(string name) => MayHave(name) && Numbers(name, wanted: 4) is { } four ? four : default;

    private Vector4? Numbers(string name, int wanted)
    {
        var word = Find(name);
        if (word.Name == null)
            return null;
        // One number suits any request, because it fills all four places, and two suit a request
        // for four. Three numbers suit none of the getters.
        bool fits = word.Count == 1 || word.Count == wanted || (word.Count, wanted) == (2, 4);
        return fits ? word.Numbers : throw Fault(name, $"must be {wanted} numbers");
    }

    public Colour Colour(string name, Colour otherwise)
    {
        if (this[name] is not { } text)
            return otherwise;
        // The full name is needed because this method hides the type Colour.
        return Engine.Colour.TryParse(text, out var colour) ? colour : throw Fault(name, "is no colour");
    }

    public T Choice<T>(string name, T otherwise)
        where T : struct, Enum
    {
        if (this[name] is not { } text)
            return otherwise;
        return Enum.TryParse<T>(text, ignoreCase: true, out var value)
            ? value
            : throw Fault(name, $"is none of {string.Join(", ", Enum.GetNames<T>())}");
    }

    /// <summary>
    /// Returns the exception instead of throwing it, so that callers can use it in a throw
    /// expression.
    /// </summary>
    public FormatException Fault(string name, string what) =>
        new($"{_path}({_line}): {Element} {name}=\"{this[name]}\" {what}");
}
