/*
 * Collects the report lines in the order they are written and turns them round when the text is
 * read.
 */
namespace EmberWilds;

/// <summary>The lines of the report of a sweep, the newest first.</summary>
public sealed class SweepLog
{
    private const int MostLines = 100;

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
