using System.Text.RegularExpressions;

namespace NameCheck.Texts;

/// <summary>Checks how texts are written: full-width punctuation beside Chinese characters, and one name for each thing.</summary>
/// <param name="names">Names that are no longer used, each with the name that has replaced it.</param>
public sealed partial class Wording(IReadOnlyDictionary<string, string> names)
{
    public const string Kind = "text";

    public static Wording Of(string page) =>
        new(
            File.ReadLines(page)
                .SkipWhile(line => !line.StartsWith("| Name |", StringComparison.Ordinal))
                .Skip(2)
                .TakeWhile(line => line.StartsWith('|'))
                .Select(line => line.Split('|', StringSplitOptions.TrimEntries))
                .SelectMany(cells => cells[2].Split('、').Select(givenUp => (givenUp, Name: cells[1])))
                .ToDictionary(pair => pair.givenUp, pair => pair.Name)
        );

    public IEnumerable<Finding> Check(ShownText shown)
    {
        foreach (var (givenUp, name) in names)
            if (shown.Text.Contains(givenUp, StringComparison.Ordinal))
                yield return new(
                    Kind,
                    givenUp,
                    shown.Place,
                    $"\"{givenUp}\" is called \"{name}\" now (docs/texts.md)"
                );
        string plain = Mark().Replace(shown.Text, "");
        if (NarrowSign().Match(plain) is { Success: true } sign)
        {
            string around = plain[Math.Max(0, sign.Index - 3)..Math.Min(plain.Length, sign.Index + 4)];
            string name = around.Replace(" ", "").Replace("\n", "");
            yield return new(
                Kind,
                name,
                shown.Place,
                $"a narrow \"{sign.Value}\" beside Chinese; write the full-width sign"
            );
        }
    }

    [GeneratedRegex(@"\[(?:[0-9A-Fa-f]{6}|-|/?i)\]")]
    private static partial Regex Mark();

    /// <summary>A narrow colon may stand between a label and its value.</summary>
    [GeneratedRegex(
        @"(?<=[\u3400-\u9FFF！？，。；：）”…]) ?[!?,;()]|[!?,;()](?=[\u3400-\u9FFF！？，。；：（“…])|(?<=[\u3400-\u9FFF])\.\."
    )]
    private static partial Regex NarrowSign();
}
