namespace Engine;

/// <summary>Replaces the colours of texts on dark windows by those of the theme.</summary>
public sealed class TextPalette
{
    private readonly Dictionary<uint, Colour> _tones = [];

    private (Colour Asked, Colour Shown) _last;

    /// <param name="file">Each line has a colour and the colour that is shown instead.</param>
    internal static TextPalette Load(string file)
    {
        var tones = new TextPalette();
        if (File.Exists(file))
            foreach (string line in File.ReadLines(file))
                if (line.Split(' ') is [var asked, var shown])
                    tones._tones[KeyOf(Colour.Parse(asked))] = Colour.Parse(shown);
        return tones;
    }

    public Colour Of(Colour asked) =>
        _tones.TryGetValue(KeyOf(asked), out var tone) ? tone with { A = asked.A } : asked;

    internal Colour OnDark(Colour asked)
    {
        if (asked != _last.Asked)
            _last = (asked, Legibility.OnDark(Of(asked)));
        return _last.Shown;
    }

    private static uint KeyOf(Colour colour) => Part(colour.R) << 16 | Part(colour.G) << 8 | Part(colour.B);

    private static uint Part(float value) => (uint)MathF.Round(Math.Clamp(value, 0, 1) * 255);
}
