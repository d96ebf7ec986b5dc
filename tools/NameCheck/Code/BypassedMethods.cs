/*
 * Reports forwarding methods that nothing uses although their target has other users. Check first
 * records, for the methods that are called or referred to, in which members this happens. PassesOn
 * then picks the forwarding methods by their syntax and symbols, and those without users are
 * compared with the users of their targets. It relies on the operations collected by CodeIndex, so
 * uses in generated files do not count.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Operations;

namespace NameCheck.Code;

/// <summary>
/// Finds methods that only pass on to another one, and that nobody calls, though the other one is called directly. If a
/// script replaced such a method, nothing would change.
/// </summary>
public sealed class BypassedMethods(CodeIndex code)
{
    public IEnumerable<Finding> Check()
    {
        var users = new Dictionary<ISymbol, HashSet<ISymbol>>(SymbolEqualityComparer.Default);
        foreach (var operation in code.Operations)
            if (UsedBy(operation) is { } used)
            {
                if (!users.TryGetValue(used, out var known))
                    users[used] = known = new(SymbolEqualityComparer.Default);
                // Original definitions bring the uses of a generic method together, whatever its
                // type arguments are.
                known.Add(
                    operation.SemanticModel!.GetEnclosingSymbol(operation.Syntax.SpanStart)!.OriginalDefinition
                );
            }
        // OfType drops the bodies for which PassesOn returned null.
        var unused = code
            .Operations.OfType<IBlockOperation>()
            .Select(PassesOn)
            .OfType<(IMethodSymbol Given, IMethodSymbol Body, Location Name)>()
            .Where(pair => !users.ContainsKey(pair.Given))
            .ToList();
        // The target has at least the forwarding method as a user, so unused ones are taken away
        // first. If A passes on to B and C calls B, then {A, C} without {A} leaves C, and A is
        // reported. If A is the sole user, nothing is left and nothing is reported.
        return from pair in unused
            where
                users[pair.Body]
                    .Except(unused.Select(other => other.Given), SymbolEqualityComparer.Default)
                    .Any()
            select new Finding(
                "bypassed",
                pair.Given.Name,
                SourceFiles.PlaceOf(pair.Name),
                $"scripts that replace {pair.Given.ContainingType.Name}.{pair.Given.Name} change nothing, because the game calls {pair.Body.Name}"
            );
    }

    private static ISymbol? UsedBy(IOperation operation) =>
        operation switch
        {
            IInvocationOperation call => call.TargetMethod.OriginalDefinition,
            IMethodReferenceOperation reference => reference.Method.OriginalDefinition,
            _ => null,
        };

    /// <summary>
    /// Accepts "Sum(a, b) =&gt; Add(a, b)", but not "Add(b, a)" or "Add(a, b, 0)": the arguments
    /// must be the method's own parameters in the same order. The target must be called by its bare
    /// name and be declared in source.
    /// </summary>
    private (IMethodSymbol Given, IMethodSymbol Body, Location Name)? PassesOn(IOperation body)
    {
        if (
            body.Syntax
                is not ArrowExpressionClauseSyntax
                {
                    Parent: MethodDeclarationSyntax method,
                    Expression: InvocationExpressionSyntax { Expression: IdentifierNameSyntax called } call
                }
            || !call
                .ArgumentList.Arguments.Select(argument => argument.Expression.ToString())
                .SequenceEqual(method.ParameterList.Parameters.Select(own => own.Identifier.Text))
        )
            return null;
        var model = code.Compilation.GetSemanticModel(method.SyntaxTree);
        return
            model.GetDeclaredSymbol(method) is IMethodSymbol { IsOverride: false, IsVirtual: false } given
            && model.GetSymbolInfo(called).Symbol?.OriginalDefinition is IMethodSymbol other
            && other.Locations[0].IsInSource
            && !AnswersInterface(given)
            ? (given, other, method.Identifier.GetLocation())
            : null;
    }

    /// <summary>
    /// A call through an interface is recorded under the interface's member, so the method that
    /// implements it would wrongly look unused. Virtual methods and overrides are left out above
    /// for a similar reason.
    /// </summary>
    private static bool AnswersInterface(IMethodSymbol method) =>
        method
            .ContainingType.AllInterfaces.SelectMany(type => type.GetMembers())
            .Any(member =>
                SymbolEqualityComparer.Default.Equals(
                    method.ContainingType.FindImplementationForInterfaceMember(member),
                    method
                )
            );
}
