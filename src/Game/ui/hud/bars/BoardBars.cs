/*
 * Draws a band behind a ranking's text and a bar behind its lines, as long as the line's share of
 * the best value. Show measures the label, so the text must be set before the call.
 */
namespace EmberWilds;

/// <summary>The background of the ranking that a mode shows beside the fight.</summary>
public sealed class BoardBars : Component
{
    private const float LineHeight = 14.5f,
        BarHeight = 12.5f,
        Margin = 9;

    private static readonly Colour Others = Colour.Parse("F7A02B").Fade(0.45f),
        Own = Colour.Parse("2FB04A").Fade(0.6f);

    public Image band;

    [Count(9)]
    public Image[] bars;

    /// <param name="lines">A line with the value 0 has no bar.</param>
    public void Show(Label text, IReadOnlyList<BoardLine> lines)
    {
        var size = text.TextSize;
        // DefaultIfEmpty gives an empty ranking a best of 0, where Max alone would throw; the
        // whole object is then switched off.
        float best = lines.Select(line => line.Value).DefaultIfEmpty().Max(),
            top = size.Y / 2;
        Object.Active = best > 0;
        Put(band, width: size.X + 2 * Margin, height: lines.Count * LineHeight + Margin, top + Margin / 2);
        foreach (var (i, bar) in bars.Index())
        {
            // Past the end of the list this is a default line with the value 0, which switches the
            // spare bar off.
            var line = lines.ElementAtOrDefault(i);
            bar.Object.Active = line.Value > 0;
            bar.PlainColour = line.IsOwn ? Own : Others;
            // With a text 100 wide, a value of 50 against a best of 200 gives (100 + 18) * 50 /
            // 200 = 29.5. The lower limit of 1 prevents a division by zero.
            float width = (size.X + 2 * Margin) * line.Value / Math.Max(best, 1);
            Put(bar, width, BarHeight, top - i * LineHeight - (LineHeight - BarHeight) / 2);
        }
    }

    private static void Put(Widget widget, float width, float height, float top)
    {
        // Half the width cancels out, so widgets of different widths share a left edge at -Margin.
        var middle = new Vector2(width / 2 - Margin, top - height / 2);
        widget.Place = new()
        {
            At = middle,
            Width = width,
            Height = height,
        };
        widget.Object.LocalPosition = middle;
        widget.Size = new(width, height);
    }
}

public readonly record struct BoardLine(float Value, bool IsOwn = false);
