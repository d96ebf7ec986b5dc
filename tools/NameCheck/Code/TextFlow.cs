/*
 * Follows an expression backwards through the code to the texts that it can have. Of handles one
 * operation; variables, members and calls to own methods go on to OfVariable, which remembers
 * results and lets Into gather the sources, whose values return to Of. Joined combines the pieces
 * of sums and interpolated strings. A frame says through which call a method was entered, and a
 * slot which element of a tuple is wanted. An empty result means that no text arrives, whereas
 * Unknown means that it can't be determined.
 */
using System.Globalization;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Operations;

namespace NameCheck.Code;

/// <summary>
/// One step in a chain of followed calls, with the innermost call at the head. Records compare by
/// value, which matters because a frame is part of the key of remembered results.
/// </summary>
internal sealed record Frame(Call Call, Frame? Caller)
{
    public int Depth { get; } = (Caller?.Depth ?? 0) + 1;

    /// <summary>
    /// Comparing original definitions lets a call of a constructed generic method match the
    /// method's declaration.
    /// </summary>
    public bool IsOf(ISymbol method) =>
        SymbolEqualityComparer.Default.Equals(Call.Target.OriginalDefinition, method.OriginalDefinition);
}

/// <summary>Finds the texts that an expression can have.</summary>
internal sealed class TextFlow(CodeIndex code, Func<ISymbol, IEnumerable<Spelling>> valuesInScenes)
{
    /// <summary>
    /// Recursion creates a new frame, and so a new key, at each call, so remembered results can't
    /// end it. This limit does: at depth six a further call to an own method is unknown.
    /// </summary>
    private const int DeepestCall = 6;

    /// <summary>A piece that would lead to more spellings counts as unknown.</summary>
    private const int MostSpellings = 2000;

    private static readonly Spelling[] Unknown = [Spelling.Unknown];

    /// <summary>Methods of libraries that return elements of the collection that they are called on.</summary>
    private static readonly HashSet<string> HandingOn =
    [
        "Pick",
        "First",
        "FirstOrDefault",
        "Last",
        "LastOrDefault",
        "ElementAt",
        "ElementAtOrDefault",
        "GetValueOrDefault",
        "ToArray",
        "ToList",
        "Distinct",
        "Take",
        "Skip",
    ];

    /// <summary>
    /// The frame and the slot belong to the key because a parameter has other texts in another
    /// call, and a tuple other texts in another element.
    /// </summary>
    private readonly Dictionary<ISymbol, Dictionary<(Frame?, int?), Spelling[]>> _known = new(
        SymbolEqualityComparer.Default
    );

    public IEnumerable<Spelling> Of(IOperation? value, Frame? frame = null, int? slot = null)
    {
        // Merges alternatives, keeping frame and slot: a conditional with "a" and "b" has both
        // texts.
        IEnumerable<Spelling> Any(params IEnumerable<IOperation?> choices) =>
            choices.SelectMany(c => Of(c, frame, slot));

        // The order of the arms matters. A string constant in a field of our own is followed to
        // its declaration before the general arm for constants can take it, so its spelling gets
        // the place where the text is written and not the place of use. Indexes aren't evaluated:
        // an element of an array or a list can be whatever the collection holds. Indexing a string
        // is excepted, as that gives a character.
        return value switch
        {
            null => [],
            IFieldReferenceOperation { Field.ContainingType.IsTupleType: true } element => Of(
                element.Instance,
                frame,
                SlotOf(element.Field)
            ),
            IFieldReferenceOperation field
                when code.SourcesOf(field.Field).Count > 0 && field.ConstantValue.Value is string =>
                OfVariable(field.Field, frame: null, slot),
            { ConstantValue.HasValue: true } => Constant(value),
            IConversionOperation conversion => Any(conversion.Operand),
            IConditionalOperation choice => Any(choice.WhenTrue, choice.WhenFalse),
            ICoalesceOperation choice => Any(choice.Value, choice.WhenNull),
            ISwitchExpressionOperation choice => Any(choice.Arms.Select(arm => arm.Value)),
            IConditionalAccessOperation access => Any(access.WhenNotNull),
            ISimpleAssignmentOperation assignment => Any(assignment.Value),
            IThrowOperation => [],
            ITupleOperation tuple when slot < tuple.Elements.Length => Of(tuple.Elements[slot.Value], frame),
            IInterpolatedStringOperation text => Joined(text, [.. text.Parts.Select(PieceOf)], frame),
            IBinaryOperation { OperatorKind: BinaryOperatorKind.Add } sum when IsText(sum.Type) => Joined(
                sum,
                [.. PiecesOf(sum)],
                frame
            ),
            ICollectionExpressionOperation collection => Any(collection.Elements),
            ISpreadOperation spread => Any(spread.Operand),
            IArrayCreationOperation array => Any(array.Initializer),
            IArrayInitializerOperation array => Any(array.ElementValues),
            IObjectCreationOperation { Initializer: { } list } => Any(list.Initializers.Select(AddedBy)),
            IArrayElementReferenceOperation element => Any(element.ArrayReference),
            IPropertyReferenceOperation { Property.IsIndexer: true } element
                when !IsText(element.Instance?.Type) => Any(element.Instance),
            IPropertyReferenceOperation { Property.Name: "Values" } all when !IsOurs(all.Property) => Any(
                all.Instance
            ),
            IInvocationOperation call => OfCall(call, frame, slot),
            ILocalReferenceOperation local => OfVariable(local.Local, frame, slot),
            IParameterReferenceOperation parameter => OfVariable(parameter.Parameter, frame, slot),
            IMemberReferenceOperation member => OfVariable(member.Member, frame: null, slot),
            _ => Unknown,
        };
    }

