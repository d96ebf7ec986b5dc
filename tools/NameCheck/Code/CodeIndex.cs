/*
 * Records who calls what, and which values can end up in which variable, so that other classes can
 * trace a text back to its origins. The constructor collects the operations of the handwritten
 * files, then Note sorts each one into two dictionaries: calls by their target, and sources by the
 * symbol that receives the value. Both use original definitions as keys, and so do the look-ups
 * CallsOf and SourcesOf. Collections are not split up: a value put into a list is a source of the
 * list, and an element read from it leads back to the list.
 */
using System.Reflection;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Operations;

namespace NameCheck.Code;

/// <summary>
/// Target keeps the type arguments of this particular call, which the key in the index has lost.
/// </summary>
internal sealed record Call(ISymbol Target, IReadOnlyList<IArgumentOperation> Arguments)
{
    /// <summary>
    /// Compares positions and not symbols, because the call may be aimed at an overridden method,
    /// whose parameters are other symbols. Null when no argument belongs to the parameter.
    /// </summary>
    public IOperation? ArgumentFor(IParameterSymbol parameter) =>
        Arguments.FirstOrDefault(argument => argument.Parameter?.Ordinal == parameter.Ordinal)?.Value;
}

/// <param name="Slot">
/// When the value is a tuple that is taken apart: the index of the element that the variable gets.
/// </param>
internal sealed record Source(IOperation Value, int? Slot = null);

/// <summary>An index of all code of a compilation.</summary>
public sealed class CodeIndex
{
    /// <summary>
    /// Holds methods, constructors and indexers.
    /// </summary>
    private readonly Dictionary<ISymbol, List<Call>> _calls = new(SymbolEqualityComparer.Default);
    /// <summary>
    /// Holds variables, fields, properties and parameters, and also functions, whose sources are
    /// the values they return.
    /// </summary>
    private readonly Dictionary<ISymbol, List<Source>> _sources = new(SymbolEqualityComparer.Default);

    public Compilation Compilation { get; }

    internal IReadOnlyList<IOperation> Operations { get; }

    public CodeIndex(Compilation compilation)
    {
        // OperationsOf reads this property, so it has to be set before the files are gone through.
        Compilation = compilation;
        var written = compilation.SyntaxTrees.Where(file => !SourceFiles.IsGenerated(file));
        // Files are read in parallel, but AsOrdered keeps their order, so the results come out in
        // the same order on each run. Note runs afterwards on one thread, because it fills plain
        // dictionaries.
        Operations = [.. written.AsParallel().AsOrdered().SelectMany(OperationsOf)];
        foreach (var operation in Operations)
            Note(operation);
    }

    internal IEnumerable<ISymbol> Called => _calls.Keys;

    internal IEnumerable<ISymbol> Given => _sources.Keys;

    /// <summary>Includes the calls of the methods that this one overrides.</summary>
    internal IEnumerable<Call> CallsOf(ISymbol method) =>
        WithOverridden(method).SelectMany(each => _calls.GetValueOrDefault(each.OriginalDefinition) ?? []);

    /// <summary>
    /// Empty for a symbol that never received a value in the indexed code.
    /// </summary>
    internal IReadOnlyList<Source> SourcesOf(ISymbol symbol) =>
        _sources.GetValueOrDefault(symbol.OriginalDefinition) ?? [];

    /// <summary>
    /// Leads from a member known by reflection to its symbol in the compilation, or null if there
    /// is none. Overloads are told apart by the short names of their parameter types; for other
    /// members the name is enough.
    /// </summary>
    internal ISymbol? Find(MemberInfo member) =>
        Compilation
            .GetTypeByMetadataName(member.DeclaringType!.FullName ?? "")
            ?.GetMembers(member.Name)
            .FirstOrDefault(symbol => member is not MethodInfo method || TakesTheSame(symbol, method));

    private static bool TakesTheSame(ISymbol symbol, MethodInfo method) =>
        symbol is IMethodSymbol overload
        && overload
            .Parameters.Select(parameter => parameter.Type.MetadataName)
            .SequenceEqual(method.GetParameters().Select(parameter => parameter.ParameterType.Name));

