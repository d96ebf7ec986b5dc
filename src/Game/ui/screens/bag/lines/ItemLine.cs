namespace EmberWilds;

public record ItemLine(string Text, Colour Colour);

/// <summary>A value of an item.</summary>
/// <param name="Difference">How far the value is above or below the worn piece's, with its sign; "" when there is no
/// difference.</param>
public sealed record StatLine(
    string Name,
    [property: PictureName] string Icon,
    string Value,
    string Difference = ""
) : ItemLine($"[5BC6FB]{Name}: {Value}[-]{Comparison(Difference)}", Colour.White)
{
    /// <summary>
    /// The value without any bonus, if only this part is compared with the worn piece. Otherwise "".
    /// </summary>
    public string Basis { get; init; } = "";

    public bool IsBetter => Difference.StartsWith('+');

    private static string Comparison(string difference) =>
        difference switch
        {
            "" => "",
            ['+', ..] => $" [44FF45]({difference})[-]",
            _ => $" [BC3636]({difference})[-]",
        };
}