    /// <summary>
    /// Collects what can flow into a symbol: the sources in the code index, and depending on the
    /// kind of symbol also arguments or values from scenes.
    /// </summary>
    public IEnumerable<Spelling> Into(ISymbol symbol, Frame? frame = null, int? slot = null)
    {
        var sources = code.SourcesOf(symbol);
        if (sources.Any(source => source.Value is ICompoundAssignmentOperation))
            return Unknown; // later the variable gets more text, so its first value isn't the whole name
        // A source with a slot of its own takes precedence over the requested slot.
        var given = sources.SelectMany(source => Of(source.Value, frame, source.Slot ?? slot));
        // A property that stems from a constructor parameter takes the texts of that parameter,
        // and the arm for values from scenes isn't reached.
        return symbol switch
        {
            IParameterSymbol parameter => given.Concat(Arguments(parameter, frame, slot)),
            IPropertySymbol property when ParameterBehind(property) is { } parameter => given.Concat(
                OfVariable(parameter, frame: null, slot)
            ),
            IFieldSymbol or IPropertySymbol => given.Concat(valuesInScenes(symbol)),
            _ => given,
        };
    }

    /// <summary>
    /// Members with a name mark end the search here, as do symbols from libraries and generated
    /// files. Methods pass through here too, treated like variables.
    /// </summary>
    private Spelling[] OfVariable(ISymbol symbol, Frame? frame, int? slot)
    {
        if (Marks.Of(symbol) != null || !IsOurs(symbol))
            return Unknown;
        if (!_known.TryGetValue(symbol, out var known))
            _known[symbol] = known = [];
        if (known.TryGetValue((frame, slot), out var spellings))
            return spellings;
        known[(frame, slot)] = Unknown; // ends the search if the code leads back to this variable
        // A symbol for which nothing was found counts as unknown, since an empty list would say
        // that no text can arrive.
        return known[(frame, slot)] = [
            .. Into(symbol, frame, slot).Distinct().DefaultIfEmpty(Spelling.Unknown),
        ];
    }

    /// <summary>
    /// Inside a frame of the same method, the argument of that one call counts. It is read in the
    /// caller's frame, because its expression belongs to the caller. Otherwise the arguments of the
    /// known calls are merged.
    /// </summary>
    private IEnumerable<Spelling> Arguments(IParameterSymbol parameter, Frame? frame, int? slot)
    {
        if (frame != null && frame.IsOf(parameter.ContainingSymbol))
            return Of(frame.Call.ArgumentFor(parameter), frame.Caller, slot);
        return code.CallsOf(parameter.ContainingSymbol)
            .SelectMany(call => Of(call.ArgumentFor(parameter), frame: null, slot));
    }

    /// <summary>
    /// An own method is entered with a new frame on top of the current one. Without a frame the
    /// depth comparison is false, so a first call is followed.
    /// </summary>
    private IEnumerable<Spelling> OfCall(IInvocationOperation call, Frame? frame, int? slot)
    {
        var method = call.TargetMethod;
        if (IsOurs(method))
            return frame?.Depth >= DeepestCall
                ? Unknown
                : OfVariable(method, new(new(method, call.Arguments), frame), slot);
        if (!HandingOn.Contains(method.Name))
            return Unknown;
        // An extension method gets its collection as the first argument, so names.First() is read
        // there; an instance method without arguments, such as list.ToArray(), is read from its
        // instance.
        return Of(call.Arguments.IsEmpty ? call.Instance : call.Arguments[0].Value, frame, slot);
    }

