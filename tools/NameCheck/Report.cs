/*
 * Sorts findings into faults, excused ones and unbuilt ones by asking the exception list, all in
 * the constructor. The other methods only read these results, so a report doesn't change after
 * Prune has rewritten the file.
 */
using NameCheck.Code;

namespace NameCheck;

public sealed class Report
{
    private readonly ExceptionList _exceptions;
    private readonly List<Finding> _excused;
    private readonly List<Finding> _unbuilt;
    private readonly List<Finding> _stale;

    public IReadOnlyList<Finding> Faults { get; }

    /// <param name="unbuilt">These findings are only counted, and don't fail the check.</param>
    public Report(ExceptionList exceptions, IReadOnlyList<Finding> unmet, IReadOnlyList<Finding> unbuilt)
    {
        // Findings with equal kind, name and place count once, even if their messages differ.
        var distinct = unmet
            .DistinctBy(finding => (finding.Kind, finding.Name, finding.Place))
            .OrderBy(finding => finding.Place.File, StringComparer.Ordinal)
            .ThenBy(finding => finding.Place.Line)
            .ToList();
        _exceptions = exceptions;
        _excused = distinct.FindAll(finding => exceptions.Covers(finding.Kind, finding.Name));
        // An unbuilt finding that an exception covers is left out of both the counts and Waiting.
        _unbuilt = [.. exceptions.Unexcused(unbuilt)];
        // Faults of windows are found only in a running game, so here their entries would always look stale
        _stale =
        [
            .. exceptions.Stale([.. unmet, .. unbuilt]).Where(entry => entry.Kind != ExceptionList.WindowKind),
        ];
        // An entry that is stale and also lacks a reason gives two faults.
        Faults = [.. exceptions.Unexcused(distinct), .. _stale, .. exceptions.WithoutReason()];
    }

    public IEnumerable<string> Waiting() =>
        _excused.Concat(_unbuilt).Select(f => $"{f.Place}: {f.What} [{f.Kind} {f.Name}]");

    public string Summary()
    {
        int Count(string kind) => _unbuilt.Count(finding => finding.Kind == kind);
        return $"names: {Faults.Count} faults; {_excused.Count} wait under {_exceptions.Count} exceptions. "
            + $"Not built: {Count(Unbuilt.EmptyClass)} empty classes, "
            + $"{Count(Unbuilt.FixedReply)} fixed replies of the server";
    }

    public void Prune(string file)
    {
        // Places count lines from 1, the index from 0. The file must be unchanged since the
        // exceptions were read, or other lines would be removed.
        var stale = _stale.Select(finding => finding.Place.Line).ToHashSet();
        File.WriteAllLines(file, File.ReadAllLines(file).Where((_, index) => !stale.Contains(index + 1)));
    }
}
