/*
 * Decides which attributes a layout element may carry and whether their values have the right
 * form. Words turns short texts of names and kinds into tables, and Join merges these into one
 * table per element; the attributes that all elements have stay in a table of their own. Check
 * finds the kind of a word in the element's table or else in the common one, and tests the value
 * by that kind. Check, IsArt and WordsOf throw for an element that isn't in the table, which
 * IsElement can tell beforehand.
 */
using System.Globalization;
using Engine;

namespace ContentBuild.Interface;

/// <summary>The attributes of layout elements, and the values that they may have.</summary>
/// <remarks>docs/interface.md explains the attributes.</remarks>
public static class Vocabulary
{
    /// <summary>
    /// Words reads these names from the texts below at run time, so a renamed member must be
    /// renamed there too.
    /// </summary>
    private enum Kind
    {
        /// <summary>
        /// As the first member this is the default that IsArt gets for a word it doesn't find. With
        /// Art in this place, IsArt would say yes to unknown words.
        /// </summary>
        Text,
        YesNo,
        Number,
        Pair,

        /// <summary>One, two or four numbers.</summary>
        Four,
        Colour,
        Art,

        /// <summary>"yes" to be as large as the parent, or the distances from its edges.</summary>
        Fill,
        Font,

        /// <summary>
        /// One name from the enum that Choices holds for the attribute.
        /// </summary>
        Choice,
        Keys,
    }

    private static readonly Dictionary<string, Kind> Common = Words(
        """
        id name owner component corner touch depth showkey: Text
        key: Keys
        fill: Fill
        hidden template clip fades: YesNo
        left right top bottom width height alpha turn spin scale: Number
        size at shift: Pair
        pad: Four
        tint: Colour
        """
    );

    private static readonly Dictionary<string, Kind> Picture = Words(
        """
        art: Art
        zoom filled count frame: Number
        keep: YesNo
        paint: Colour
        pivot frames: Text
        from: Choice
        """
    );

    private static readonly Dictionary<string, Kind> Writing = Words(
        """
        text: Text
        font: Font
        align: Choice
        ink spacing pairspacing lead lines: Number
        colour: Colour
        """
    );

    private static readonly Dictionary<string, Kind> Lifted = Words(
        "veil: Number\nveilid: Text\npops manyfingers: YesNo"
    );

    /// <summary>
    /// Must stand below the tables that it joins: static fields are set in the order of the text,
    /// and a later one would still be null here. The same word may differ in kind between elements:
    /// "from" is a Choice for a Sprite but a Four for a Tween.
    /// </summary>
    private static readonly Dictionary<string, Dictionary<string, Kind>> Elements = new()
    {
        ["Window"] = Join(Picture, Lifted),
        ["Panel"] = Join(Picture, Lifted),
        ["Template"] = Picture,
        ["Sprite"] = Picture,
        ["Space"] = [],
        ["Label"] = Join(Writing, Words("grows: YesNo")),
        ["Button"] = Join(
            Picture,
            Writing,
            Words("down off: Art\nusable gleam calls last twice: YesNo\ntextshift: Pair\ncaption: Text")
        ),
        ["Bar"] = Join(Picture, Words("value: Number")),
        ["Input"] = Join(Picture, Writing, Words("hint: Text\nmost: Number")),
        ["Joystick"] = Words("reach: Number\nfollows: YesNo"),
        ["Puppet"] = Words("figure state: Text\nzoom: Number"),
        ["Row"] = Words("gap: Number\nalign: Choice\nglides: YesNo"),
        ["Column"] = Words("gap: Number\nalign: Choice\nglides: YesNo"),
        ["Grid"] = Words("columns: Number\ncell: Pair\nskip: YesNo\nfrom: Choice"),
        ["Scroll"] = Words("direction: Text\ntrack knob: Art"),
        ["Tween"] = Words("kind ease: Choice\nloop: Text\nfrom to: Four\ntime rest: Number\nplay: YesNo"),
    };

    /// <summary>
    /// The key is the attribute alone, without its element. A word of kind Choice needs an entry
    /// here, or Check throws when it looks up the enum. A Tween's "from" is a Four and so never
    /// gets this far.
    /// </summary>
    private static readonly Dictionary<string, Type> Choices = new()
    {
        ["from"] = typeof(Side),
        ["align"] = typeof(Align),
        ["kind"] = typeof(AttachedTween.Kind),
        ["ease"] = typeof(Ease),
    };

