namespace EmberWilds;

/// <summary>
/// The lines of the report of a sweep, which brings the rewards of a place without a fight. The newest line stands
/// first. When there are too many, the oldest ones are removed.
/// </summary>
public sealed class SweepLog
{
    private const int MostLines = 100;

    /// <summary>The mark before each line: a stop on the road that is drawn behind the lines.</summary>
    private const string Stop = "[FFB35C]·[-]";

    private readonly List<string> _lines = [];

    public string Text =>
        string.Concat(_lines.TakeLast(MostLines).Reverse().Select(line => $"{Stop} {line}\n"))
        + (_lines.Count > MostLines ? "  ......" : "");

    public void Write(string line) => _lines.Add(line);

    public void Write(string lead, CollectObj item) =>
        Write($"{lead}{Util.getColorByRarity(item.Record.rarity)}{item.ShownName} x{item.count}[-]");

    public void Clear() => _lines.Clear();
}
