namespace Engine;

/// <summary>The game's typefaces: Black for titles, buttons, names and numbers, Bold for running text.</summary>
public enum Face
{
    Bold,
    Black,
}

/// <summary>How a text is written. All lengths are in the units of the one who draws it.</summary>
/// Height of a Chinese character.
/// <param name="OutlineWidth">Width of the dark outline; 0 = none.</param>
/// <param name="Spacing">Extra space between the characters.</param>
/// <param name="LineHeight">Distance of the lines in parts of the size.</param>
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
