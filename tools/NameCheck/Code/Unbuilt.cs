using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace NameCheck.Code;

/// <summary>Finds code that is only a placeholder for later work.</summary>
public static class Unbuilt
{
    public const string EmptyClass = "empty",
        FixedReply = "reply";

    /// <summary>Finds classes without members. A class with another base than Component or UIBase may need none.</summary>
    public static IEnumerable<Finding> EmptyClasses(IEnumerable<SyntaxTree> files) =>
        from declaration in SourceFiles.Nodes<ClassDeclarationSyntax>(files)
        group declaration by declaration.Identifier.Text into parts
        where parts.All(IsEmpty)
        select new Finding(
            EmptyClass,
            parts.Key,
            SourceFiles.PlaceOf(parts.First()),
            $"{parts.Key} is an empty class"
        );

    private static bool IsEmpty(ClassDeclarationSyntax part) =>
        part is { Members.Count: 0, ParameterList: null }
        && part.BaseList?.Types[0].ToString() is null or nameof(Engine.Component) or nameof(EmberWilds.UIBase);
}
