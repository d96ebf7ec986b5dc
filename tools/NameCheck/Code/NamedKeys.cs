/*
 * Finds string literals that repeat the value of a named key. Check first collects public
 * constants from classes with the Key suffix, indexed by value, and then looks up the string
 * literals of the same files in that index. Everything is decided from syntax, without resolving
 * symbols.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace NameCheck.Code;

/// <summary>Finds keys that are written as texts although they have a name, such as <c>BuffKey.Freeze</c>.</summary>
public static class NamedKeys
{
    private const string ClassSuffix = "Key";
    private const string SharedTables = "/rules/consts/";

    public static IEnumerable<Finding> Check(IReadOnlyCollection<SyntaxTree> files)
    {
        // A lookup accepts two constants with the same value, where a dictionary would throw; the
        // finding then mentions the first. The cast and the null-forgiving operator rest on
        // IsNamedKey, which has matched a literal initializer.
        var names = SourceFiles
            .Nodes<VariableDeclaratorSyntax>(files)
            .Where(IsNamedKey)
            .ToLookup(
                constant => ((LiteralExpressionSyntax)constant.Initializer!.Value).Token.ValueText,
                FullName
            );
        // The literal that defines a named key is spared: its parent is the initializer clause and
        // its grandparent the declarator.
        return from literal in SourceFiles.Nodes<LiteralExpressionSyntax>(files)
            where literal.IsKind(SyntaxKind.StringLiteralExpression)
            let key = literal.Token.ValueText
            where
                names.Contains(key)
                && !IsShared(literal)
                && !(literal.Parent?.Parent is VariableDeclaratorSyntax own && IsNamedKey(own))
            select new Finding(
                "key",
                key,
                SourceFiles.PlaceOf(literal),
                $"\"{key}\" has a name: {names[key].First()}"
            );
    }

    /// <summary>Only a text with a number at its end surely names a key; "gold" may be a colour.</summary>
    private static bool IsNamedKey(VariableDeclaratorSyntax constant) =>
        constant is { Initializer.Value: LiteralExpressionSyntax { Token.ValueText: [.., >= '0' and <= '9'] } }
        && constant.Parent?.Parent is FieldDeclarationSyntax { Parent: ClassDeclarationSyntax owner } field
        && field.Modifiers.Any(SyntaxKind.ConstKeyword)
        && field.Modifiers.Any(SyntaxKind.PublicKeyword)
        && owner.Identifier.Text.EndsWith(ClassSuffix);

    /// <summary>
    /// Literals below this folder may repeat a key. Constants declared there still enter the index,
    /// since that step doesn't ask for the folder.
    /// </summary>
    private static bool IsShared(SyntaxNode node) =>
        node.SyntaxTree.FilePath.Replace('\\', '/').Contains(SharedTables);

    private static string FullName(VariableDeclaratorSyntax constant) =>
        $"{constant.FirstAncestorOrSelf<ClassDeclarationSyntax>()!.Identifier.Text}.{constant.Identifier.Text}";
}
