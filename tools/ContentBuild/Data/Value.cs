using System.Globalization;

namespace ContentBuild.Data;

public readonly record struct Value(double Number, string? Text)
{
    /// <summary>Below this number, a double holds every whole number exactly.</summary>
    private const double LargestWhole = 1e15;

    public static implicit operator Value(double number) => new(number, Text: null);

    public static implicit operator Value(string text) => new(0, text);

    public static Value Parse(string text) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out double number)
            ? number
            : text;

    public double AsNumber => Text == null ? Number : throw new FormulaException($"\"{Text}\" is no number");

    /// <summary>Writes whole numbers in full and others with at most seven digits.</summary>
    public override string ToString() =>
        Text
        ?? (
            Math.Abs(Number) < LargestWhole && Number == Math.Floor(Number)
                ? ((long)Number).ToString(CultureInfo.InvariantCulture)
                : ((float)Number).ToString("0.#######", CultureInfo.InvariantCulture)
        );
}

/// <summary>A formula that can't be read or worked out.</summary>
public sealed class FormulaException(string message) : Exception(message);