    /// <summary>For an element of a collection, returns the collection.</summary>
    internal static ISymbol? VariableOf(IOperation? operation) =>
        operation switch
        {
            ILocalReferenceOperation local => local.Local,
            IParameterReferenceOperation parameter => parameter.Parameter,
            IFieldReferenceOperation field => field.Field,
            IPropertyReferenceOperation { Property.IsIndexer: true } element => VariableOf(element.Instance),
            IPropertyReferenceOperation property => property.Property,
            IArrayElementReferenceOperation element => VariableOf(element.ArrayReference),
            IDeclarationExpressionOperation declaration => VariableOf(declaration.Expression),
            IVariableDeclaratorOperation declarator => declarator.Symbol,
            IConversionOperation conversion => VariableOf(conversion.Operand),
            _ => null,
        };

    /// <summary>Returns the value that a pattern tests, or null for a pattern inside a list or a tuple.</summary>
    internal static IOperation? TestedBy(IOperation pattern) =>
        pattern.Parent switch
        {
            IIsPatternOperation test => test.Value,
            IPropertySubpatternOperation property => property.Member,
            ISwitchExpressionArmOperation { Parent: ISwitchExpressionOperation choice } => choice.Value,
            ISwitchCaseOperation { Parent: ISwitchOperation choice } => choice.Value,
            IBinaryPatternOperation or INegatedPatternOperation or ICaseClauseOperation => TestedBy(
                pattern.Parent
            ),
            _ => null,
        };

    /// <summary>
    /// The search does not go down into a body it has found, because DescendantsAndSelf already
    /// delivers what is nested there, and an operation would otherwise be listed twice. The
    /// compilation unit is the exception: it is the body of top-level statements, but also holds
    /// the types, whose bodies must still be found.
    /// </summary>
    private List<IOperation> OperationsOf(SyntaxTree file)
    {
        var model = Compilation.GetSemanticModel(file);
        return
        [
            .. file.GetRoot()
                .DescendantNodesAndSelf(node => node is CompilationUnitSyntax || !IsBody(node))
                .Where(IsBody)
                .Select(body => model.GetOperation(body))
                .SelectMany(body => body.DescendantsAndSelf()),
        ];
    }

    private static bool IsBody(SyntaxNode node) =>
        node
            is BaseMethodDeclarationSyntax
                or AccessorDeclarationSyntax
                or ArrowExpressionClauseSyntax
                or EqualsValueClauseSyntax
                or PrimaryConstructorBaseTypeSyntax
                or CompilationUnitSyntax;

