using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace Engine;

/// <summary>The attributes of one layout element, read as what they mean.</summary>
internal readonly struct Words(XElement element, string path)
{
    public string Element => element.Name.LocalName;

    public string? this[string name] => element.Attribute(name)?.Value;

    public bool Yes(string name) => this[name] == "yes";

    public float? Number(string name) => this[name] is { } text ? Read(name, text, 1)[0] : null;

    public float Number(string name, float otherwise) => Number(name) ?? otherwise;

    public Vector2? Pair(string name) =>
        this[name] is { } text
            ? Read(name, text, 2) is var n
                ? new(n[0], n[1])
                : null
            : null;

    public Vector4 Four(string name) =>
        this[name] is { } text
            ? Read(name, text, 4) is var n
                ? new(n[0], n[1], n[2], n[3])
                : default
            : default;

    public Colour Colour(string name, Colour otherwise)
    {
        if (this[name] is not { } text)
            return otherwise;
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

    /// <summary>Reads numbers; one that stands alone is meant for all.</summary>
    private float[] Read(string name, string text, int count)
    {
        float[] numbers = new float[count];
        int at = 0;
        foreach (var range in text.AsSpan().Split(' '))
        {
            var part = text.AsSpan()[range];
            if (part.IsEmpty)
                continue;
            if (at == count || !float.TryParse(part, CultureInfo.InvariantCulture, out numbers[at++]))
                throw Fault(name, $"must be {count} numbers");
        }
        if (at == 1)
            Array.Fill(numbers, numbers[0]);
        else if (at == 2 && count == 4)
            (numbers[2], numbers[3]) = (numbers[0], numbers[1]); // across and down
        else if (at != count)
            throw Fault(name, $"must be {count} numbers");
        return numbers;
    }

    public FormatException Fault(string name, string what) =>
        new($"{path}({((IXmlLineInfo)element).LineNumber}): {element.Name} {name}=\"{this[name]}\" {what}");
}
