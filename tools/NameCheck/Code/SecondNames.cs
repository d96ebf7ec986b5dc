using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Operations;

namespace NameCheck.Code;

/// <summary>
/// Finds code that uses the old name of a member that also has a plain name. A plain name is <c>public ref int Plain =>
/// ref given;</c>, or a method that only calls the other one.
/// </summary>
public sealed class SecondNames
{
    private readonly CodeIndex _code;
    private readonly Dictionary<ISymbol, ISymbol> _plain = new(SymbolEqualityComparer.Default);

    public SecondNames(CodeIndex code)
    {
        _code = code;
        foreach (var operation in code.Operations)
            if (operation is IBlockOperation && Given(operation) is var (given, plain))
                _plain.TryAdd(given, plain);
    }

    public IEnumerable<Finding> Check() =>
        from use in Uses()
        select new Finding(
            "given",
            use.Given.Name,
            SourceFiles.PlaceOf(use.Name),
            $"code says {use.Plain} for {use.Given.Name}"
        );

    private IEnumerable<(ISymbol Given, string Plain, SimpleNameSyntax Name)> Uses() =>
        from operation in _code.Operations
        where operation.Parent is not INameOfOperation
        let given = NamedBy(operation)
        where given != null && _plain.ContainsKey(given)
        let plain = _plain[given]
        let name = NameIn(operation.Syntax, given.Name)
        where name != null && !StandsForIt(name)
        select (given, plain.Name, name);

    private static ISymbol? NamedBy(IOperation operation) =>
        operation switch
        {
            IFieldReferenceOperation field => field.Field.OriginalDefinition,
            IInvocationOperation call => call.TargetMethod.OriginalDefinition,
            _ => null,
        };

    /// <summary>Returns a member's old and plain name if <paramref name="body"/> belongs to the plain one; otherwise null.</summary>
    private (ISymbol Given, ISymbol Plain)? Given(IOperation body)
    {
        if (body.Syntax is not ArrowExpressionClauseSyntax { Parent: MemberDeclarationSyntax member } arrow)
            return null;
        var model = _code.Compilation.GetSemanticModel(member.SyntaxTree);
        switch (member, arrow.Expression)
        {
            case (PropertyDeclarationSyntax, RefExpressionSyntax { Expression: IdentifierNameSyntax field }):
                return Pair(model.GetSymbolInfo(field).Symbol as IFieldSymbol);
            case (
                MethodDeclarationSyntax method,
                InvocationExpressionSyntax { Expression: IdentifierNameSyntax called } call
            )
                when char.IsLower(called.Identifier.Text[0])
                    && IsPlain(method.Identifier.Text)
                    && call.ArgumentList.Arguments.Select(argument => argument.ToString())
                        .SequenceEqual(method.ParameterList.Parameters.Select(own => own.Identifier.Text)):
                return Pair(model.GetSymbolInfo(called).Symbol as IMethodSymbol);
            default:
                return null;
        }

        (ISymbol, ISymbol)? Pair(ISymbol? given) =>
            given != null && model.GetDeclaredSymbol(member) is { } plain && !plain.IsOverride
                ? (given.OriginalDefinition, plain)
                : null;
    }

    /// <summary>Methods that answer an event begin with "On" and aren't second names.</summary>
    private static bool IsPlain(string name) =>
        char.IsUpper(name[0]) && !name.StartsWith("On", StringComparison.Ordinal);

    private static SimpleNameSyntax? NameIn(SyntaxNode node, string name) =>
        node switch
        {
            SimpleNameSyntax simple when simple.Identifier.Text == name => simple,
            MemberAccessExpressionSyntax access => NameIn(access.Name, name),
            MemberBindingExpressionSyntax binding => NameIn(binding.Name, name),
            InvocationExpressionSyntax call => NameIn(call.Expression, name),
            _ => null,
        };

    /// <summary>Whether the old name stands in the body of the member with the plain name, where it is allowed.</summary>
    private static bool StandsForIt(SimpleNameSyntax name) =>
        name.Parent
            is RefExpressionSyntax { Parent: ArrowExpressionClauseSyntax }
                or InvocationExpressionSyntax { Parent: ArrowExpressionClauseSyntax };
}