    private void Note(IOperation operation)
    {
        switch (operation)
        {
            // The last argument of a method named Add becomes a source of the object it is called
            // on: the item for a list, the value for a dictionary's Add(key, value).
            case IInvocationOperation call:
                Add(_calls, call.TargetMethod, new(call.TargetMethod, call.Arguments));
                if (call is { TargetMethod.Name: "Add", Arguments: [.., var added] })
                    Give(VariableOf(call.Instance), added.Value);
                break;
            case IObjectCreationOperation { Constructor: { } constructor } creation:
                Add(_calls, constructor, new(constructor, creation.Arguments));
                break;
            case IPropertyReferenceOperation { Property.IsIndexer: true } element:
                Add(_calls, element.Property, new(element.Property, element.Arguments));
                break;
            case IDeconstructionAssignmentOperation assignment:
                Give(assignment.Target, assignment.Value);
                break;
            case ISimpleAssignmentOperation or ICoalesceAssignmentOperation:
                Give(((IAssignmentOperation)operation).Target, ((IAssignmentOperation)operation).Value);
                break;
            // The source is the whole assignment and not just its right side, since the new value
            // also depends on the old one.
            case ICompoundAssignmentOperation assignment:
                Give(VariableOf(assignment.Target), assignment);
                break;
            case IVariableDeclaratorOperation { Initializer: { } first } declarator:
                Give(declarator.Symbol, first.Value);
                break;
            case IFieldInitializerOperation first:
                Give(first.InitializedFields[0], first.Value);
                break;
            case IPropertyInitializerOperation first:
                Give(first.InitializedProperties[0], first.Value);
                break;
            // The loop variable gets the collection itself as its source, in keeping with
            // VariableOf. If the loop takes tuples apart, each variable gets its slot too.
            case IForEachLoopOperation loop:
                Give(loop.LoopControlVariable, loop.Collection);
                break;
            case IDeclarationPatternOperation pattern:
                Give(pattern.DeclaredSymbol, TestedBy(pattern));
                break;
            case IRecursivePatternOperation pattern:
                Give(pattern.DeclaredSymbol, TestedBy(pattern));
                break;
            // For "map.TryGetValue(key, out var found)" the source of found is map, as with an
            // indexer. For other calls the argument itself is noted, which still leads to the call
            // through its parent.
            case IArgumentOperation
            {
                Parameter.RefKind: RefKind.Out,
                Parent: IInvocationOperation call
            } argument:
                Give(
                    VariableOf(argument.Value),
                    call.TargetMethod.Name == "TryGetValue" ? call.Instance : argument
                );
                break;
            // A returned value also counts for the methods or properties that this one overrides,
            // so the sources of a base method include what its overrides return.
            case IReturnOperation { ReturnedValue: { } value }:
                foreach (var function in WithOverridden(FunctionAround(operation)))
                    Give(function, value);
                break;
        }
    }

    /// <summary>
    /// For "var (a, b) = Pair()" the declaration is unwrapped first, then a gets Pair() with slot 0
    /// and b gets it with slot 1. A tuple nested inside has no variable of its own and is left out.
    /// </summary>
    private void Give(IOperation target, IOperation value)
    {
        if (target is IDeclarationExpressionOperation declaration)
            target = declaration.Expression;
        if (target is not ITupleOperation tuple)
            Give(VariableOf(target), value);
        else
            foreach (var (slot, element) in tuple.Elements.Index())
                Give(VariableOf(element), value, slot);
    }

    /// <summary>
    /// Values without a known receiver, and patterns for which TestedBy finds nothing, end here
    /// without an entry.
    /// </summary>
    private void Give(ISymbol? variable, IOperation? value, int? slot = null)
    {
        if (variable != null && value != null)
            Add(_sources, variable, new(value, slot));
    }

    private static void Add<T>(Dictionary<ISymbol, List<T>> lists, ISymbol symbol, T entry)
    {
        if (!lists.TryGetValue(symbol.OriginalDefinition, out var list))
            lists[symbol.OriginalDefinition] = list = [];
        list.Add(entry);
    }

    /// <summary>Returns the method or lambda that contains the statement; for a getter, its property.</summary>
    private static ISymbol? FunctionAround(IOperation statement)
    {
        // Lambdas and local functions come first, because their return statements do not return
        // from the member around them.
        for (var outer = statement.Parent; outer != null; outer = outer.Parent)
        {
            if (outer is IAnonymousFunctionOperation lambda)
                return lambda.Symbol;
            if (outer is ILocalFunctionOperation local)
                return local.Symbol;
        }
        var member = statement.SemanticModel!.GetEnclosingSymbol(statement.Syntax.SpanStart);
        // A getter is replaced by its property, so that its returned values stand in the same list
        // as those assigned to the property.
        return (member as IMethodSymbol)?.AssociatedSymbol ?? member;
    }

    /// <summary>
    /// Starts with the member itself and climbs to the base declaration. Null gives an empty
    /// sequence.
    /// </summary>
    private static IEnumerable<ISymbol> WithOverridden(ISymbol? member)
    {
        while (member != null)
        {
            yield return member;
            member =
                (ISymbol?)(member as IMethodSymbol)?.OverriddenMethod
                ?? (member as IPropertySymbol)?.OverriddenProperty;
        }
    }
}
