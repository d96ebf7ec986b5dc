/*
 * Turns the attributes of a layout element into a Placement, and adapts a Placement for the
 * content of a scroll view. In both, null means "not given", so a missing value must not become 0
 * on the way.
 */
namespace Engine;

/// <summary>Reads the place of a widget from the attributes of a layout element.</summary>
internal static class PlacementWords
{
    public static Placement Read(LayoutElement words)
    {
        var size = words.Pair("size");
        var place = new Placement
        {
            Left = words.Number("left"),
            Right = words.Number("right"),
            Top = words.Number("top"),
            Bottom = words.Number("bottom"),
            Width = words.Number("width") ?? size?.X,
            Height = words.Number("height") ?? size?.Y,
            At = words.Pair("at"),
            Corner = words["corner"] is { } corner ? Corner(corner) : null,
            Shift = words.Pair("shift") ?? default,
            Fill = words.Yes("fill"),
            Pad = words.Four("pad"),
        };
        // Four numbers instead of yes or no replace all edge distances: 10, 20, 30, 40 give Left
        // 10, Top 20, Right 30 and Bottom 40.
        if (words["fill"] is not (null or "yes" or "no"))
        {
            var by = words.Four("fill");
            place = place with { Left = by.X, Top = by.Y, Right = by.Z, Bottom = by.W };
        }
        return place;
    }

    /// <summary>Lets the content of a scroll view begin at the view's start.</summary>
    public static Placement FromTheStart(Placement place)
    {
        if (place.At != null || place.Corner != null || (place.Bottom != null && place.Top == null))
            return place;
        if (place is { Width: null, Left: null, Right: null })
            place = place with { Left = 0, Right = 0 };
        // Without Bottom and Fill, the height no longer follows from the parent, so the content
        // can be longer than the view.
        return place with { Top = place.Top ?? 0, Bottom = null, Fill = false };
    }

    /// <summary>
    /// A direction that isn't named gives 0: "bottom" becomes 0 -1, the middle of the lower edge.
    /// </summary>
    private static Vector2 Corner(string name) =>
        new(
            name.Contains("left") ? -1
                : name.Contains("right") ? 1
                : 0,
            name.Contains("bottom") ? -1
                : name.Contains("top") ? 1
                : 0
        );
}
