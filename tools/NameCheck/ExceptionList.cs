/*
 * Parses the accepted findings into entries and matches findings with them by kind and name.
 * Report drops what is covered and adds the entries that are stale or lack a reason. Those become
 * findings placed at their own line of the list, which lets Report.Prune remove them by line
 * number.
 */
using System.Text.RegularExpressions;

namespace NameCheck;

/// <summary>The list of findings that are accepted. A line has the form "kind name reason", and a * in the name stands for any text.</summary>
public sealed class ExceptionList
{
    public const string FileName = "exceptions.txt";
    public const string WindowKind = "window";

    private sealed record Entry(string Kind, string Name, string Reason, Place Place)
    {
        /// <summary>
        /// Escape turns * into \*, which is then widened to .* between the anchors. So "Shop.*"
        /// covers "Shop.title", but not "MyShop.title".
        /// </summary>
        private readonly Regex _pattern = new($"^{Regex.Escape(Name).Replace(@"\*", ".*")}$");

        public bool Covers(string kind, string name) => kind == Kind && _pattern.IsMatch(name);
    }

    private readonly List<Entry> _entries = [];

    public ExceptionList(string file, IEnumerable<string> lines)
    {
        // Blank lines and comments are skipped but still counted, so each place keeps its true
        // line.
        foreach (var (index, line) in lines.Index())
        {
            // At most three parts, so the reason keeps its spaces.
            string[] words = line.Split(
                ' ',
                3,
                StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries
            );
            if (words.Length == 0 || words[0].StartsWith('#'))
                continue;
            // A missing name becomes empty and matches only an empty name, so such an entry
            // normally turns up as stale.
            string name = words.ElementAtOrDefault(1) ?? "";
            string reason = words.ElementAtOrDefault(2) ?? "";
            _entries.Add(new(Kind: words[0], name, reason, new(file, index + 1)));
        }
    }

    public static ExceptionList Of(string root)
    {
        string file = Path.Combine(root, FileName);
        return new(file, File.ReadLines(file));
    }

    public int Count => _entries.Count;

    public bool Covers(string kind, string name) => _entries.Exists(entry => entry.Covers(kind, name));

    public IEnumerable<Finding> Unexcused(IEnumerable<Finding> findings) =>
        findings.Where(finding => !Covers(finding.Kind, finding.Name));

    /// <summary>Entries without a finding, and the second of two equal ones.</summary>
    public IEnumerable<Finding> Stale(IReadOnlyList<Finding> findings)
    {
        var seen = new HashSet<(string, string)>();
        foreach (var entry in _entries)
        {
            // Add comes first, so a repeated entry fails here even when it covers a finding, and
            // the first one stays.
            bool isNeeded =
                seen.Add((entry.Kind, entry.Name)) && findings.Any(f => entry.Covers(f.Kind, f.Name));
            if (!isNeeded)
                yield return Fault(
                    entry,
                    "this exception is no longer needed; ./check names --prune removes it"
                );
        }
    }

    public IEnumerable<Finding> WithoutReason() =>
        _entries
            .Where(entry => entry.Reason.Length == 0)
            .Select(entry => Fault(entry, "an exception needs a reason"));

    private static Finding Fault(Entry entry, string what) => new(entry.Kind, entry.Name, entry.Place, what);
}
