/*
 * Compares the child paths that classes declare in Children attributes with those that their code
 * insists on through the null-forgiving operator, and reports the undeclared ones. Both sides are
 * read from syntax alone and meet as pairs of class name and path, so the parts of a partial class
 * share their declarations.
 */
using Engine;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace NameCheck.Code;

/// <summary>Checks that a component declares every child that it can't do without.</summary>
public static class InsistedChildren
{
    private const string Declaration = "Children";

    public static IEnumerable<Finding> Check(IReadOnlyCollection<SyntaxTree> files)
    {
        // The path is kept as source text, quotes included, because the query below looks it up in
        // that form. An attribute without arguments adds nothing.
        var declared = SourceFiles
            .Nodes<AttributeSyntax>(files)
            .Where(attribute => attribute.Name.ToString() == Declaration)
            .SelectMany(attribute =>
                attribute.ArgumentList?.Arguments.Select(path => (ClassAround(path), path.ToString())) ?? []
            )
            .ToHashSet();
        return from insisting in SourceFiles.Nodes<PostfixUnaryExpressionSyntax>(files)
            let path = OwnChild(insisting)
            let component = ClassAround(insisting)
            where path != null && !declared.Contains((component, path.ToString()))
            select new Finding(
                "child",
                $"{component}/{path.Token.ValueText}",
                SourceFiles.PlaceOf(insisting),
                $"{component} insists on its child {path}: say so with [{Declaration}({path})]"
            );
    }

    /// <summary>Null when the child is another object's, or its path is computed.</summary>
    private static LiteralExpressionSyntax? OwnChild(PostfixUnaryExpressionSyntax insisting) =>
        insisting.IsKind(SyntaxKind.SuppressNullableWarningExpression)
        && insisting.Operand
            is InvocationExpressionSyntax
            {
                // The receiver has to be the bare identifier: Object.Child("Icon")! matches, while
                // other.Object.Child("Icon")! has a longer expression there and yields null.
                Expression: MemberAccessExpressionSyntax
                {
                    Name.Identifier.Text: nameof(SceneObject.Child),
                    Expression: IdentifierNameSyntax { Identifier.Text: nameof(Component.Object) }
                },
                ArgumentList.Arguments: [{ Expression: LiteralExpressionSyntax path }]
            }
            ? path
            : null;

    /// <summary>
    /// An attribute is a descendant of the class that it decorates, so the same search serves
    /// attributes and expressions. In nested classes the innermost one counts.
    /// </summary>
    private static string? ClassAround(SyntaxNode node) =>
        node.FirstAncestorOrSelf<ClassDeclarationSyntax>()?.Identifier.Text;
}
