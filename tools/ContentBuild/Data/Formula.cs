/*
 * Parses the text of a formula once into nested functions, which can then run for many rows. The
 * constructor goes down from Comparison through Sum, Product and Power to Atom, and the deeper the
 * method, the tighter its signs bind. Each returns a function of a Scope, in which names and
 * curves are looked up only when Result runs it. Peek, Take, Need and Word move _at through the
 * text. Faults of form throw while parsing, unknown names while working out.
 */
using System.Collections.Concurrent;
using System.Globalization;

namespace ContentBuild.Data;

/// <summary>The names that a formula can use: those of its row, and all curves.</summary>
public sealed record Scope(Curves Curves, IReadOnlyDictionary<string, Value> Names);

/// <summary>Works out formulas like those of a spreadsheet.</summary>
public sealed class Formula
{
    private readonly string _text;
    private readonly Func<Scope, Value> _root;
    /// <summary>
    /// The place reached in the text. Only parsing uses it; the finished functions don't, so it
    /// stays put once the constructor ends.
    /// </summary>
    private int _at;

    private static readonly ConcurrentDictionary<string, Formula> Known = []; // several maps are built at the same time, and use formulas too

    /// <summary>
    /// Equal texts share one Formula. A text that fails to parse throws here and isn't kept.
    /// </summary>
    public static Formula Of(string text) => Known.GetOrAdd(text, static text => new Formula(text));

    private Formula(string text)
    {
        _text = text;
        _root = Comparison();
        // Comparison takes one sign at most, so 1 < 2 < 3 ends up here with "< 3" left over.
        if (Peek() != '\0')
            throw Wrong($"\"{_text[_at..]}\" is left over");
    }

    public Value Result(Scope scope) => _root(scope);

    private Func<Scope, Value> Comparison()
    {
        var left = Sum();
        // The longer signs must come first, or "<=" would be taken as "<".
        string sign = Take("<=") ?? Take(">=") ?? Take("==") ?? Take("<") ?? Take(">") ?? "";
        if (sign == "")
            return left;
        var right = Sum();
        return s =>
        {
            Value a = left(s),
                b = right(s);
            return sign switch
            {
                "==" => a == b,
                "<=" => a.AsNumber <= b.AsNumber,
                ">=" => a.AsNumber >= b.AsNumber,
                "<" => a.AsNumber < b.AsNumber,
                _ => a.AsNumber > b.AsNumber,
            }
                ? 1
                : 0;
        };
    }

    private Func<Scope, Value> Sum()
    {
        var left = Product();
        while ((Take("+") ?? Take("-")) is { } sign)
        {
            // left changes with each round, so the functions must hold its present value in a; one
            // that used left would end up calling itself. 8 - 3 - 2 is worked out from the left
            // and gives 3.
            var (a, b) = (left, Product());
            left = sign == "+" ? s => a(s).AsNumber + b(s).AsNumber : s => a(s).AsNumber - b(s).AsNumber;
        }
        return left;
    }

    private Func<Scope, Value> Product()
    {
        var left = Power();
        while ((Take("*") ?? Take("/") ?? Take("%")) is { } sign)
        {
            var (a, b) = (left, Power());
            left = sign switch
            {
                "*" => s => a(s).AsNumber * b(s).AsNumber,
                "/" => s => a(s).AsNumber / b(s).AsNumber,
                _ => s => a(s).AsNumber % b(s).AsNumber,
            };
        }
        return left;
    }

    private Func<Scope, Value> Power()
    {
        // The minus is taken before the power, so -2^2 is -4. The exponent calls Power again,
        // which allows 2^-1 and makes 2^3^2 equal 2^9, or 512.
        if (Take("-") != null)
        {
            var negative = Power();
            return s => -negative(s).AsNumber;
        }
        var low = Atom();
        if (Take("^") == null)
            return low;
        var high = Power();
        return s => Math.Pow(low(s).AsNumber, high(s).AsNumber);
    }

    private Func<Scope, Value> Atom()
    {
        char next = Peek();
        if (Take("(") != null)
        {
            var inner = Comparison();
            Need(")");
            return inner;
        }
        if (next == '\'')
        {
            int end = _text.IndexOf('\'', _at + 1);
            if (end < 0)
                throw Wrong("a text has no closing '");
            Value text = _text[(_at + 1)..end];
            _at = end + 1;
            return _ => text;
        }
        string word = Word();
        if (word == "")
            throw Wrong(next == '\0' ? "something is missing at the end" : $"\"{next}\" doesn't belong there");
        if (char.IsAsciiDigit(word[0]) || word[0] == '.')
            return Constant(word);
        return Take("(") == null ? s => Name(s, word) : Call(word);
    }

