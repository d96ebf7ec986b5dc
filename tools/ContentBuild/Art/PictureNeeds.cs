/*
 * Collects the names of pictures that build steps request, each with the file and line that asked,
 * and keeps them as one text file per step. The build calls BeginStep, runs the step, then calls
 * EndStep. OnlyOf and All read those files, not the memory, so a step that was skipped as current
 * still counts.
 */
using System.Collections.Concurrent;
using System.Globalization;

namespace ContentBuild.Art;

/// <summary>The pictures that the steps of the build have requested.</summary>
internal sealed class PictureNeeds(string folder)
{
    private readonly ConcurrentDictionary<string, (string File, int Line)> _asked = [];

    public string Folder => folder;

    /// <summary>
    /// The first asker of a picture is kept; later requests for the same name change nothing.
    /// </summary>
    public void Ask(string picture, string file, int line) => _asked.TryAdd(picture, (file, line));

    public void BeginStep() => _asked.Clear();

    public void EndStep(string step)
    {
        string path = Path.Combine(folder, step);
        // Sorted, so the same requests give the same text in whatever order they came.
        string text = string.Concat(
            _asked
                .OrderBy(n => n.Key, StringComparer.Ordinal)
                .Select(n =>
                    string.Create(CultureInfo.InvariantCulture, $"{n.Key}\t{n.Value.File}\t{n.Value.Line}\n")
                )
        );
        string old = File.Exists(path) ? File.ReadAllText(path) : "";
        // The pictures step has this folder as input and compares write times, so rewriting an
        // equal text would make it run again.
        if (text != old)
            File.WriteAllText(path, text);
    }

    /// <summary>Returns the pictures that this step has requested, but no other step.</summary>
    public HashSet<string> OnlyOf(string step)
    {
        HashSet<string> only = [],
            others = [];
        foreach (string file in Directory.EnumerateFiles(folder))
        foreach (string line in File.ReadLines(file))
            (Path.GetFileName(file) == step ? only : others).Add(line.Split('\t')[0]);
        only.ExceptWith(others);
        return only;
    }

    /// <summary>Returns every requested picture, with one of the lines that name the picture.</summary>
    public Dictionary<string, (string File, int Line)> All()
    {
        var all = new Dictionary<string, (string, int)>();
        foreach (string file in Directory.EnumerateFiles(folder))
        foreach (string line in File.ReadLines(file))
            if (line.Split('\t') is [var picture, var asker, var place])
                all.TryAdd(picture, (asker, int.Parse(place, CultureInfo.InvariantCulture)));
        return all;
    }
}
