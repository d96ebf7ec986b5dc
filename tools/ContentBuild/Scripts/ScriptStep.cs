/*
 * Packs each Lua script into its own bundle, named after its path, and then writes a list of all
 * bundles and the version. Run starts by deleting the old output, so the list and the folder hold
 * only scripts that still exist. Grammar mistakes and a bad version are added to the build's
 * faults, but don't stop the step.
 */
using System.Globalization;
using Engine;

namespace ContentBuild.Scripts;

/// <summary>Checks the grammar of all scripts, and writes each into a bundle of its own.</summary>
public sealed class ScriptStep : IBuildStep
{
    private const string Bundles = "AssetBundles/Android",
        BundleList = Bundles + "/Android", // the list has the same name as its folder
        Version = "Version.txt";

    public string Name => "scripts";

    public IEnumerable<string> Inputs(Build build) => ["scripts", Version];

    public IEnumerable<string> Outputs(Build build) => [build.BuiltPath(Version), build.BuiltPath(BundleList)];

    public void Run(Build build)
    {
        // The list lies in this folder too, so it has to be written after this.
        if (Directory.Exists(build.BuiltPath(Bundles)))
            Directory.Delete(build.BuiltPath(Bundles), recursive: true);
        var names = new List<string>();
        foreach (string file in Files(build))
        {
            // "UI/Main.lua" becomes "ui/main" on every system. Its bundle is then "lua/ui/main"
            // and the text in it "ui.main.lua".
            string text = File.ReadAllText(file),
                path = Path.ChangeExtension(Path.GetRelativePath(build.SourcePath("scripts"), file), null)
                    .Replace('\\', '/')
                    .ToLowerInvariant();
            if (ScriptHost.GrammarFault(text, path) is { } fault)
                build.Faults.Add(file, LineOf(fault), fault);
            string name = "lua/" + path;
            AssetBundle.Save(
                build.BuiltPath($"{Bundles}/{name}"),
                [TextAsset.From(path.Replace('/', '.') + ".lua", text)]
            );
            names.Add(name);
        }
        // One name per line, in the order of Files.
        AssetBundle.Save(
            build.BuiltPath(BundleList),
            [TextAsset.From("AssetBundleManifest", string.Join('\n', names))]
        );
        CopyVersion(build);
    }

    /// <summary>
    /// Sorted by character codes, so the list doesn't depend on the machine. Without the folder
    /// there are no scripts, which is no fault.
    /// </summary>
    private static IEnumerable<string> Files(Build build) =>
        Directory.Exists(build.SourcePath("scripts"))
            ? Directory
                .EnumerateFiles(build.SourcePath("scripts"), "*.lua", SearchOption.AllDirectories)
                .Order(StringComparer.Ordinal)
            : [];

    /// <summary>"main:12: '=' expected" names line 12.</summary>
    private static int LineOf(string fault) =>
        fault.Split(':') is [_, var line, ..] && int.TryParse(line, out int number) ? number : 1;

    /// <summary>The game sends and shows the text unchanged, so no line break may follow it.</summary>
    private static void CopyVersion(Build build)
    {
        // A missing file gives empty text, which the check below reports.
        string text = File.Exists(build.SourcePath(Version))
            ? File.ReadAllText(build.SourcePath(Version)).Trim()
            : "";
        // The number is only a test; the text itself is written, so "1.10" keeps its last zero.
        if (!float.TryParse(text, CultureInfo.InvariantCulture, out _))
            build.Faults.Add(build.SourcePath(Version), line: 1, $"\"{text}\" is no version like 1.001");
        File.WriteAllText(build.BuiltPath(Version), text);
    }
}
