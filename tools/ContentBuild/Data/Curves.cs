/*
 * Holds curves by name and works out their values, for formulas and for DataStep. Read fills them
 * row by row; a curve can have a formula, points, words, or points and words together. At is the
 * way in for a value and leads to Curve.Work, which runs the formula, looks up the word or goes
 * between two points. A formula can call curves again through its Scope, so At counts the calls
 * under way. All rows must be added before the first call of At, as results are kept and not
 * worked out again.
 */
using System.Globalization;

namespace ContentBuild.Data;

/// <summary>
/// The named curves that formulas can use. Each point of a curve says how it goes on from there: "line", "grow" by a
/// constant factor, "power" of x, or "hold".
/// </summary>
public sealed class Curves
{
    /// <summary>Curves that call each other deeper than this are taken for an endless loop.</summary>
    private const int MostCallsInside = 1000;

    private readonly Dictionary<string, Curve> _curves = [];
    private int _callsInside;

    public IEnumerable<string> Names => _curves.Keys;

    public static Curves Read(Build build)
    {
        var curves = new Curves();
        foreach (string path in SourceFiles.Of(build, "data", "curves"))
        foreach (var row in SourceFiles.Read(build, path, columns: ["curve", "x", "value", "then"]))
            row.Try(build, () => curves.Add(name: row[0], x: row[1], value: row[2], then: row[3]));
        return curves;
    }

    private void Add(string name, string x, string value, string then)
    {
        if (!_curves.TryGetValue(name, out var curve))
            _curves[name] = curve = new Curve(name);
        // The "=" is tested first, because x then lists the names of parameters: x "a b" with
        // value "=a*b" makes a curve of two values. Otherwise a number in x makes a point and
        // other text a word; only points use "then".
        if (value.StartsWith('='))
            (curve.Parameters, curve.Formula) = (
                x.Split(' ', StringSplitOptions.RemoveEmptyEntries),
                Formula.Of(value[1..])
            );
        else if (double.TryParse(x, NumberStyles.Float, CultureInfo.InvariantCulture, out double at))
            curve.AddPoint(at, Value.Parse(value), then);
        else
            curve.Words[x] = Value.Parse(value);
    }

    public Value At(string name, IReadOnlyList<Value> given)
    {
        if (!_curves.TryGetValue(name, out var curve))
            throw new FormulaException(
                $"no curve or function \"{name}\" with {given.Count} values{Formula.Near(name, Names)}"
            );
        if (_callsInside == MostCallsInside)
            throw new FormulaException($"{name} calls itself without end");
        _callsInside++;
        try
        {
            return curve.At(this, given);
        }
        finally
        {
            // Without finally, a formula that throws would leave the count too high, and later
            // calls would be refused too early.
            _callsInside--;
        }
    }

    public double Sum(string name, int from, int to)
    {
        double sum = 0;
        for (int x = from; x <= to; x++)
            sum += At(name, [x]).AsNumber;
        return sum;
    }

    /// <summary>
    /// The x at which a curve of rising points reaches a value, or an end of the curve if it never does.
    /// </summary>
    public double Where(string name, double value) =>
        _curves.TryGetValue(name, out var curve)
            ? curve.Where(value)
            : throw new FormulaException($"no curve \"{name}\"{Formula.Near(name, Names)}");

    private sealed class Curve(string name)
    {
        private readonly List<(double X, Value Value, string Then)> _points = [];

        /// <summary>
        /// Results for a single number. They can be kept because a formula sees nothing but its
        /// parameters and the curves.
        /// </summary>
        private readonly Dictionary<double, Value> _worked = [];

        public Dictionary<string, Value> Words { get; } = [];
        public string[] Parameters { get; set; } = [];
        public Formula? Formula { get; set; }

        public void AddPoint(double x, Value value, string then)
        {
            if (then is not ("" or "line" or "grow" or "power" or "hold"))
                throw new FormulaException($"a curve goes on by line, grow, power or hold, not \"{then}\"");
            // Between relies on rising x to find its two points, and on unequal x to divide by
            // their distance.
            if (_points.Count > 0 && _points[^1].X >= x)
                throw new FormulaException($"the points of {name} must rise");
            _points.Add((x, value, then));
        }

        public Value At(Curves curves, IReadOnlyList<Value> given)
        {
            int takes = Formula == null ? 1 : Parameters.Length;
            if (given.Count != takes)
                throw new FormulaException($"{name} takes {takes} values, not {given.Count}");
            if (takes != 1 || given[0].Text != null)
                return Work(curves, given);
            if (_worked.TryGetValue(given[0].Number, out var known))
                return known;
            return _worked[given[0].Number] = Work(curves, given);
        }

        public double Where(double value)
        {
            const int halvings = 50;
            if (_points.Count == 0)
                throw new FormulaException($"{name} has no points to look between");
            var (low, high) = (_points[0].X, _points[^1].X);
            // Each round halves the span and keeps the answer between low and high. With points
            // (0, 0) and (10, 100) on a line, looking for 25 tries 5, then 2.5, where high stays.
            // A value above the curve leaves high at the last x; one below it brings high down to
            // the first.
            for (int i = 0; i < halvings; i++)
            {
                double middle = (low + high) / 2;
                (low, high) = Between(middle).AsNumber < value ? (middle, high) : (low, middle);
            }
            return high;
        }

        private Value Work(Curves curves, IReadOnlyList<Value> given)
        {
            if (Formula != null)
            {
                var names = new Dictionary<string, Value>();
                for (int i = 0; i < given.Count; i++)
                    names[Parameters[i]] = given[i];
                return Formula.Result(new Scope(curves, names));
            }
            if (given[0].Text is { } word)
                return Words.TryGetValue(word, out var value)
                    ? value
                    : throw new FormulaException(
                        $"{name} knows no \"{word}\"{Formula.Near(word, Words.Keys)}"
                    );
            return Between(given[0].Number);
        }

        private Value Between(double x)
        {
            // Finds the first point beyond x. 0 means that x lies before the curve, and -1 that it
            // is at or past the last point; both ends hold their value.
            int next = _points.FindIndex(p => p.X > x);
            if (next == 0)
                return _points[0].Value;
            if (next < 0)
                return _points[^1].Value;
            var (x0, value, then) = _points[next - 1];
            if (value.Text != null || then == "hold")
                return value;
            double x1 = _points[next].X,
                from = value.Number,
                to = _points[next].Value.AsNumber,
                share = (x - x0) / (x1 - x0);
            // From (1, 100) to (3, 400), x = 2 gives 200 by grow, about 240 by power and 250 by
            // line, which is also what an empty "then" means.
            return then switch
            {
                "grow" => from * Math.Pow(to / from, share),
                "power" => from * Math.Pow(to / from, Math.Log(x / x0) / Math.Log(x1 / x0)),
                _ => from + (to - from) * share,
            };
        }
    }
}
