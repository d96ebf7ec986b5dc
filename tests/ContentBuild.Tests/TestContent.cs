// Some checks start a game, and a process can run only one game at a time.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace ContentBuild.Tests;

public sealed class TestContent : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("content-").FullName;

    public Build Build { get; }
    public string Output => Build.Output;

    public TestContent()
    {
        Build = new(Path.Combine(_folder, "source"), Path.Combine(_folder, "output"), gameAssembly: null);
        // Every build needs the ink, the shadow, the disc and the band; the others are for the tests
        Write("art/ink.svg", "<svg><filter id=\"ink\"/></svg>");
        Write("art/things.svg", Drawings("box", "cap"));
        Write("art/effects.svg", Drawings("shadow", "dot", "disc", "band"));
    }

    private static string Drawings(params string[] ids) =>
        $"<svg xmlns=\"http://www.w3.org/2000/svg\"><defs>{string.Concat(ids.Select(id => $"<g id=\"{id}\"><circle r=\"9\"/></g>"))}</defs></svg>";

    public void Write(string path, string text)
    {
        path = Build.SourcePath(path);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);
}
