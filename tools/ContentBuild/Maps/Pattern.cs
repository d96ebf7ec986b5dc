/*
 * Fills XML patterns with values that are looked up by name through valueOf. Copy checks an
 * element's needs, fills its attributes and goes down into its children, while Each repeats its
 * content with a new inner Pattern for each place. Holes pass from Fill through Filling to Value
 * for plain names or to WorkOut for formulas. A missing value travels back up as null and drops
 * the whole attribute, whereas bad syntax throws. NamesIn tells which names an attribute uses
 * without filling it.
 */
using System.Globalization;
using System.IO.Enumeration;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using ContentBuild.Data;

namespace ContentBuild.Maps;

/// <summary>Copies XML in which names stand in {braces}, and elements have needs="conditions".</summary>
/// <param name="valueOf">Null or "" when a name has no value.</param>
internal sealed partial class Pattern(Func<string, string?> valueOf)
{
    public Curves Curves { get; init; } = new();

    /// <summary>Whether faults in the copies are reported at the lines of the pattern.</summary>
    public bool KeepsLines { get; init; }

    /// <summary>
    /// A needs attribute holds bare conditions without braces, so it is read differently from the
    /// others.
    /// </summary>
    public static IEnumerable<string> NamesIn(XAttribute attribute) =>
        attribute.Name == "needs"
            ? Conditions(attribute.Value).Select(c => NameOf(c.Groups["hole"].Value))
            : Hole().Matches(attribute.Value).SelectMany(hole => NamesIn(hole.Groups[1].Value));

    /// <summary>
    /// Quoted text is removed first, so that words in it don't count as names. The formula
    /// "=a*2+min(b,1)" gives a and b but not min, because a bracket follows it.
    /// </summary>
    private static IEnumerable<string> NamesIn(string hole) =>
        hole[0] == '='
            ? FormulaName().Matches(Quoted().Replace(hole, "")).Select(m => m.Value)
            : [NameOf(hole)];

    private static string NameOf(string hole)
    {
        hole = hole.Split('?')[0];
        return hole[(hole.IndexOf('|') + 1)..].Split('.')[0];
    }

    /// <summary>There is no copy when the element's needs aren't met, and an "each" gives several.</summary>
    public IEnumerable<XElement> Copy(XElement pattern)
    {
        if (!Wants(pattern))
            return [];
        if (pattern.Name == "each")
            return Each(pattern);
        var copy = new XElement(pattern.Name);
        if (KeepsLines)
            SceneTree.SetLine(copy, SceneTree.LineOf(pattern));
        // An attribute with a missing value is left out, but one that fills to "" stays. The needs
        // have done their work and aren't copied.
        foreach (var attribute in pattern.Attributes())
            if (attribute.Name != "needs" && Fill(attribute) is { } text)
                copy.SetAttributeValue(attribute.Name, text);
        // Only elements are copied, so text and comments in a pattern don't reach the result.
        foreach (var child in pattern.Elements())
            copy.Add(Copy(child));
        return [copy];
    }

    /// <summary>
    /// The place attribute names a value, and doesn't hold the places itself. If that value is "1
    /// 2, 3 4", the content is copied twice, with place "1 2" and i 1, then "3 4" and 2. A missing
    /// value gives no copies.
    /// </summary>
    private IEnumerable<XElement> Each(XElement each)
    {
        string[] places = Split(valueOf((string?)each.Attribute("place") ?? "") ?? "", ',');
        for (int i = 0; i < places.Length; i++)
        {
            var own = new Dictionary<string, string> { ["place"] = places[i], ["i"] = $"{i + 1}" };
            // The loop's own names hide outer ones, so in nested loops "place" and "i" are those
            // of the innermost.
            var inner = new Pattern(name => own.GetValueOrDefault(name) ?? valueOf(name))
            {
                Curves = Curves,
                KeepsLines = KeepsLines,
            };
            foreach (var made in each.Elements().SelectMany(inner.Copy))
                yield return made;
        }
    }

    /// <summary>
    /// Without needs there are no conditions, and All is true for none. Otherwise each condition
    /// must hold.
    /// </summary>
    public bool Wants(XElement element) => Conditions((string?)element.Attribute("needs") ?? "").All(Holds);

    private static IEnumerable<Match> Conditions(string needs) =>
        Split(needs, ' ')
            .Select(text =>
                Condition().Match(text) is { Success: true } condition
                    ? condition
                    : throw new FormatException($"\"{text}\" must be like x, !x, x=a|b*, x!=a or x>2")
            );

    private bool Holds(Match condition)
    {
        string? value = Value(condition.Groups["hole"].Value);
        string other = condition.Groups["other"].Value;
        // A missing value fails "=", ">" and "<" but passes "!=". With no sign, "no" and "0" count
        // as missing.
        bool holds = condition.Groups["sign"].Value switch
        {
            "" => value is not (null or "no" or "0"),
            "=" => IsOneOf(value, other),
            "!=" => !IsOneOf(value, other),
            ">" => value != null && Shapes.Number(value) > Shapes.Number(other),
            _ => value != null && Shapes.Number(value) < Shapes.Number(other),
        };
        // A leading "!" turns the result round, so "!x>2" also holds when x is missing.
        return holds != condition.Groups["not"].Success;
    }

