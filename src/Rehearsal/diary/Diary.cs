/*
 * Stores an account's history as differences. Write appends the values that changed since the
 * entry before, and Read replays the entries from the top to rebuild the whole account after each
 * deed. An entry is a run of '=' and '-' lines that a '.' line with the deed closes; change lines
 * with no such line after them are never yielded.
 */
using System.Text;

namespace EmberWilds.Rehearsal;

/// <summary>What an account has at the end of each frame, written to a file that is still there however the game ends.</summary>
public sealed class Diary : IDisposable
{
    private const char Gone = '-',
        Is = '=',
        End = '.';

    public sealed record Entry(string Deed, IReadOnlyDictionary<string, string> Account);

    private readonly FileStream _file;
    private readonly StringBuilder _entry = new();
    /// <summary>
    /// Empty at first, so the first entry holds the whole account.
    /// </summary>
    private IReadOnlyDictionary<string, string> _last = new Dictionary<string, string>();

    /// <summary>
    /// With no buffer, each Write reaches the operating system at once and outlives a crash of the
    /// process.
    /// </summary>
    public Diary(string path) =>
        _file = new(path, FileMode.Append, FileAccess.Write, FileShare.Read, bufferSize: 0);

    /// <summary>The last line proves that an entry is whole. Without it the entry isn't read.</summary>
    public void Write(string deed, IReadOnlyDictionary<string, string> account)
    {
        _entry.Clear();
        foreach (var (path, value) in account)
            if (_last.GetValueOrDefault(path) != value)
                _entry.Append(Is).Append(path).Append('\t').Append(Line(value)).Append('\n');
        foreach (string path in _last.Keys)
            if (!account.ContainsKey(path))
                _entry.Append(Gone).Append(path).Append('\n');
        _entry.Append(End).Append(deed).Append('\n');
        _file.Write(Encoding.UTF8.GetBytes(_entry.ToString()));
        // Kept by reference: the caller must pass a new dictionary each time, because one changed
        // in place would show no difference.
        _last = account;
    }

    private static string Line(string value) => value.Replace('\n', ' ');

    public static IEnumerable<Entry> Read(string path)
    {
        Dictionary<string, string> account = [];
        List<string> entry = [];
        foreach (string line in File.Exists(path) ? File.ReadLines(path) : [])
        {
            if (line[0] != End)
            {
                entry.Add(line);
                continue;
            }
            foreach (string change in entry)
            {
                // "=coins", a tab and "5" give "coins" and "5". The limit of 2 keeps further tabs
                // in the value.
                string[] parts = change[1..].Split('\t', 2);
                if (change[0] == Gone)
                    account.Remove(parts[0]);
                else
                    account[parts[0]] = parts[1];
            }
            entry.Clear();
            // Copied, because later entries go on changing the same dictionary.
            yield return new(line[1..], account.ToDictionary());
        }
    }

    public void Dispose() => _file.Dispose();
}
