using System.Text.RegularExpressions;

namespace NameCheck;

public sealed class NameSet(string kind, IEnumerable<string> names)
{
    public string Kind { get; } = kind;
    public IReadOnlySet<string> Names { get; } = names.ToHashSet();

    /// <summary>Whether a name is valid although <see cref="Names"/> doesn't have it.</summary>
    public Func<string, bool> Derives { get; init; } = _ => false;

    /// <summary>Null for names that aren't keys of a table.</summary>
    public string? Table { get; init; }

    /// <summary>For a text with gaps, whether any name fits it.</summary>
    public bool Has(string text)
    {
        if (!text.Contains(Spelling.Gap))
            return Names.Contains(text) || Derives(text);
        var pattern = new Regex($"^{string.Join(".*", text.Split(Spelling.Gap).Select(Regex.Escape))}$");
        const char AnyNumber = '1';
        return Names.Any(pattern.IsMatch) || Derives(text.Replace(Spelling.Gap, AnyNumber));
    }

    public Finding? Check(Spelling spelling)
    {
        if (spelling.NamesNothing || (Table != null && spelling.Text[0] == Spelling.Gap)) // when the beginning of a key is unknown, nothing can be checked
            return null;
        string name = spelling.Text.Replace(Spelling.Gap, '?');
        if (!Has(spelling.Text))
        {
            string what =
                Table == null ? $"no {Kind} \"{name}\"" : $"no {Kind} \"{name}\" in the table {Table}";
            return new(Kind, name, spelling.Place, what) { Valid = Names };
        }
        if (spelling.HasGaps && Table == null)
            return new(
                Kind,
                name,
                spelling.Place,
                $"the {Kind} \"{name}\" is put together here; that belongs in a function which the check can try (docs/names.md)"
            );
        return null;
    }
}
