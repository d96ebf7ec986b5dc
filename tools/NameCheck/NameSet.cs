using System.Text.RegularExpressions;

namespace NameCheck;

/// <summary>All valid names of one kind.</summary>
public sealed class NameSet(string kind, IEnumerable<string> names)
{
    public string Kind { get; } = kind;
    public IReadOnlySet<string> Names { get; } = names.ToHashSet();

    /// <summary>Accepts names that aren't listed, because the game derives them.</summary>
    public Func<string, bool> Derives { get; init; } = _ => false;

    /// <summary>The table, when the names are keys of records. Its ranges of keys stand in needed.csv, so they need no function.</summary>
    public string? Table { get; init; }

    /// <summary>Whether there is such a name; of a text with gaps, whether any name fits it.</summary>
    public bool Has(string text)
    {
        if (!text.Contains(Spelling.Gap))
            return Names.Contains(text) || Derives(text);
        var pattern = new Regex($"^{string.Join(".*", text.Split(Spelling.Gap).Select(Regex.Escape))}$");
        const char AnyNumber = '1'; // the game derives names by their level or rarity
        return Names.Any(pattern.IsMatch) || Derives(text.Replace(Spelling.Gap, AnyNumber));
    }

    /// <summary>The fault of a text that is used as such a name; null when there is none.</summary>
    public Finding? Check(Spelling spelling)
    {
        if (spelling.NamesNothing || (Table != null && spelling.Text[0] == Spelling.Gap)) // a key is known by its beginning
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
