using ContentBuild.Data;
using Engine;

namespace ContentBuild.Text;

/// <summary>Copies the texts that belong to no table: notes, diaries, barks and chapter cards.</summary>
public sealed class TextStep : IBuildStep
{
    public string Name => "texts";

    public IEnumerable<string> Inputs(Build build) =>
        ["text", "data/schemas.txt", StoryVoices.Conversations, StoryVoices.Recipes];

    public void Run(Build build)
    {
        var tables = SchemaFile.Read(build).ConvertAll(s => s.Name);
        foreach (
            string path in Directory
                .EnumerateFiles(build.SourcePath("text"), "*.csv")
                .Order(StringComparer.Ordinal)
        )
        {
            if (tables.Contains(Path.GetFileName(path).Split('.')[0]))
                continue;
            Check(build, path);
            File.Copy(path, build.BuiltPath("text/" + Path.GetFileName(path)), overwrite: true);
        }
        new StoryVoices(build).Write();
    }

    /// <summary>The game reads all rows with the same key in one go, so they must follow each other.</summary>
    private static void Check(Build build, string path)
    {
        using var file = new CsvFile(path);
        var seen = new HashSet<string>();
        string last = "";
        while (file.Read())
        {
            string key = file.Text(0);
            if (key.StartsWith('#'))
                continue;
            SourceFiles.CheckColumns(build, file);
            if (key.Length == 0)
                build.Faults.Add(path, file.Line, "a row without a key");
            else if (key != last && !seen.Add(key))
                build.Faults.Add(path, file.Line, $"rows of \"{key}\" stand further up already");
            last = key;
        }
    }
}
