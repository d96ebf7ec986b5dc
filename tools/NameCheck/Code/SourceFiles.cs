/*
 * Turns a folder of C# files into syntax trees, compiles them, and offers the node and place
 * helpers that the checks share. Read filters and parses the files, and Compile takes such trees
 * and adds usings and library references. Generated files take part in the compilation, but Nodes
 * leaves them out, so checks built on it don't report them.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace NameCheck.Code;

public static class SourceFiles
{
    /// <summary>
    /// Replaces the usings that the SDK writes below obj, where Read skips them. Without these
    /// lines, names such as List or Task wouldn't resolve in the compilation.
    /// </summary>
    private const string ImplicitUsings = """
        global using System;
        global using System.Collections.Generic;
        global using System.IO;
        global using System.Linq;
        global using System.Net.Http;
        global using System.Threading;
        global using System.Threading.Tasks;
        """;

    /// <summary>
    /// The runtime lists the assemblies of the running program in this property. Keying them by
    /// file name lets Compile leave some out.
    /// </summary>
    private static readonly ILookup<string, MetadataReference> Libraries = (
        (string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!
    )
        .Split(Path.PathSeparator)
        .ToLookup(
            path => Path.GetFileNameWithoutExtension(path),
            MetadataReference (path) => MetadataReference.CreateFromFile(path)
        );

    /// <summary>
    /// The files are parsed in parallel, yet AsOrdered keeps the sorted order, so the trees come in
    /// the same sequence on each run.
    /// </summary>
    public static List<SyntaxTree> Read(string folder) =>
        [
            .. Directory
                .EnumerateFiles(folder, "*.cs", SearchOption.AllDirectories)
                .Where(file => !IsCompilerOutput(Path.GetRelativePath(folder, file)))
                .Order(StringComparer.Ordinal)
                .AsParallel()
                .AsOrdered()
                .Select(file => Parse(file, File.ReadAllText(file))),
        ];

    public static SyntaxTree Parse(string file, string text) => CSharpSyntaxTree.ParseText(text, path: file);

    /// <summary>Compiles files to an assembly.</summary>
    public static Compilation Compile(string assembly, IEnumerable<SyntaxTree> files)
    {
        // A reference to the assembly being compiled would make its types exist twice, in source
        // and in metadata. In the last step, files stands for the references of one group and not
        // for the parameter.
        var libraries = Libraries
            .Where(library =>
                library.Key != assembly && library.Key is not (nameof(ContentBuild) or nameof(NameCheck))
            )
            .SelectMany(files => files);
        var options = new CSharpCompilationOptions(OutputKind.ConsoleApplication, allowUnsafe: true);
        return CSharpCompilation.Create(assembly, files.Append(Parse("", ImplicitUsings)), libraries, options);
    }

    /// <summary>
    /// Reads the tokens below a label, so a pattern label such as case "a" or "b" yields both
    /// texts.
    /// </summary>
    public static IEnumerable<string> CaseLabels(IEnumerable<SyntaxTree> files, string className) =>
        from part in Nodes<ClassDeclarationSyntax>(files)
        where part.Identifier.Text == className
        from label in part.DescendantNodes().OfType<SwitchLabelSyntax>()
        from token in label.DescendantTokens()
        where token.IsKind(SyntaxKind.StringLiteralToken)
        select token.ValueText;

    public static IEnumerable<T> Nodes<T>(IEnumerable<SyntaxTree> files) =>
        files
            .Where(file => !IsGenerated(file))
            .SelectMany(file => file.GetRoot().DescendantNodes().OfType<T>());

    public static Place PlaceOf(SyntaxNode node) => PlaceOf(node.GetLocation());

    /// <summary>
    /// Roslyn counts lines from zero, a Place from one.
    /// </summary>
    public static Place PlaceOf(Location location)
    {
        var span = location.GetLineSpan();
        return new(span.Path, span.StartLinePosition.Line + 1);
    }

    public static bool IsGenerated(SyntaxTree file) =>
        file.FilePath.Replace('\\', '/').Contains("/obj/Generated/");

    /// <summary>
    /// The path is relative to the folder that was read, so this concerns its top level:
    /// obj/Debug/A.cs is dropped, while obj/Generated/A.cs and Sub/bin/A.cs stay.
    /// </summary>
    private static bool IsCompilerOutput(string path) =>
        path.Split(Path.DirectorySeparatorChar) is ["bin", ..] or ["obj", not "Generated", ..];
}