    /// <summary>Each of these attributes may hold several names.</summary>
    public static readonly string[] IdWords = ["id", "caption", "veilid"];

    public static IEnumerable<string> ElementNames => Elements.Keys;

    public static bool IsElement(string name) => Elements.ContainsKey(name);

    public static bool IsCommon(string word) => Common.ContainsKey(word);

    /// <summary>
    /// Looks only in the element's own table, which is enough while no common word is of kind Art.
    /// </summary>
    public static bool IsArt(string element, string word) =>
        Elements[element].GetValueOrDefault(word) == Kind.Art;

    public static IEnumerable<string> WordsOf(string element) => Elements[element].Keys.Concat(Common.Keys);

    /// <summary>Null when the value is right.</summary>
    public static string? Check(string element, string word, string value)
    {
        // When the first lookup fails, the second one sets the kind, so an element's own word goes
        // before a common one.
        if (!Elements[element].TryGetValue(word, out var kind) && !Common.TryGetValue(word, out kind))
            return "unknown";
        // Text and Art end in the last arm, where any value passes. A Four takes one, two or four
        // numbers, so "1 2 3" fails; "scale" takes one or two. A Font must have exactly one space:
        // with two, Split gives three pieces and the pattern fails. Theme names aren't looked up
        // here, so a colour passes only if Colour.TryParse takes the text as it stands.
        return kind switch
        {
            Kind.YesNo => value is "yes" or "no" ? null : "must be yes or no",
            Kind.Number => word == "scale" && Numbers(value, count: 2) || Numbers(value, count: 1)
                ? null
                : "must be a number",
            Kind.Pair => Numbers(value, count: 2) ? null : "must be two numbers",
            Kind.Four => Numbers(value, count: 1) || Numbers(value, count: 2) || Numbers(value, count: 4)
                ? null
                : "must be four numbers",
            Kind.Fill => value is "yes" or "no" || Numbers(value, count: 2) || Numbers(value, count: 4)
                ? null
                : "must be yes or the distances from the edges",
            Kind.Colour => Colour.TryParse(value, out _)
                ? null
                : "must be a colour like FF7A1F or one of the theme",
            Kind.Font => value.Split(' ') is [var face, var size]
            && Enum.TryParse<Face>(face, out _)
            && Numbers(size, count: 1)
                ? null
                : "must be like Black 17",
            Kind.Keys => KeyNames.Read(value) != null
                ? null
                : $"must be some of {string.Join(", ", KeyNames.All)}",
            Kind.Choice => Enum.TryParse(Choices[word], value, ignoreCase: true, out _)
                ? null
                : $"must be one of {string.Join(", ", Enum.GetNames(Choices[word])).ToLowerInvariant()}",
            _ => null,
        };
    }

    /// <summary>Whether the text has this many numbers, or a single one that stands for all of them.</summary>
    private static bool Numbers(string value, int count)
    {
        // For a count of 2, "5" and "5 7" pass while "5 6 7" fails; for a count of 1 only a single
        // number does. An empty text has no pieces and fails for both.
        string[] parts = value.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // The invariant culture makes the point the decimal sign, whatever the machine's settings
        // are.
        return (parts.Length == count || (parts.Length == 1 && count > 1))
            && parts.All(p => float.TryParse(p, CultureInfo.InvariantCulture, out _));
    }

    /// <summary>
    /// "down off: Art" gives two entries, down and off, both of kind Art. A line without exactly
    /// one colon is passed over silently, while an unknown kind or a repeated name throws. Trim
    /// removes the space after the colon and a carriage return, if the source has them. Names need
    /// single spaces between them, since a double one would add an empty name.
    /// </summary>
    private static Dictionary<string, Kind> Words(string lines) =>
        lines
            .Split('\n')
            .SelectMany(line =>
                line.Split(':') is [var names, var kind]
                    ? names.Split(' ').Select(name => (name, kind: Enum.Parse<Kind>(kind.Trim())))
                    : []
            )
            .ToDictionary(w => w.name, w => w.kind);

    /// <summary>
    /// ToDictionary throws on a repeated key, so joined tables may not share a word, even with the
    /// same kind.
    /// </summary>
    private static Dictionary<string, Kind> Join(params Dictionary<string, Kind>[] all) =>
        all.SelectMany(w => w).ToDictionary(w => w.Key, w => w.Value);
}
