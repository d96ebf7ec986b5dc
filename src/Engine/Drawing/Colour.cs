using System.Globalization;

namespace Engine;

/// <summary>A colour with straight alpha. Its red, green and blue may be above 1, which is brighter than white.</summary>
public readonly record struct Colour(float R, float G, float B, float A = 1)
{
    public static readonly Colour White = new(1, 1, 1),
        Clear = new(1, 1, 1, 0),
        Black = new(0, 0, 0);

    public Colour(Vector4 v)
        : this(v.X, v.Y, v.Z, v.W) { }

    public Vector4 ToVector4() => new(R, G, B, A);

    /// <summary>The same colour with its alpha multiplied by <paramref name="alpha"/>.</summary>
    public Colour Fade(float alpha) => this with { A = A * alpha };

    public static Colour operator *(Colour a, Colour b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public static Colour operator *(Colour a, float k) => new(a.R * k, a.G * k, a.B * k, a.A);

    public static Colour Lerp(Colour a, Colour b, float t) =>
        new(Vector4.Lerp(a.ToVector4(), b.ToVector4(), t));

    /// <summary>Returns the higher red, green and blue of two colours.</summary>
    public static Colour Brighter(Colour a, Colour b) => new(Vector4.Max(a.ToVector4(), b.ToVector4()));

    public static Colour FromBytes(int r, int g, int b, int a = 255) =>
        new(r / 255f, g / 255f, b / 255f, a / 255f);

    /// <summary>Reads "RRGGBB" or "RRGGBBAA", with or without # in front.</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out Colour colour)
    {
        text = text.TrimStart('#');
        colour = White;
        if (
            text.Length is not (6 or 8)
            || !uint.TryParse(text, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out uint v)
        )
            return false;
        if (text.Length == 6)
            v = v << 8 | 0xff;
        colour = FromBytes((int)(v >> 24), (int)(v >> 16 & 255), (int)(v >> 8 & 255), (int)(v & 255));
        return true;
    }

    public static Colour Parse(ReadOnlySpan<char> text) =>
        TryParse(text, out var colour)
            ? colour
            : throw new FormatException($"\"{text}\" is no colour like FF7A1F");
}
