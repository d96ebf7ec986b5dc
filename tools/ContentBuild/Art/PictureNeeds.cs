using System.Collections.Concurrent;
using System.Globalization;

namespace ContentBuild.Art;

/// <summary>The pictures that steps ask for, kept in a file for each step, because a step that is skipped asks for nothing.</summary>
internal sealed class PictureNeeds(string folder)
{
    private readonly ConcurrentDictionary<string, (string File, int Line)> _asked = [];

    /// <summary>It holds a file for each step, with the pictures that the step asks for.</summary>
    public string Folder => folder;

    /// <summary>Notes that the present step needs a picture, and which line wants it.</summary>
    public void Ask(string picture, string file, int line) => _asked.TryAdd(picture, (file, line));

    /// <summary>Forgets what the step before has asked for.</summary>
    public void BeginStep() => _asked.Clear();

    /// <summary>Keeps what the step asked for; the file stays untouched when that hasn't changed.</summary>
    public void EndStep(string step)
    {
        string path = Path.Combine(folder, step);
        string text = string.Concat(
            _asked
                .OrderBy(n => n.Key, StringComparer.Ordinal)
                .Select(n =>
                    string.Create(CultureInfo.InvariantCulture, $"{n.Key}\t{n.Value.File}\t{n.Value.Line}\n")
                )
        );
        string old = File.Exists(path) ? File.ReadAllText(path) : "";
        if (text != old)
            File.WriteAllText(path, text);
    }

    /// <summary>What all steps asked for, also in earlier runs, with the place that asked first.</summary>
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
