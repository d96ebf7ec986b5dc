namespace Engine;

/// <summary>The game's typefaces: Black for titles, buttons, names and numbers, Bold for running text.</summary>
public enum Face
{
    Bold,
    Black,
}

/// <summary>How a text is written. Lengths are in the caller's units.</summary>
/// <param name="Size">The height of a Chinese character.</param>
/// <param name="LineHeight">As a multiple of the font size.</param>
public readonly record struct TextStyle(
    Face Face,
    float Size,
    float OutlineWidth = 0,
    float Spacing = 0,
    float LineHeight = 1.5f
)
{
    public static readonly Colour InkColour = Colour.Parse("1A1422");
}