    /// <summary>
    /// Choices are separated by bars, may contain wildcards and heed case: "wolf_a" is one of
    /// "boss|wolf*".
    /// </summary>
    private static bool IsOneOf(string? value, string choices) =>
        value != null
        && choices
            .Split('|')
            .Any(choice => FileSystemName.MatchesSimpleExpression(choice, value, ignoreCase: false));

    public string? Fill(XAttribute attribute)
    {
        try
        {
            return Fill(attribute.Value);
        }
        catch (FormatException wrong)
        {
            // Adds the attribute, so that whoever catches this can tell where in the pattern the
            // fault is.
            throw new PatternException(attribute, wrong.Message);
        }
    }

    /// <summary>Null when a value is missing.</summary>
    public string? Fill(string text)
    {
        // One missing value spoils the whole text, even if other holes in it were filled.
        bool missing = false;
        string filled = Hole()
            .Replace(
                text,
                hole =>
                {
                    string? value = Filling(hole.Groups[1].Value);
                    missing |= value == null;
                    return value ?? "";
                }
            );
        return missing ? null : filled;
    }

    /// <summary>Fills {=formula}, {name} or {name?default}.</summary>
    private string? Filling(string hole)
    {
        if (hole[0] == '=')
            return WorkOut(hole);
        // Split at the first question mark only, so a default may contain more. "{x?}" gives ""
        // rather than null, which keeps the attribute.
        string[] choices = hole.Split('?', 2);
        return Value(choices[0]) ?? choices.ElementAtOrDefault(1);
    }

    private string? WorkOut(string hole)
    {
        var names = new Dictionary<string, Value>();
        foreach (string name in NamesIn(hole))
        {
            // A formula has no defaults, so one missing name makes its result missing.
            if (Value(name) is not { } value)
                return null;
            names[name] = Data.Value.Parse(value);
        }
        try
        {
            return Formula.Of(hole[1..]).Result(new(Curves, names)).ToString();
        }
        catch (FormulaException wrong)
        {
            // Fill only catches FormatException, so a formula's fault is changed into one to get
            // its attribute added.
            throw new FormatException(wrong.Message);
        }
    }

    /// <summary>
    /// "x.2" is the second entry of x, "x.i" takes its entries in turn, and "@monsters/*|x" puts each entry in the place
    /// of the star.
    /// </summary>
    private string? Value(string hole)
    {
        int bar = hole.IndexOf('|');
        string[] name = hole[(bar + 1)..].Split('.');
        if (valueOf(name[0]) is not { Length: > 0 } value)
            return null;
        // Places contain blanks themselves, so "3 4" must stay one entry, and so must each part of
        // a list with commas. Only other texts, such as "wolf bear", are split at blanks.
        string[] entries = Split(value, Shapes.ArePlaces(value) || value.Contains(',') ? ',' : ' ');
        if (name.Length > 1)
        {
            // Entries count from 1. "i" starts again after the last, so with three entries i = 4
            // gives (4 - 1) % 3 = 0, the first. A fixed number past the end isn't wrapped and
            // counts as missing.
            int at = name[1] == "i" ? (Whole(valueOf("i") ?? "i") - 1) % entries.Length : Whole(name[1]) - 1;
            if (at >= entries.Length)
                return null;
            value = entries[at];
            entries = [value];
        }
        return bar < 0 ? value : string.Join(' ', entries.Select(e => hole[..bar].Replace("*", e)));
    }

    private static int Whole(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    private static string[] Split(string text, char at) =>
        text.Split(at, StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);

    /// <summary>
    /// At least one character must stand between the braces, so callers can look at hole[0]. An
    /// empty pair stays in the text as it is.
    /// </summary>
    [GeneratedRegex(@"\{([^}]+)\}")]
    private static partial Regex Hole();

    /// <summary>
    /// The name may contain bars and dots, as in a hole, since only "!", "=", "&lt;" and "&gt;" end
    /// it.
    /// </summary>
    [GeneratedRegex(@"^(?<not>!)?(?<hole>[^!=<>]+)(?:(?<sign>!=|[=<>])(?<other>.+))?$")]
    private static partial Regex Condition();

    [GeneratedRegex(@"\b[A-Za-z_]\w*\b(?!\s*\()")]
    private static partial Regex FormulaName();

    [GeneratedRegex("'[^']*'")]
    private static partial Regex Quoted();
}

/// <summary>
/// Being a FormatException, it is also caught by code that knows nothing of patterns.
/// </summary>
internal sealed class PatternException(XObject where, string message) : FormatException(message)
{
    public XObject Where { get; } = where;
}
