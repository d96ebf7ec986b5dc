namespace ContentBuild;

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

    public IReadOnlyList<string> Lines
    {
        get
        {
            lock (_lines)
                return [.. _lines];
        }
    }

    public bool AnyIn(string file) => Lines.Any(line => line.StartsWith($"{file}(", StringComparison.Ordinal));

    /// <summary>Editors and MSBuild turn the form "file(line): error : what" into a link.</summary>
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
    /// Lets all faults of the generated file <paramref name="madeUp"/> be reported in <paramref name="file"/>. False when
    /// the generated file was redirected before.
    /// </summary>
    public bool TryRedirect(string madeUp, string file, string subject)
    {
        lock (_lines)
            return _redirected.TryAdd(madeUp, (file, subject));
    }

    public void AddWithHint(string file, int line, string what, string wrong, IEnumerable<string> valid) =>
        Add(file, line, what + Hint(wrong, valid));

    /// <summary>"" when no valid name is similar.</summary>
    public static string Hint(string wrong, IEnumerable<string> valid) =>
        Nearest(wrong, valid) is { } near ? $"; did you mean \"{near}\"?" : "";

    /// <summary>Null when more than half of the letters, and more than two, would have to change.</summary>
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

    /// <summary>How many letters have to change. From <paramref name="limit"/> on, the number can be too low.</summary>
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