    /// <summary>Joins the pieces of a text. Each call is followed separately.</summary>
    private List<Spelling> Joined(IOperation whole, IReadOnlyList<IOperation?> pieces, Frame? frame)
    {
        // Going through the calls one by one keeps arguments together that belong together. If a +
        // b is called with ("x", "1") and ("y", "2"), the result is x1 and y2; merging the
        // arguments first would add x2 and y1.
        if (frame == null && MethodWhoseParametersAreIn(whole) is { } method)
        {
            var frames = code.CallsOf(method).Select(call => new Frame(call, Caller: null)).ToList();
            if (frames.Count > 0)
                return [.. frames.SelectMany(each => Joined(whole, pieces, each))];
        }
        var here = SourceFiles.PlaceOf(whole.Syntax);
        // One empty text starts the product; from an empty list nothing could grow.
        List<Spelling> made = [new(Text: "", here)];
        foreach (var piece in pieces)
        {
            var ends = OfPiece(piece, frame).DistinctBy(end => end.Text).ToArray();
            if (ends.Contains(Spelling.Unknown))
                ends = [Spelling.Unknown, .. ends.Where(end => !end.NamesNothing)];
            // Too large a piece becomes a single unknown one, so the count doesn't grow: 50 texts
            // so far and 41 ends would make 2050, and 50 remain. A piece without spellings is
            // replaced too, as it would empty the product.
            if (ends.Length == 0 || made.Count * ends.Length > MostSpellings)
                ends = Unknown;
            made = [.. made.SelectMany(_ => ends, (start, end) => Join(start, end, here))];
        }
        return made;
    }

    /// <summary>If the added piece is written on another line of code, the result gets the place of that line.</summary>
    private static Spelling Join(Spelling start, Spelling end, Place here) =>
        new(start.Text + end.Text, end.Place == default || end.Place == here ? start.Place : end.Place);

    /// <summary>A number is known only if it is a constant.</summary>
    private IEnumerable<Spelling> OfPiece(IOperation? piece, Frame? frame) =>
        piece switch
        {
            null => Unknown,
            IConversionOperation { IsImplicit: true } boxed => OfPiece(boxed.Operand, frame),
            _ when IsText(piece.Type) => Of(piece, frame),
            { ConstantValue.HasValue: true, Type.TypeKind: not TypeKind.Enum } => Constant(piece),
            _ => Unknown,
        };

    private static IOperation? PieceOf(IInterpolatedStringContentOperation part) =>
        part switch
        {
            IInterpolatedStringTextOperation text => text.Text,
            IInterpolationOperation { FormatString: null } hole => hole.Expression,
            _ => null,
        };

    /// <summary>
    /// Flattens nested sums from left to right, so "a" + b + "c" has three pieces. In 1 + 2 + "c"
    /// the left sum is a number and stays one piece, with the constant value 3.
    /// </summary>
    private static IEnumerable<IOperation> PiecesOf(IOperation sum) =>
        sum is IBinaryOperation { OperatorKind: BinaryOperatorKind.Add } both && IsText(both.Type)
            ? PiecesOf(both.LeftOperand).Concat(PiecesOf(both.RightOperand))
            : [sum];

    /// <summary>
    /// Looks for text parameters, as those are what the separate walk through the calls can tell
    /// apart.
    /// </summary>
    private static ISymbol? MethodWhoseParametersAreIn(IOperation value) =>
        value
            .Descendants()
            .OfType<IParameterReferenceOperation>()
            .FirstOrDefault(p => IsText(p.Type))
            ?.Parameter.ContainingSymbol;

    /// <summary>
    /// A constant null has no spelling, so the branch that yields it adds nothing to the
    /// alternatives.
    /// </summary>
    private static Spelling[] Constant(IOperation value) =>
        value.ConstantValue.Value is { } constant
            ?
            [
                new(
                    Convert.ToString(constant, CultureInfo.InvariantCulture)!,
                    SourceFiles.PlaceOf(value.Syntax)
                ),
            ]
            : [];

    /// <summary>
    /// A collection initializer is a series of Add calls. The last argument is the element of a
    /// list and the value, not the key, of a dictionary; an entry such as [key] = value gives its
    /// right side.
    /// </summary>
    private static IOperation? AddedBy(IOperation line) =>
        line switch
        {
            IInvocationOperation { Arguments: [.., var last] } => last.Value,
            ISimpleAssignmentOperation
            {
                Target: IPropertyReferenceOperation { Property.IsIndexer: true }
            } entry => entry.Value,
            _ => null,
        };

    /// <summary>
    /// A positional record declares parameter and property with the same piece of source, so equal
    /// locations reveal the pair.
    /// </summary>
    private static IParameterSymbol? ParameterBehind(IPropertySymbol property) =>
        property
            .OriginalDefinition.ContainingType.InstanceConstructors.SelectMany(constructor =>
                constructor.Parameters
            )
            .FirstOrDefault(parameter => parameter.Locations.SequenceEqual(property.Locations));

    /// <summary>
    /// Item1 has slot 0. A named element leads to its ItemN field first, since the number is read
    /// from that name.
    /// </summary>
    private static int SlotOf(IFieldSymbol element) =>
        int.Parse(
            (element.CorrespondingTupleField ?? element).Name["Item".Length..],
            CultureInfo.InvariantCulture
        ) - 1;

    private static bool IsText(ITypeSymbol? type) => type?.SpecialType == SpecialType.System_String;

    /// <summary>False for libraries, and also for the fields of records, whose values come from tables.</summary>
    private static bool IsOurs(ISymbol symbol) =>
        symbol.Locations.Any(location => location.SourceTree is { } file && !SourceFiles.IsGenerated(file));
}
