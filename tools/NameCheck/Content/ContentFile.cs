using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace NameCheck.Content;

public sealed record ContentFile(XElement Root, string Source)
{
    public static List<ContentFile> ReadAll(string built, string sources, string folder)
    {
        string[] written = Directory.GetFiles(
            Path.Combine(sources, folder),
            "*.xml",
            SearchOption.AllDirectories
        );
        var files = new List<ContentFile>();
        foreach (
            string path in Directory
                .GetFiles(Path.Combine(built, folder), "*.xml", SearchOption.AllDirectories)
                .Order()
        )
        {
            string ending =
                Path.DirectorySeparatorChar + Path.GetRelativePath(Path.Combine(built, folder), path);
            string? source = Array.Find(written, file => file.EndsWith(ending, StringComparison.Ordinal));
            files.Add(new(XElement.Load(path), source ?? path));
        }
        return files;
    }

    private readonly string[] _lines = File.Exists(Source) ? File.ReadAllLines(Source) : [];

    /// <summary>Whether the source file contains this id; {n} in the file stands for a number.</summary>
    public bool Writes(string id)
    {
        // The id may also stand in a list, or behind its short name: names="close_btn=uiPauseCloseBtn|…"
        var word = new Regex($@"[\s""=|]{Regex.Replace(Regex.Escape(id), @"\d+", @"($0|\{n\})")}[\s""|]");
        return _lines.Any(word.IsMatch);
    }

    /// <summary>Returns the line that has the word, or the first line if the file lacks it.</summary>
    public Place PlaceOf(string word)
    {
        int at = Array.FindIndex(_lines, line => line.Contains(word, StringComparison.Ordinal));
        return new(Source, Math.Max(at, 0) + 1);
    }
}
