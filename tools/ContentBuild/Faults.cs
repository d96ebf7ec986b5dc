namespace ContentBuild;

/// <summary>Collects what is wrong with the content, so that one run shows all of it.</summary>
public sealed class Faults
{
    private readonly List<string> _lines = [];
    private readonly Dictionary<string, (string File, string Subject)> _redirected = [];
    private readonly HashSet<(string File, int Line, string What)> _told = [];

    public int Count
    {
        get
        {
            lock (_lines)
                return _lines.Count;
        }
    }
    public bool Any => Count > 0;

    /// <summary>One for each fault: "file(line): error : what".</summary>
    public IReadOnlyList<string> Lines
    {
        get
        {
            lock (_lines)
                return [.. _lines];
        }
    }

    public bool AnyIn(string file) => Lines.Any(line => line.StartsWith($"{file}(", StringComparison.Ordinal));

    /// <summary>One fault as "file(line): error : what", the form that editors and MSBuild turn into a link.</summary>
    public void Add(string file, int line, string what)
    {
        lock (_lines)
        {
            if (!_redirected.TryGetValue(file, out var origin))
                _lines.Add($"{file}({line}): error : {what}");
            else if (_told.Add((origin.File, line, what)))
                _lines.Add($"{origin.File}({line}): error : {origin.Subject}: {what}");
        }
    }

    /// <summary>
    /// The faults of a file that the build makes up are told of the file it was made from; one that several such files share is
    /// told once. False when the file was made up before.
    /// </summary>
    public bool TryRedirect(string madeUp, string file, string subject)
    {
        lock (_lines)
            return _redirected.TryAdd(madeUp, (file, subject));
    }

    /// <summary>A name that doesn't exist, with the nearest one that does.</summary>
    public void AddWithHint(string file, int line, string what, string wrong, IEnumerable<string> valid) =>
        Add(file, line, what + Hint(wrong, valid));

    /// <summary>The end of a fault's text that names the nearest valid name, if one is near.</summary>
    public static string Hint(string wrong, IEnumerable<string> valid) =>
        Nearest(wrong, valid) is { } near ? $"; did you mean \"{near}\"?" : "";

    /// <summary>The valid name that takes the fewest changes of letters; null when more than half of them would have to change.</summary>
    public static string? Nearest(string wrong, IEnumerable<string> valid)
    {
        string? best = null;
        int least = Math.Max(2, wrong.Length / 2) + 1;
        foreach (string name in valid)
        {
            int distance = Distance(wrong, name, least);
            if (distance < least)
                (best, least) = (name, distance);
        }
        return best;
    }

    /// <summary>Number of single-letter changes between two names; gives up at <paramref name="limit"/>.</summary>
    private static int Distance(string a, string b, int limit)
    {
        if (Math.Abs(a.Length - b.Length) >= limit)
            return limit;
        Span<int> row = stackalloc int[b.Length + 1];
        for (int j = 0; j <= b.Length; j++)
            row[j] = j;
        for (int i = 1; i <= a.Length; i++)
        {
            int corner = row[0];
            row[0] = i;
            for (int j = 1; j <= b.Length; j++)
            {
                int change = corner + (a[i - 1] == b[j - 1] ? 0 : 1);
                corner = row[j];
                row[j] = Math.Min(change, Math.Min(row[j], row[j - 1]) + 1);
            }
        }
        return row[b.Length];
    }
}
