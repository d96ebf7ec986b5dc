namespace EmberWilds;

/// <summary>One thing that is said about an item, in its colour.</summary>
public record ItemLine(string Text, Colour Colour);

/// <summary>A value of an item. Cards set its pieces in columns; a plain label shows <see cref="ItemLine.Text"/>.</summary>
/// <param name="Difference">To the worn piece, with its sign; "" when there is none.</param>
public sealed record StatLine(
    string Name,
    [property: PictureName] string Icon,
    string Value,
    string Difference = ""
) : ItemLine($"[5BC6FB]{Name}: {Value}[-]{Comparison(Difference)}", Colour.White)
{
    /// <summary>The part of the value that is compared; "" when it is all of it.</summary>
    public string Basis { get; init; } = "";

    /// <summary>It is higher than the worn piece's.</summary>
    public bool IsBetter => Difference.StartsWith('+');

    private static string Comparison(string difference) =>
        difference switch
        {
            "" => "",
            ['+', ..] => $" [44FF45]({difference})[-]",
            _ => $" [BC3636]({difference})[-]",
        };
}
