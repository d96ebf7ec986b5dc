using System.Security.Cryptography;
using System.Text;
using ContentBuild.Art;
using Engine;

namespace ContentBuild;

/// <summary>One run of the content build.</summary>
public sealed class Build(string source, string output, string? gameAssembly)
{
    public string Source { get; } = Path.GetFullPath(source);

    public string Output { get; } = Path.GetFullPath(output);

    /// <summary>Null while the game hasn't been built yet.</summary>
    public string? Game { get; } = gameAssembly;

    /// <summary>The folder of the source files that the build writes for the game's own project.</summary>
    public string Code => Path.GetFullPath(Path.Combine(Source, "..", "src", "Game", "obj", "Generated"));

    public Faults Faults { get; } = new();

    public Action<string> Progress { get; init; } = _ => { };

    /// <summary>Results of earlier builds, found by the hash of everything that went into them.</summary>
    public Cache Cache { get; } =
        new(
            Environment.GetEnvironmentVariable("EMBERWILDS_CACHE")
                ?? Path.Combine(Path.GetFullPath(output), "..", "cache")
        );

    public Drawings Drawings => _drawings ??= new Drawings(this);
    private Drawings? _drawings;

    public string SourcePath(string path) => Path.Combine(Source, path);

    /// <summary>Always in the same order.</summary>
    public IEnumerable<string> XmlFilesIn(string folder) =>
        Directory.Exists(SourcePath(folder))
            ? Directory
                .EnumerateFiles(SourcePath(folder), "*.xml", SearchOption.AllDirectories)
                .Order(StringComparer.Ordinal)
            : [];

    /// <summary>Makes the folder that contains the path.</summary>
    public string BuiltPath(string path)
    {
        string full = Path.Combine(Output, path);
        Directory.CreateDirectory(Path.GetDirectoryName(full)!);
        return full;
    }

    public bool Run(IBuildStep step, bool again)
    {
        string stamp = BuiltPath(Path.Combine(".stamps", step.Name));
        if (!again && File.Exists(stamp) && IsCurrent(step, File.ReadAllLines(stamp)))
            return false;
        File.Delete(ListOfFiles);
        File.Delete(stamp);
        int before = Faults.Count;
        string state = StateOf(step.Inputs(this));
        var begun = DateTime.UtcNow;
        Drawings.Needs.BeginStep();
        step.Run(this);
        Drawings.Needs.EndStep(step.Name);
        string[] drawings = Drawings.TakeFilesRead();
        bool wasEditedMeanwhile = drawings.Any(file => File.GetLastWriteTimeUtc(SourcePath(file)) > begun);
        if (Faults.Count == before && !wasEditedMeanwhile)
            File.WriteAllLines(stamp, [state, StateOf(drawings), .. drawings]);
        return true;
    }

    public void ListFiles()
    {
        if (!File.Exists(ListOfFiles))
            ContentList.Write(Output);
    }

    private string ListOfFiles => Path.Combine(Output, ContentList.FileName);

    private bool IsCurrent(IBuildStep step, string[] stamp) =>
        stamp is [var ofInputs, var ofDrawings, .. var drawings]
        && ofInputs == StateOf(step.Inputs(this))
        && ofDrawings == StateOf(drawings)
        && step.Outputs(this).All(File.Exists);

    /// <summary>A text that changes with the code of this tool, and with the constants that the data is checked against.</summary>
    private static string Version { get; } =
        $"{typeof(Build).Module.ModuleVersionId} {Engine.Packing.Version}";

    /// <summary>A hash of the code in one of this tool's folders. It is part of the cache keys of slow results.</summary>
    internal static string VersionOf(string folder)
    {
        var assembly = typeof(Build).Assembly;
        return Cache.Key([
            .. assembly
                .GetManifestResourceNames()
                .Where(name => name.StartsWith($"ContentBuild.{folder}.", StringComparison.Ordinal))
                .Order(StringComparer.Ordinal)
                .Select(name => new StreamReader(assembly.GetManifestResourceStream(name)!).ReadToEnd()),
        ]);
    }

    private string StateOf(IEnumerable<string> inputs)
    {
        var text = new StringBuilder(Version);
        foreach (string input in inputs)
        {
            string path = SourcePath(input);
            var files =
                Directory.Exists(path)
                    ? new DirectoryInfo(path).EnumerateFiles("*", SearchOption.AllDirectories)
                : File.Exists(path) ? [new FileInfo(path)]
                : [];
            foreach (var file in files.OrderBy(f => f.FullName, StringComparer.Ordinal))
                text.Append('\n')
                    .Append(file.FullName)
                    .Append(' ')
                    .Append(file.Length)
                    .Append(' ')
                    .Append(file.LastWriteTimeUtc.Ticks);
        }
        return Cache.Key(text.ToString());
    }

    public static string FindRoot()
    {
        for (string? dir = AppContext.BaseDirectory; dir != null; dir = Path.GetDirectoryName(dir))
            if (File.Exists(Path.Combine(dir, "EmberWilds.slnx")))
                return dir;
        return Directory.GetCurrentDirectory();
    }
}

/// <summary>A folder of results, each named by the hash of everything that went into it.</summary>
public sealed class Cache(string folder)
{
    public static string Key(params ReadOnlySpan<string> parts)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA1);
        foreach (string part in parts)
        {
            hash.AppendData(Encoding.UTF8.GetBytes(part));
            hash.AppendData([0]);
        }
        return Convert.ToHexString(hash.GetHashAndReset());
    }

    /// <summary>Several threads may call this at once.</summary>
    public byte[] Get(string key, Func<byte[]> make)
    {
        string path = Path.Combine(folder, key[..2], key);
        if (File.Exists(path))
            return File.ReadAllBytes(path);
        byte[] made = make();
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        string part = $"{path}.{Environment.ProcessId}.{Environment.CurrentManagedThreadId}";
        File.WriteAllBytes(part, made);
        File.Move(part, path, overwrite: true);
        return made;
    }
}
