/*
 * Flattens a layout until no styles, parts, copies or {placeholders} are left. The public Resolve
 * starts the recursion: the private Resolve makes the copies of an element and fills in its
 * values, One decides between part and element, UsePart puts in a part's content, and Element
 * writes the checked attributes and sends the children back to Resolve. Context carries down what
 * is known at a place, while _ids and _owners gather up over the whole walk. An instance therefore
 * serves one layout, and Owners is complete only once Resolve has returned.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;

namespace ContentBuild.Interface;

/// <summary>Turns one layout file into the form that the game loads.</summary>
internal sealed partial class LayoutResolver(
    Build build,
    Theme theme,
    string file,
    HashSet<string>? components
)
{
    /// <summary>
    /// Attributes that are used up here: Element neither checks them against the vocabulary nor
    /// writes them.
    /// </summary>
    private static readonly string[] Own =
    [
        "style",
        "ramp",
        "colours",
        "prefix",
        "repeat",
        "names",
        "if",
        "part",
        "more",
        "showkey",
    ];

    /// <summary>Layouts write {} for the prefix of a window or part, so the name of this value is empty.</summary>
    private const string Prefix = "";

    /// <summary>The first id; further ids may follow it, for the fields of other components.</summary>
    public static string? IdOf(XElement window) => window.Attribute("id")?.Value.Split(' ')[0];

    /// <summary>What is known at one place of a layout.</summary>
    private sealed record Context(
        IReadOnlyDictionary<string, string> Values,
        string File,
        int Line,
        bool InWindow,
        int Copy = 0,
        int Copies = 1
    )
    {
        /// <summary>The innermost part comes first.</summary>
        public Renaming[] Renamings { get; init; } = [];
    }

    /// <summary>
    /// The line in the window at which each id was first taken, by scope.
    /// </summary>
    private readonly Dictionary<(string Scope, string Id), int> _ids = [];
    private readonly List<string> _owners = [];

    /// <summary>The window's own component comes first.</summary>
    public IReadOnlyList<string> Owners => _owners;

    /// <summary>Null when the file is no layout.</summary>
    public XElement? Resolve(XElement source)
    {
        if (source.Name != "Window")
        {
            build.Faults.Add(file, line: 1, $"a layout begins with Window, not {source.Name}");
            return null;
        }
        // Added before the walk, so that it precedes the owners that CheckId finds in ids.
        if (source.Attribute("owner")?.Value is { } owner)
            _owners.Add(owner);
        // {} stands for the prefix attribute, or else the window's first id, or else nothing.
        var values = new Dictionary<string, string>
        {
            [Prefix] = source.Attribute("prefix")?.Value ?? IdOf(source) ?? "",
        };
        return Resolve(source, new(values, file, Line: 0, InWindow: true), scope: "").FirstOrDefault();
    }

    private static int LineOf(XElement element) => ((IXmlLineInfo)element).LineNumber;

    /// <summary>An element becomes nothing, itself, several copies, or the content of a part.</summary>
    /// <param name="scope">The row of a list; ids only have to differ within it.</param>
    private IEnumerable<XElement> Resolve(
        XElement source,
        Context context,
        string scope,
        Dictionary<string, string>? over = null
    )
    {
        // Inside a part the line stays that of the element in the window that uses it, so ids and
        // the written "line" attribute refer to the window's file.
        if (context.InWindow)
            context = context with { Line = LineOf(source) };
        var words = source.Attributes().ToDictionary(a => a.Name.LocalName, a => a.Value);
        // "over" holds attributes from the use of a part, which replace those of the part's only
        // element. A size given there also displaces that element's width and height.
        if (over?.ContainsKey("size") == true)
        {
            words.Remove("width");
            words.Remove("height");
        }
        foreach (var (word, value) in over ?? [])
            words[word] = value;
        int copies = 1;
        // A number that can't be read leaves copies at 0, so the element is left out after the
        // fault unless "at" lists several places.
        if (
            words.TryGetValue("repeat", out string? repeat)
            && !int.TryParse(PutIn(repeat, source, context), out copies)
        )
            build.Faults.Add(context.File, LineOf(source), $"repeat=\"{repeat}\" must be a number");
        // at="0 0, 0 20" makes two copies, one at each place, whatever "repeat" says.
        string[] places = words.GetValueOrDefault("at", "").Split(',', StringSplitOptions.TrimEntries);
        if (places.Length > 1)
            copies = places.Length;
        for (int i = 0; i < copies; i++)
        {
            var here = context;
            // {n} counts from 1, while Copy counts from 0. It is set for repeat="1" too, so a
            // layout with a variable count can rely on it.
            if (copies > 1 || repeat != null)
                here = context with
                {
                    Values = With(
                        context.Values,
                        "n",
                        (i + 1).ToString(CultureInfo.InvariantCulture),
                        i,
                        copies
                    ),
                    Copy = i,
                    Copies = copies,
                };
            if (places.Length > 1)
                words["at"] = places[i];
            // Placeholders are filled in before the bars are split, so a value passed in can
            // itself be a list like "a|b|c". Copy and Copies stay in the context, so elements
            // further down choose by the same copy until another repetition replaces them.
            var own = words.ToDictionary(
                w => w.Key,
                w => Choose(PutIn(w.Value, source, here), here.Copy, here.Copies)
            );
            // An empty condition counts as no, so if="{icon}" drops the element when icon is given
            // as "".
            if (own.TryGetValue("if", out string? condition) && condition is "" or "no")
                continue;
            foreach (var made in One(source, own, here, scope, i))
                yield return made;
        }
    }

    /// <summary>"a|b|c" gives each of three copies its own value.</summary>
    private static string Choose(string value, int copy, int copies) =>
        copies > 1 && value.Contains('|') && value.Split('|') is var all && all.Length == copies
            ? all[copy]
            : value;

    /// <summary>
    /// Splits the known values as well: with icon="a|b" and two copies, {icon} is a in the first
    /// and b in the second.
    /// </summary>
    private static Dictionary<string, string> With(
        IReadOnlyDictionary<string, string> values,
        string name,
        string value,
        int copy,
        int copies
    )
    {
        var all = values.ToDictionary(v => v.Key, v => Choose(v.Value, copy, copies));
        all[name] = value;
        return all;
    }

    /// <summary>
    /// Values that are put in aren't searched for braces again. An unknown name is reported and
    /// becomes "".
    /// </summary>
    private string PutIn(string text, XElement source, Context context) =>
        !text.Contains('{')
            ? text
            : BracesPattern()
                .Replace(
                    text,
                    match =>
                    {
                        if (context.Values.TryGetValue(match.Groups[1].Value, out string? value))
                            return value;
                        build.Faults.AddWithHint(
                            context.File,
                            LineOf(source),
                            $"nothing is given for {match.Value}",
                            match.Groups[1].Value,
                            context.Values.Keys
                        );
                        return "";
                    }
                );

    private IEnumerable<XElement> One(
        XElement source,
        Dictionary<string, string> words,
        Context context,
        string scope,
        int copy
    )
    {
        string name = source.Name.LocalName;
        // Removing "part" keeps UsePart from reporting it as an unknown word. If it is missing,
        // the name is null and is reported below.
        if (name == "Use")
            words.Remove("part", out name!);
        // Parts are looked up first, so a part with the name of an element replaces it.
        if (theme.Parts.TryGetValue(name ?? "", out var part))
            return UsePart(part, source, words, context, scope);
        if (name == null || !Vocabulary.IsElement(name))
        {
            build.Faults.AddWithHint(
                context.File,
                LineOf(source),
                $"no element or part \"{name}\"",
                name ?? "",
                Vocabulary.ElementNames.Concat(theme.Parts.Keys)
            );
            return [];
        }
        return [Element(name, source, words, context, scope, copy)];
    }

    /// <summary>
    /// The attributes on the part's definition are its parameters with their default values. What
    /// the use gives is sorted into those parameters, attributes for the outside of the part, and
    /// mistakes.
    /// </summary>
    private List<XElement> UsePart(
        Theme.Part part,
        XElement use,
        Dictionary<string, string> words,
        Context context,
        string scope
    )
    {
        // A copy, so the part sees the values around it but its own don't leak back to the caller.
        var values = new Dictionary<string, string>(context.Values);
        var outer = new Dictionary<string, string>();
        var content = part.Source.Elements().ToList();
        // Content that isn't exactly one element, or that has a size, needs a Panel to bear the
        // outer attributes. A single element without a size takes them itself.
        bool wraps = content.Count != 1 || part.Source.Attribute("size") != null;
        foreach (var word in part.Source.Attributes().Where(a => a.Name != "name"))
        {
            // Placeholders in a default are filled from where the part is used, as the part's own
            // values aren't complete yet.
            string value =
                words.GetValueOrDefault(word.Name.LocalName) ?? PutIn(word.Value, part.Source, context);
            values[word.Name.LocalName] = value;
            if (word.Name == "size" || (word.Name == "id" && !part.HandsIdOn))
                outer[word.Name.LocalName] = value;
        }
        // Without a prefix at the use or the part, the surrounding one stays in force.
        if ((words.GetValueOrDefault("prefix") ?? part.Source.Attribute("prefix")?.Value) is { } prefix)
            values[Prefix] = prefix;
        foreach (var (word, value) in words)
        {
            // Parameters were handled above, and the four words named here take effect elsewhere:
            // "repeat" and "if" in Resolve, "prefix" and "names" in this method.
            if (part.Source.Attribute(word) != null || word is "prefix" or "repeat" or "names" or "if")
                continue;
            if (Vocabulary.IsCommon(word) || word == "style")
                outer[word] = value;
            else
                build.Faults.AddWithHint(
                    context.File,
                    LineOf(use),
                    $"part {part.Source.Attribute("name")!.Value} has no word \"{word}\"",
                    word,
                    part.Source.Attributes().Select(a => a.Name.LocalName)
                );
        }
        var renaming = new Renaming(words.GetValueOrDefault("names", ""), values[Prefix]);
        // Faults inside the part name the part's file. The new renaming goes in front because
        // SettleIds applies them from the innermost part outwards.
        var inner = context with
        {
            Values = values,
            File = part.File,
            InWindow = false,
            Renamings = [renaming, .. context.Renamings],
        };
        // Without outer attributes no Panel is made, even for several elements.
        List<XElement> made =
            wraps && outer.Count > 0
                ? [Element("Panel", part.Source, outer, inner, scope, copy: 0)]
                : [.. content.SelectMany(child => Resolve(child, inner, scope, wraps ? null : outer))];
        // What is written inside the use goes into the first element made, but is resolved with
        // the caller's context, so its placeholders and ids are those of the caller.
        foreach (var child in use.Elements())
            made[0].Add(Resolve(child, context, scope));
        // Can only be asked once the content is resolved, because the ids go through the renaming
        // during that walk.
        foreach (string name in renaming.Unmatched)
            build.Faults.AddWithHint(
                context.File,
                LineOf(use),
                $"the part has no id \"{name}\"",
                name,
                renaming.Possible
            );
        return made;
    }

    /// <summary>
    /// Rewrites the id attributes in place. Each renaming can turn an id into none, one or several,
    /// and an attribute left without ids is removed. Only the final ids are checked for repetition.
    /// </summary>
    private void SettleIds(Dictionary<string, string> words, string scope, Context context, int line)
    {
        foreach (string word in Vocabulary.IdWords)
        {
            if (!words.TryGetValue(word, out string? written))
                continue;
            string[] ids = written.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            foreach (var renaming in context.Renamings)
                ids = [.. ids.SelectMany(renaming.Of)];
            // With more="yes", an element may repeat the id of an earlier one, to join its array of widgets
            foreach (string id in ids)
                CheckId(id, scope, context, line, words.ContainsKey("more"));
            if (ids.Length == 0)
                words.Remove(word);
            else
                words[word] = string.Join(' ', ids);
        }
        if (words.ContainsKey("veilid") && !words.ContainsKey("veil"))
            build.Faults.Add(context.File, line, "veilid needs a veil");
    }

    /// <summary>
    /// Gives the small cap that shows an element's key at one of its corners, or nothing when
    /// "showkey" is no or "key" names no key.
    /// </summary>
    private IEnumerable<XElement> KeyCap(
        Dictionary<string, string> words,
        Context context,
        string scope,
        int line
    )
    {
        // In layout units
        const int LetterWidth = 7,
            Margin = 11,
            Inset = 6;
        if (words.GetValueOrDefault("showkey", "no") is var corner && corner == "no")
            return [];
        if (!CornerPattern().IsMatch(corner))
            build.Faults.Add(
                context.File,
                line,
                $"showkey=\"{corner}\" must be a corner like top-left, or no"
            );
        // Only the first of several keys is shown.
        if (Engine.KeyNames.Read(words.GetValueOrDefault("key", "")) is not [var key, ..])
            return [];
        string text = Engine.KeyNames.Shown(key);
        // A text of three letters gives 11 + 7 * 3 = 32.
        int width = Margin + LetterWidth * text.Length;
        // The cap for Enter starts hidden and is shifted sideways by half its width. Others are
        // shifted by 6 both ways: "6 -6" at top-left, "-6 6" at bottom-right.
        bool isAnswer = key == Engine.Key.Enter;
        var cap = new XElement(
            "KeyCap",
            new XAttribute("text", Engine.KeyNames.MarkupFor(key)),
            new XAttribute("corner", corner),
            new XAttribute(
                "shift",
                isAnswer
                    ? $"{Inwards("left", "right", width / 2)} 0"
                    : $"{Inwards("left", "right", Inset)} {Inwards("bottom", "top", Inset)}"
            ),
            new XAttribute("width", width),
            new XAttribute("hidden", isAnswer ? "yes" : "no")
        );
        // The cap is made here and has no line of its own, so InWindow is switched off to keep the
        // line of its element.
        return Resolve(cap, context with { InWindow = false }, scope);

        // Gives 0 when the corner names neither side, as "top" does for left and right.
        int Inwards(string low, string high, int by) =>
            corner.Contains(low) ? by
            : corner.Contains(high) ? -by
            : 0;
    }

    private XElement Element(
        string name,
        XElement source,
        Dictionary<string, string> words,
        Context context,
        string scope,
        int copy
    )
    {
        int line = LineOf(source);
        // A size, once written, also keeps out the width and height of the style.
        bool hasSize = words.ContainsKey("size");
        var styled = words.TryGetValue("style", out string? style)
            ? theme.Style(style, context.File, line)
            : null;
        if (styled != null)
            foreach (var (word, value) in styled)
                if (!hasSize || word is not ("width" or "height"))
                    words.TryAdd(word, value);
        // Comes after the style is merged and before the id is read, so the scope below is built
        // from the renamed id.
        SettleIds(words, scope, context, line);
        string? id = words.GetValueOrDefault("id");
        CheckClass("owner", words, context, line);
        CheckClass("component", words, context, line);

        var made = new XElement(name);
        made.SetAttributeValue("line", context.Line); // the check of names reads this line
        var colours = ColoursOf(words, context, line);
        foreach (var (word, value) in words)
        {
            if (Own.Contains(word))
                continue;
            // Replaces a colour's name in the theme by its value; anything else passes unchanged
            // to the check below.
            string final = word is "colour" or "tint" or "paint"
                ? theme.Colours.GetValueOrDefault(value, value)
                : value;
            // A style's attributes count only for elements that can have them
            bool fits = Vocabulary.WordsOf(name).Contains(word);
            // An attribute that doesn't fit is passed over only while it has the style's value;
            // one written differently on the element is reported.
            if (!fits && styled != null && styled.TryGetValue(word, out string? from) && from == value)
                continue;
            if (!fits)
                build.Faults.AddWithHint(
                    context.File,
                    line,
                    $"{name} has no word \"{word}\"",
                    word,
                    Vocabulary.WordsOf(name)
                );
            else if (Vocabulary.Check(name, word, final) is { } wrong)
                build.Faults.Add(context.File, line, $"{name} {word}=\"{value}\" {wrong}");
            else if (Vocabulary.IsArt(name, word))
                final = Picture(final, colours, context, line);
            made.SetAttributeValue(word, final);
        }
        // A component or template opens a new scope for the ids below it, so that rows can repeat
        // them. The second copy of the id "row" at the top has the scope "/row.1".
        string inner =
            words.ContainsKey("component") || words.GetValueOrDefault("template") == "yes"
                ? $"{scope}/{id}.{copy}"
                : scope;
        foreach (var child in source.Elements())
        foreach (var below in Resolve(child, context, inner))
            made.Add(below);
        made.Add(KeyCap(words, context, inner, line));
        if (name == "Template")
            made.SetAttributeValue("template", "yes");
        return made;
    }

    /// <summary>
    /// Starts with the colours of the ramp and lets the pairs in "colours" replace or add to them.
    /// Null when neither is given.
    /// </summary>
    private Dictionary<string, string>? ColoursOf(Dictionary<string, string> words, Context context, int line)
    {
        Dictionary<string, string>? colours = null;
        if (words.TryGetValue("ramp", out string? ramp) && ramp.Length > 0)
        {
            if (theme.Ramps.TryGetValue(ramp, out var found))
                colours = new(found);
            else
                build.Faults.AddWithHint(context.File, line, $"no ramp \"{ramp}\"", ramp, theme.Ramps.Keys);
        }
        foreach (
            string pair in words
                .GetValueOrDefault("colours", "")
                .Split(' ', StringSplitOptions.RemoveEmptyEntries)
        )
            (colours ??= [])[pair[..pair.IndexOf(':')]] = pair[(pair.IndexOf(':') + 1)..];
        return colours;
    }

    private string Picture(string art, Dictionary<string, string>? colours, Context context, int line)
    {
        // An empty value stands for no picture, so nothing is requested.
        if (art.Length == 0)
            return "";
        // A bare name is looked up in the kit: "star" becomes "kit#star", while names with # or /
        // stay as they are.
        return build.Drawings.RequestPicture(
            art.Contains('#') || art.Contains('/') ? art : "kit#" + art,
            colours,
            context.File,
            line
        );
    }

    private void CheckId(string id, string scope, Context context, int line, bool more)
    {
        // The part of an id before a colon is an owner: "Shop:title" adds Shop once. An id that
        // begins with a colon adds none.
        if (id.IndexOf(':') is > 0 and var cut && !_owners.Contains(id[..cut]))
            _owners.Add(id[..cut]);
        // Equal ids from the same line of the window are accepted, since the copies of one element
        // or the content of one part share that line.
        if (_ids.TryAdd((scope, id), context.Line) || more || _ids[(scope, id)] == context.Line)
            return;
        build.Faults.Add(context.File, line, $"id \"{id}\" is already used in line {_ids[(scope, id)]}");
    }

    private void CheckClass(string word, Dictionary<string, string> words, Context context, int line)
    {
        // Without a built game there is no list of classes, and nothing is checked.
        if (components != null && words.TryGetValue(word, out string? name) && !components.Contains(name))
            build.Faults.AddWithHint(context.File, line, $"no component class \"{name}\"", name, components);
    }

    /// <summary>
    /// Takes a side alone or top or bottom with a side, like "left" or "top-left", but not
    /// "left-top".
    /// </summary>
    [GeneratedRegex("^((top|bottom)(-left|-right)?|left|right)$")]
    private static partial Regex CornerPattern();

    /// <summary>
    /// The name may be empty, so that {} matches and finds the prefix.
    /// </summary>
    [GeneratedRegex(@"\{(\w*)\}")]
    private static partial Regex BracesPattern();
}
