/*
 * Runs every shown, non-blank label of a window through checks of its words, its shape and its
 * place, then compares the labels with each other for overlaps. The checks of place and overlap
 * work on the box that the letters fill, from InkOf, and not on the label's own box, which may be
 * much larger. Results are lazy, but the labels are gathered at once when Of is called.
 */
using System.Text;
using System.Text.RegularExpressions;

namespace EmberWilds.Rehearsal;

/// <summary>Checks the texts of a window: each is complete, readable, and inside its place.</summary>
public static partial class TextInspection
{
    private const float LeastSize = 12;

    /// <summary>In layout units.</summary>
    private const float Slack = 2;

    public static IEnumerable<Flaw> Of(SceneObject window)
    {
        var labels = window
            .AllBelow<Label>()
            .Where(label => Reach.IsSeen(label) && label.Text.Trim().Length > 0)
            .ToList();
        return labels
            .SelectMany(label => Words(label).Concat(Shape(label)).Concat(Place(label)))
            .Concat(Overlaps(labels));
    }

    private static IEnumerable<Flaw> Words(Label label)
    {
        string plain = Markup.Plain(label.Text);
        // Searched after the markup is taken out, so a tag found here is one that would be shown
        // as text. A left "{0}" is found the same way.
        if (Unfinished().Match(plain) is { Success: true } raw)
            yield return About(label, "raw", $"shows \"{raw.Value}\"");
        var font = label.World.Fonts[label.Style.Face];
        // Runes rather than chars, so that a character made of a surrogate pair is looked up as
        // one.
        var lacking = plain
            .EnumerateRunes()
            .Where(rune => !Rune.IsWhiteSpace(rune) && !font.Has(rune.Value))
            .ToList();
        if (lacking.Count > 0)
            yield return About(label, "glyph", $"has no glyph for {string.Concat(lacking.Distinct())}");
    }

    private static IEnumerable<Flaw> Shape(Label label)
    {
        // The scale of the object counts too: size 20 at scale 0.5 is 10 units high and too small.
        // The 0.01 below forgives rounding.
        float size = label.Style.Size * MathF.Abs(label.Object.Scale.Y);
        if (size < LeastSize - 0.01f)
            yield return About(label, "small", $"is {size:0.#} units high, less than {LeastSize}");
        if (label.IsCutShort)
            yield return About(label, "lines", $"needs more than {label.MostLines} lines");
        if (label.TextSize.X > label.Size.X + Slack)
            yield return About(
                label,
                "sideways",
                $"runs sideways: {label.TextSize.X:0} wide in {label.Size.X:0}"
            );
    }

    private static IEnumerable<Flaw> Place(Label label)
    {
        // Shrunk by the slack, so that touching an edge isn't a flaw.
        var ink = InkOf(label).Grow(new(-Slack));
        var view = label.Object.FindInParents<ScrollView>();
        if (view != null && LiesBeforeStart(ink, view))
            yield return About(label, "unreached", "lies before the start of its list");
        // Text in a scroll view may lie off the screen, since it can be scrolled into sight.
        if (view == null && !Holds(Reach.Screen(label.World), ink))
            yield return About(label, "outside", "reaches off the screen");
        // The card is the nearest bordered picture from the label upwards, short of any scroll
        // view, that contains the middle of the ink. Without one this check is skipped.
        if (CardOf(label, ink) is { } card && !Holds(Reach.BoxOf(card), ink))
            yield return About(label, "outside", $"reaches out of \"{card.Name}\"");
    }

    private static bool LiesBeforeStart(Box ink, ScrollView view)
    {
        var seen = Reach.BoxOf(view.Object);
        // Scrolling back can bring down only what lies within the offset. With the top of the view
        // at 100 and an offset of 30, ink up to 130 can be reached and ink at 140 can't.
        return view.Vertical ? ink.High.Y > seen.High.Y + view.Offset : ink.Low.X < seen.Low.X - view.Offset;
    }

    /// <summary>The picture that carries the text.</summary>
    private static SceneObject? CardOf(Label label, Box ink) =>
        Reach
            .Upwards(label.Object)
            .TakeWhile(o => o.Find<ScrollView>() == null)
            .FirstOrDefault(o =>
                o.Find<Image>()?.Picture is { } picture
                && picture.Border != default
                && Reach.BoxOf(o).Contains(ink.Middle)
            );

    private static IEnumerable<Flaw> Overlaps(List<Label> labels)
    {
        // Ink is first cut to what clipping parents let through, so text that is scrolled out of
        // sight overlaps nothing.
        var all = labels.ConvertAll(label =>
            (
                Label: label,
                Ink: InSight(label).Grow(new(-Slack / 2)),
                Layer: label.Object.FindInParents<Panel>()
            )
        );
        // Each pair is met once, and the later label gets the flaw. Labels under different panels
        // aren't compared.
        for (int i = 0; i < all.Count; i++)
        for (int j = i + 1; j < all.Count; j++)
            if (all[i].Layer == all[j].Layer && all[i].Ink.Cut(all[j].Ink).Size is { X: > 0, Y: > 0 })
                yield return About(all[j].Label, "overlap", $"lies over \"{all[i].Label.Text}\"");
    }

    private static Box InSight(Label label) =>
        Reach
            .Upwards(label.Object)
            .Where(o => o.Find<Widget>() is { Clips: true })
            .Aggregate(InkOf(label), (ink, o) => ink.Cut(Reach.BoxOf(o)));

    private static Box InkOf(Label label)
    {
        // Takes the spacing of one line off the height: size 20 with line height 1.5 leaves out 10
        // units.
        float spare = label.Style.Size * (label.Style.LineHeight - 1);
        var size = new Vector2(Math.Min(label.TextSize.X, label.Size.X), label.TextSize.Y - spare);
        // Across, the ink starts according to the pivot: 0 puts it to the right of the origin, 0.5
        // centres it. In height it is centred whatever the pivot.
        var low = new Vector2(-label.Pivot.X * size.X, -size.Y / 2);
        return new Box(low, low + size).Through(label.Object.ToWorld);
    }

    /// <summary>
    /// Two opposite corners are enough, because both boxes are upright.
    /// </summary>
    private static bool Holds(Box outer, Box inner) => outer.Contains(inner.Low) && outer.Contains(inner.High);

    private static Flaw About(Label label, string rule, string what) =>
        Flaw.At(label.Object, rule, $"(\"{label.Text}\") {what}");

    /// <summary>
    /// A gap that wasn't filled, a value such as NaN or null, the name of a type, or a sign that the markup didn't
    /// understand.
    /// </summary>
    [GeneratedRegex(
        @"\{\d+[^}]*\}|NaN|Infinity|∞|\b(System|Engine|EmberWilds)\.[A-Z]\w*|\b(null|NULL)\b|\[/?(-|[0-9A-Fa-f]{5,8}|url|key|[biu])(\]|=|$)|\[[0-9A-Fa-f]{6}|\\n"
    )]
    private static partial Regex Unfinished();
}
