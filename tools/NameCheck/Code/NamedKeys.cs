using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace NameCheck.Code;

/// <summary>A key of a record that has a name, such as <c>BuffKey.Freeze</c>, is written by it: then one finds all who use the record.</summary>
public static class NamedKeys
{
    /// <summary>The classes that name keys are called after what they name: <c>ItemKey</c>.</summary>
    private const string ClassSuffix = "Key";

    /// <summary>The content build compiles these tables too, and knows no names of the game.</summary>
    private const string SharedTables = "/rules/consts/";

    public static IEnumerable<Finding> Check(IReadOnlyCollection<SyntaxTree> files)
    {
        var names = SourceFiles
            .Nodes<VariableDeclaratorSyntax>(files)
            .Where(IsNamedKey)
            .ToLookup(
                constant => ((LiteralExpressionSyntax)constant.Initializer!.Value).Token.ValueText,
                FullName
            );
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

    /// <summary>Only what ends with a number is surely a key; "gold" may be a colour.</summary>
    private static bool IsNamedKey(VariableDeclaratorSyntax constant) =>
        constant is { Initializer.Value: LiteralExpressionSyntax { Token.ValueText: [.., >= '0' and <= '9'] } }
        && constant.Parent?.Parent is FieldDeclarationSyntax { Parent: ClassDeclarationSyntax owner } field
        && field.Modifiers.Any(SyntaxKind.ConstKeyword)
        && field.Modifiers.Any(SyntaxKind.PublicKeyword)
        && owner.Identifier.Text.EndsWith(ClassSuffix);

    private static bool IsShared(SyntaxNode node) =>
        node.SyntaxTree.FilePath.Replace('\\', '/').Contains(SharedTables);

    private static string FullName(VariableDeclaratorSyntax constant) =>
        $"{constant.FirstAncestorOrSelf<ClassDeclarationSyntax>()!.Identifier.Text}.{constant.Identifier.Text}";
}