    /// <summary>
    /// Word stops at signs, so 1e5 is a number but 1e-5 isn't: its word is only 1e.
    /// </summary>
    private Func<Scope, Value> Constant(string word) =>
        double.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out double number)
            ? _ => number
            : throw Wrong($"\"{word}\" is no number");

    private static Value Name(Scope scope, string name) =>
        scope.Names.TryGetValue(name, out var value)
            ? value
            : throw new FormulaException($"no name \"{name}\" here{Near(name, scope.Names.Keys)}");

    private Func<Scope, Value> Call(string name)
    {
        var arguments = new List<Func<Scope, Value>>();
        if (Take(")") == null)
        {
            do arguments.Add(Comparison());
            while (Take(",") != null);
            Need(")");
        }
        // Only the chosen branch is run, so a curve f can call itself and still end: if(n < 1, 0,
        // n + f(n - 1)). Function gets its arguments already worked out.
        if (name == "if" && arguments.Count == 3)
            return s => arguments[0](s).AsNumber != 0 ? arguments[1](s) : arguments[2](s);
        return s => Function(s, name, arguments.ConvertAll(a => a(s)));
    }

    /// <summary>
    /// Name and count must both fit, or the name is taken for a curve: round with two values looks
    /// for a curve called round. pick counts its choices from 1 and stays within them, so pick(9,
    /// 'a', 'b') gives b.
    /// </summary>
    private static Value Function(Scope scope, string name, List<Value> given) =>
        (name, given.Count) switch
        {
            ("round", 1) => Math.Round(given[0].AsNumber, MidpointRounding.AwayFromZero),
            ("floor", 1) => Math.Floor(given[0].AsNumber),
            ("ceil", 1) => Math.Ceiling(given[0].AsNumber),
            ("nice", 1) => Nice(given[0].AsNumber),
            ("min", 2) => Math.Min(given[0].AsNumber, given[1].AsNumber),
            ("max", 2) => Math.Max(given[0].AsNumber, given[1].AsNumber),
            ("pick", > 1) => given[(int)Math.Clamp(given[0].AsNumber, 1, given.Count - 1)],
            ("sum", 3) => scope.Curves.Sum(
                given[0].ToString(),
                (int)given[1].AsNumber,
                (int)given[2].AsNumber
            ),
            ("where", 2) => scope.Curves.Where(given[0].ToString(), given[1].AsNumber),
            _ => scope.Curves.At(name, given),
        };

    /// <summary>
    /// Rounds to a price whose third digit is 0 or 5, with only zeros after it: 1234 becomes 1250. Below 20 it rounds
    /// to a whole number.
    /// </summary>
    private static double Nice(double number)
    {
        const double SmallPrice = 20;
        if (Math.Abs(number) < SmallPrice)
            return Math.Round(number, MidpointRounding.AwayFromZero);
        // The step is half a unit of the second digit. For 1234 it is 50, and 24.68 steps round to
        // 25, or 1250. From 20 to 99 it is 0.5, so the outer rounding is needed to get a whole
        // number: 23.4 becomes 23.5, then 24.
        double step = Math.Pow(10, Math.Floor(Math.Log10(Math.Abs(number))) - 1) / 2;
        return Math.Round(Math.Round(number / step, MidpointRounding.AwayFromZero) * step);
    }

    /// <summary>"" when no valid name is similar.</summary>
    public static string Near(string wrong, IEnumerable<string> valid) =>
        Faults.Nearest(wrong, valid) is { } near ? $"; did you mean \"{near}\"?" : "";

    private char Peek()
    {
        while (_at < _text.Length && _text[_at] == ' ')
            _at++;
        return _at < _text.Length ? _text[_at] : '\0';
    }

    /// <summary>
    /// Moves past the sign only when it stands next; otherwise gives null, with no more than spaces
    /// skipped, so the caller can try another sign.
    /// </summary>
    private string? Take(string sign)
    {
        Peek();
        if (string.CompareOrdinal(_text, _at, sign, 0, sign.Length) != 0)
            return null;
        _at += sign.Length;
        return sign;
    }

    private void Need(string sign)
    {
        if (Take(sign) == null)
            throw Wrong($"\"{sign}\" is missing");
    }

    /// <summary>
    /// Gives "" and stays in place when no letter, digit, "_" or "." stands next, which Atom
    /// reports as a fault.
    /// </summary>
    private string Word()
    {
        Peek();
        int start = _at;
        while (_at < _text.Length && (char.IsLetterOrDigit(_text[_at]) || _text[_at] is '_' or '.'))
            _at++;
        return _text[start.._at];
    }

    private FormulaException Wrong(string what) => new($"formula \"{_text}\": {what}");
}
