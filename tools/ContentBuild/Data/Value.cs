using System.Globalization;

namespace ContentBuild.Data;

/// <summary>What a formula works with: a number or a text.</summary>
public readonly record struct Value(double Number, string? Text)
{
    /// <summary>Further up a double has no sure last digit.</summary>
    private const double LargestWhole = 1e15;

    public static implicit operator Value(double number) => new(number, Text: null);

    public static implicit operator Value(string text) => new(0, text);

    /// <summary>A number if it reads as one, otherwise the text itself.</summary>
    public static Value Parse(string text) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out double number)
            ? number
            : text;

    /// <summary>Throws for a text, whose <see cref="Number"/> is 0.</summary>
    public double AsNumber => Text == null ? Number : throw new FormulaException($"\"{Text}\" is no number");

    /// <summary>Whole numbers in full, others with seven digits at most, so that 0.1 + 0.2 reads 0.3.</summary>
    public override string ToString() =>
        Text
        ?? (
            Math.Abs(Number) < LargestWhole && Number == Math.Floor(Number)
                ? ((long)Number).ToString(CultureInfo.InvariantCulture)
                : ((float)Number).ToString("0.#######", CultureInfo.InvariantCulture)
        );
}

/// <summary>A formula that can't be read or worked out; its reader adds file and line.</summary>
public sealed class FormulaException(string message) : Exception(message);
