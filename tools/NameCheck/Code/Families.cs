/*
 * Tries static methods that carry a name mark by calling them with combinations of sample
 * arguments, and checks the names that come back. Check pairs a reflected method with its symbol
 * in the code index, since the call needs the one and the source place the other. Try builds the
 * argument lists and invokes the method, while ValuesOf supplies the values of one parameter,
 * expanding a CheckedWith text where there is one.
 */
using System.Globalization;
using System.Reflection;
using Engine;

namespace NameCheck.Code;

/// <summary>Checks the functions that put names together.</summary>
public sealed class Families(CodeIndex code, Catalogue catalogue)
{
    private const BindingFlags Statics =
        BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    public IEnumerable<Finding> Check(IEnumerable<Type> types) =>
        from type in types
        from method in type.GetMethods(Statics)
        let mark = method.GetCustomAttribute<NameAttribute>()
        where mark != null
        let symbol = code.Find(method)
        where symbol != null && Marks.MakesNames(symbol)
        from finding in Try(
            method,
            catalogue.Marked(mark.GetType().Name),
            SourceFiles.PlaceOf(symbol.Locations[0])
        )
        select finding;

    private IEnumerable<Finding> Try(MethodInfo method, NameSet names, Place place)
    {
        try
        {
            object[] withoutArguments = [];
            // The one empty list is the seed of the product: without it SelectMany would have
            // nothing to extend. An enum of three values followed by a bool gives 3 × 2 = 6 calls,
            // and a method without parameters gets one.
            IEnumerable<object[]> calls = [withoutArguments];
            foreach (var values in method.GetParameters().Select(ValuesOf))
                calls = calls.SelectMany(_ => values, (before, value) => (object[])[.. before, value]);
            // A null result is checked as an empty text. The query is lazy, so the methods run
            // when the next line builds its list, still inside the try.
            var made = calls.Select(arguments => (string?)method.Invoke(null, arguments) ?? "").Distinct();
            return [.. made.Select(name => names.Check(new(name, place))).OfType<Finding>()];
        }
        catch (Exception error) when (error is TargetInvocationException or FormatException)
        {
            // Reflection wraps what the called method throws, so the inner exception holds the
            // useful message. A FormatException from ValuesOf usually has no inner one and speaks
            // for itself.
            string why = (error.InnerException ?? error).Message;
            return [new(names.Kind, method.Name, place, $"{method.Name} can't be tried: {why}")];
        }
    }

    private object[] ValuesOf(ParameterInfo parameter)
    {
        var type = parameter.ParameterType;
        if (parameter.GetCustomAttribute<CheckedWithAttribute>() is not { } tried)
            return type.IsEnum ? [.. Enum.GetValues(type).Cast<object>()] : [false, true];
        return
        [
            .. tried
                .Values.Split(',', StringSplitOptions.TrimEntries)
                .SelectMany(ExpandToSome)
                .Select(text =>
                    type.IsEnum
                        ? Enum.Parse(type, text)
                        : Convert.ChangeType(text, type, CultureInfo.InvariantCulture)
                ),
        ];
    }

    /// <summary>Throws an exception for an entry without any value.</summary>
    private IReadOnlyList<string> ExpandToSome(string values) =>
        Expand(values).ToList() is { Count: > 0 } some
            ? some
            : throw new FormatException($"no record has \"{values}\"");

    private IEnumerable<string> Expand(string values)
    {
        // Both ends belong to the range: "2..4" gives 2, 3 and 4.
        if (values.Split("..") is [var from, var to])
        {
            int first = int.Parse(from, CultureInfo.InvariantCulture);
            int last = int.Parse(to, CultureInfo.InvariantCulture);
            return Enumerable.Range(first, last - first + 1).Select(number => $"{number}");
        }
        // "table.column" splits into two parts and reads a column; "table.column field=value"
        // splits into four and passes the last two on as a condition. Another number of parts
        // leaves the text as a single value.
        return values.Split('.', ' ', '=') switch
        {
            [var table, var column] => catalogue.Column(table, column),
            [var table, var column, var field, var value] => catalogue.Column(table, column, (field, value)),
            _ => [values],
        };
    }
}
