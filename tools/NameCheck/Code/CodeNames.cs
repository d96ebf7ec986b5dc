/*
 * Finds places in the code where a marked name is expected, and compares the texts that can arrive
 * there with the catalogue. Check joins four searches: arguments, assignments, comparisons and
 * direct table look-ups. They take their places from CodeIndex and let TextFlow work out the
 * possible spellings. Record keys take a path of their own through RecordKeys, because their set
 * of names depends on a type argument.
 */
using EmberWilds;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Operations;

namespace NameCheck.Code;

/// <summary>Checks every text that can reach a parameter, field or method that is marked as a name.</summary>
public sealed class CodeNames
{
    private readonly CodeIndex _code;
    private readonly Catalogue _catalogue;
    private readonly TextFlow _flow;

    public CodeNames(
        CodeIndex code,
        Catalogue catalogue,
        Func<ISymbol, IEnumerable<Spelling>> valuesInScenes
    ) => (_code, _catalogue, _flow) = (code, catalogue, new(code, valuesInScenes));

    /// <summary>
    /// The same text can be found along several ways, so repeated findings are dropped.
    /// </summary>
    public IEnumerable<Finding> Check() =>
        Arguments().Concat(Assignments()).Concat(Comparisons()).Concat(TableLookUps()).Distinct();

    /// <summary>
    /// Called holds methods and constructors, but also indexers, whose parameters belong to a
    /// property symbol. For a record key, the first type argument of the call tells the table.
    /// </summary>
    private IEnumerable<Finding> Arguments() =>
        from method in _code.Called
        from parameter in (method as IMethodSymbol)?.Parameters ?? ((IPropertySymbol)method).Parameters
        let mark = Marks.Of(parameter)
        where mark != null
        from call in _code.CallsOf(method)
        let key = call.ArgumentFor(parameter)
        from finding in mark == nameof(RecordKeyAttribute)
            ? RecordKeys(key, ((IMethodSymbol)call.Target).TypeArguments[0], calls: [])
            : Check(_catalogue.Marked(mark), _flow.Of(key))
        select finding;

    /// <summary>
    /// Parameters are left out, as Arguments deals with what they are given by callers.
    /// </summary>
    private IEnumerable<Finding> Assignments() =>
        from symbol in _code.Given
        let mark = Marks.Of(symbol)
        where
            mark is not (null or nameof(RecordKeyAttribute))
            && symbol is not IParameterSymbol
            && !Marks.MakesNames(symbol)
        from finding in Check(_catalogue.Marked(mark), _flow.Into(symbol))
        select finding;

    /// <summary>
    /// In "a?.Name == text" the marked member is the part after the question mark, so that part is
    /// looked up.
    /// </summary>
    private IEnumerable<Finding> Comparisons() =>
        from operation in _code.Operations
        from pair in Compared(operation)
        let mark = Marks.Of(
            CodeIndex.VariableOf(
                pair.Marked is IConditionalAccessOperation access ? access.WhenNotNull : pair.Marked
            )
        )
        where mark is not (null or nameof(RecordKeyAttribute))
        from finding in Check(_catalogue.Marked(mark), _flow.Of(pair.Other))
        select finding;

    /// <summary>
    /// Either side of an equality may be the marked one, so both directions are returned.
    /// </summary>
    private static (IOperation? Marked, IOperation Other)[] Compared(IOperation operation) =>
        operation switch
        {
            IBinaryOperation
            {
                OperatorKind: BinaryOperatorKind.Equals or BinaryOperatorKind.NotEquals
            } test => [(test.LeftOperand, test.RightOperand), (test.RightOperand, test.LeftOperand)],
            IConstantPatternOperation pattern => [(CodeIndex.TestedBy(pattern), pattern.Value)],
            ISingleValueCaseClauseOperation label => [(CodeIndex.TestedBy(label), label.Value)],
            _ => [],
        };

    /// <summary>Checks the keys with which tables are asked directly, as in <c>GdeRootUtil.ItemRoot["food1"]</c>.</summary>
    private IEnumerable<Finding> TableLookUps() =>
        from element in _code.Operations.OfType<IPropertyReferenceOperation>()
        where element is { Property.IsIndexer: true, Instance.Type.Name: nameof(RecordTable<>) }
        from finding in RecordKeys(
            element.Arguments[0].Value,
            ((INamedTypeSymbol)element.Instance!.Type!).TypeArguments[0],
            calls: []
        )
        select finding;

    /// <param name="calls">The innermost call comes first.</param>
    private IEnumerable<Finding> RecordKeys(IOperation? key, ITypeSymbol record, IReadOnlyList<Call> calls)
    {
        if (record is not ITypeParameterSymbol passedOn)
        {
            // Reversing starts with the outermost call, which has no caller, and ends with the
            // innermost, whose frame is passed on with its chain of callers.
            var frame = calls.Reverse().Aggregate((Frame?)null, (caller, call) => new(call, caller));
            return Check(_catalogue.Records(record.Name), _flow.Of(key, frame));
        }
        // The type parameter belongs to a class and not to a method, so there are no calls from
        // which to learn the record.
        if (passedOn.DeclaringMethod == null)
            return [];
        // The record is still open, so the callers are asked. If Load<T>(key) calls Get<T>(key),
        // and someone calls Load with a quest record, T is filled in from that call, and the key
        // is followed along it. Calls already in the chain are skipped, or a generic method that
        // calls itself would never come to an end.
        return _code
            .CallsOf(passedOn.DeclaringMethod)
            .Where(call => !calls.Contains(call))
            .SelectMany(call =>
                RecordKeys(key, ((IMethodSymbol)call.Target).TypeArguments[passedOn.Ordinal], [.. calls, call])
            );
    }

    private static IEnumerable<Finding> Check(NameSet names, IEnumerable<Spelling> spellings) =>
        spellings.Distinct().Select(names.Check).OfType<Finding>();
}
