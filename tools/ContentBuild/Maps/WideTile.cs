using System.Globalization;
using System.Numerics;
using System.Text;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using SkiaSharp;

namespace ContentBuild.Maps;

/// <summary>
/// Joins copies of a floor's tile to one tile as wide as the screen. The loose marks, such as stones and cracks, get new
/// places in each copy.
/// </summary>
internal static partial class WideTile
{
    public const int Side = 512;

    private const int Across = 5,
        Down = 4;

    /// <summary>
    /// In drawing units: how far a single mark may be moved against the others of its copy, and how much its outline adds
    /// on each side.
    /// </summary>
    private const int Stray = 24,
        InkReach = 8;

    private const int LeftOut = 5;

    /// <summary>
    /// If more than this share of a mark's area lies on the mark below it, the two belong together.
    /// </summary>
    private const float SharedArea = 0.7f;

    public static Art.Box Box => new(0, 0, Across * Side, Down * Side);

    /// <summary>Shapes that lie on each other and are moved together.</summary>
    private sealed record Mark(List<XElement> Parts, SKRect Bounds)
    {
        public Vector2 Middle => new(Bounds.MidX, Bounds.MidY);
    }

    /// <param name="drawing">The parts that may be moved stand in groups of the class "loose".</param>
    /// <returns>Null when the drawing has no loose parts.</returns>
    public static string? Of(string drawing)
    {
        var root = XElement.Parse($"<svg xmlns:xlink=\"http://www.w3.org/1999/xlink\">{drawing}</svg>");
        if (!root.Descendants().Any(IsLoose))
            return null;
        var tile = root.Descendants().First(IsLoose).Parent!;
        return string.Concat(tile.Elements().Select(part => IsLoose(part) ? Strew(part) : Repeat(part)));
    }

    private static bool IsLoose(XElement element) => (string?)element.Attribute("class") == "loose";

    private static IEnumerable<(int X, int Y)> Copies =>
        from y in Enumerable.Range(0, Down)
        from x in Enumerable.Range(0, Across)
        select (x, y);

    private static string Repeat(XElement part) =>
        string.Concat(Copies.Select(copy => Moved(part, new Vector2(copy.X, copy.Y) * Side)));

    private static string Moved(XElement part, Vector2 by) =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"<g transform=\"translate({by.X:0} {by.Y:0})\">{Text(part)}</g>"
        );

    private static string Text(XElement part) => part.ToString(SaveOptions.DisableFormatting);

    private static string Strew(XElement group)
    {
        var marks = Marks(group);
        var dice = MapSite.Dice($"{marks.Count} {marks[0].Bounds}");
        var strewn = new StringBuilder();
        foreach (var copy in Copies)
        {
            var corner = new Vector2(copy.X, copy.Y) * Side;
            var shift = new Vector2(dice.Next(Side), dice.Next(Side));
            bool isMirrored = dice.Next(2) == 0;
            foreach (var mark in marks)
            {
                var stray = new Vector2(dice.Next(-Stray, Stray + 1), dice.Next(-Stray, Stray + 1));
                if (dice.Next(LeftOut) == 0)
                    continue;
                var middle = mark.Middle;
                if (isMirrored)
                    middle.X = Side - middle.X;
                middle += shift + stray;
                var at = corner + new Vector2(Wrap(middle.X, Side), Wrap(middle.Y, Side));
                foreach (
                    var seen in Seen(at, mark.Bounds.Width / 2 + InkReach, mark.Bounds.Height / 2 + InkReach)
                )
                foreach (var part in mark.Parts)
                    strewn.Append(Moved(part, seen - mark.Middle));
            }
        }
        return strewn.ToString();
    }

    private static float Wrap(float at, float length) => at - MathF.Floor(at / length) * length;

    /// <summary>If a mark reaches over an edge of the wide tile, it is also drawn at the opposite edge.</summary>
    private static IEnumerable<Vector2> Seen(Vector2 at, float halfWidth, float halfHeight)
    {
        const float Width = Across * Side,
            Height = Down * Side;
        foreach (float x in new[] { at.X, at.X - Width, at.X + Width })
        foreach (float y in new[] { at.Y, at.Y - Height, at.Y + Height })
            if (x + halfWidth > 0 && x - halfWidth < Width && y + halfHeight > 0 && y - halfHeight < Height)
                yield return new(x, y);
    }

    private static List<Mark> Marks(XElement group)
    {
        List<Mark> marks = [];
        foreach (var element in group.Elements())
        foreach (var (part, bounds) in Apart(element))
        {
            if (marks is [.., var below] && LiesOn(bounds, below.Bounds))
            {
                below.Parts.Add(part);
                continue;
            }
            marks.Add(new([part], bounds));
        }
        marks.RemoveAll(m => m.Middle is not { X: >= 0 and < Side, Y: >= 0 and < Side });
        return marks;
    }

    private static bool LiesOn(SKRect upper, SKRect lower)
    {
        var common = SKRect.Intersect(upper, lower);
        return common.Width * common.Height > SharedArea * upper.Width * upper.Height;
    }

    private static IEnumerable<(XElement Part, SKRect Bounds)> Apart(XElement element)
    {
        if ((string?)element.Attribute("d") is not { } outlines)
        {
            yield return (element, BoundsOf(element));
            yield break;
        }
        foreach (Match outline in Outline().Matches(outlines))
        {
            var part = new XElement(element);
            part.SetAttributeValue("d", outline.Value);
            using var path = SKPath.ParseSvgPathData(outline.Value);
            yield return (part, path.Bounds);
        }
    }

    private static SKRect BoundsOf(XElement round)
    {
        float Number(string name) => (float?)round.Attribute(name) ?? 0;
        float x = Number("cx"),
            y = Number("cy"),
            halfWidth = Number("rx") + Number("r"),
            halfHeight = Number("ry") + Number("r");
        return new(x - halfWidth, y - halfHeight, x + halfWidth, y + halfHeight);
    }

    [GeneratedRegex("M[^M]*")]
    private static partial Regex Outline();
}
