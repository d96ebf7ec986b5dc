using System.Text.RegularExpressions;

namespace NameCheck.Texts;

/// <summary>How our texts are printed: full-width signs beside Chinese, and one name for each thing.</summary>
/// <param name="names">Names that were given up, with those that stand for them now.</param>
public sealed partial class Wording(IReadOnlyDictionary<string, string> names)
{
    /// <summary>The kind of all findings about texts, as the list of exceptions writes it.</summary>
    public const string Kind = "text";

    /// <summary>Reads the table of names in docs/texts.md, whose second column holds what was given up.</summary>
    public static Wording Of(string page) =>
        new(
            File.ReadLines(page)
                .SkipWhile(line => !line.StartsWith("| Name |", StringComparison.Ordinal))
                .Skip(2) // the heading and the line below it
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
            // With three signs on either side one finds the place
            string around = plain[Math.Max(0, sign.Index - 3)..Math.Min(plain.Length, sign.Index + 4)];
            string name = around.Replace(" ", "").Replace("\n", "");
            yield return new(
                Kind,
                name,
                shown.Place,
                $"a narrow \"{sign.Value}\" beside Chinese; it wants its wide sister"
            );
        }
    }

    /// <summary>Colours and the like, which players don't see.</summary>
    [GeneratedRegex(@"\[(?:[0-9A-Fa-f]{6}|-|/?i)\]")]
    private static partial Regex Mark();

    /// <summary>The colon isn't among them: a narrow one stands between a label and its value.</summary>
    [GeneratedRegex(
        @"(?<=[\u3400-\u9FFF！？，。；：）”…]) ?[!?,;()]|[!?,;()](?=[\u3400-\u9FFF！？，。；：（“…])|(?<=[\u3400-\u9FFF])\.\."
    )]
    private static partial Regex NarrowSign();
}
