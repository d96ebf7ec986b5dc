using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace NameCheck.Code;

/// <summary>Finds what only stands in for later work. It is counted, and is no fault.</summary>
public static class Unbuilt
{
    /// <summary>A kind of finding, as the list of exceptions writes it.</summary>
    public const string EmptyClass = "empty",
        FixedReply = "reply";

    /// <summary>Classes of which no file holds a member. One that has all it needs from a base class of the game isn't empty.</summary>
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
