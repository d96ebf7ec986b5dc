/*
 * Reports a condition that mentions at least four modes, unless it stands in ModeTraits. Check
 * works on syntax, using Chooses to find whole conditions and IsMode to count the flags in them.
 */
using EmberWilds;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace NameCheck.Code;

/// <summary>Finds conditions that list many modes.</summary>
public static class ModeLists
{
    private const int Long = 4;

    /// <summary>
    /// A chain such as a || b || c is a tree of nested expressions. Keeping the outermost one gives
    /// a single finding with the full count, instead of another for an inner part that is long
    /// enough.
    /// </summary>
    public static IEnumerable<Finding> Check(IEnumerable<SyntaxTree> files) =>
        from list in SourceFiles.Nodes<ExpressionSyntax>(files)
        where Chooses(list) && !list.Ancestors().Any(Chooses)
        let modes = list.DescendantNodes().OfType<MemberAccessExpressionSyntax>().Count(IsMode)
        let place = list.FirstAncestorOrSelf<ClassDeclarationSyntax>()?.Identifier.Text
        where modes >= Long && place != nameof(ModeTraits)
        select new Finding(
            "modes",
            place ?? "",
            SourceFiles.PlaceOf(list),
            $"a list of {modes} modes belongs into {nameof(ModeTraits)}"
        );

    private static bool Chooses(SyntaxNode expression) =>
        expression.Kind()
            is SyntaxKind.LogicalOrExpression
                or SyntaxKind.LogicalAndExpression
                or SyntaxKind.ConditionalExpression;

    private static bool IsMode(MemberAccessExpressionSyntax flag) =>
        flag.Expression.ToString() == "Registry"
        && flag.Name.Identifier.Text.StartsWith("IsIn", StringComparison.Ordinal);
}
