/*
 * Opens the windows that WindowRuns supplies and adds to the remarks how many colours their labels
 * use, with the most frequent ones first. Written yields one entry for each visible sign, so
 * grouping by colour counts signs and not labels. It only reports and sets no limit on the number
 * of colours.
 */
using EmberWilds.Rehearsal;
using Engine;

namespace Play;

/// <summary>Lists the colours of the texts in each window, except for those on buttons.</summary>
internal static class ColourRuns
{
    private const int MostShown = 8,
        ExampleLength = 14;

    public static IEnumerable<Run> All() =>
        WindowRuns.OnAllAccounts(
            (way, trial) =>
            {
                WindowRuns.Open(way, trial.Session);
                var shades = Written(way.Shown(trial.Session.World)!)
                    .GroupBy(sign => sign.Colour)
                    .OrderByDescending(same => same.Count())
                    .ToList();
                trial.Remarks.Add($"{way.Account.Name}: {shades.Count} colours");
                foreach (var shade in shades.Take(MostShown))
                    trial.Remarks.Add($"  {shade.Key} {shade.Count()} signs, as in {shade.First().Text}");
            }
        );

    private static IEnumerable<(string Colour, string Text)> Written(SceneObject window)
    {
        foreach (
            var label in Front
                .Shown<Label>(window)
                .Where(label => label.Object.FindInParents<Button>() == null)
        )
        {
            string text = Markup.Plain(label.Text).Replace('\n', ' ');
            foreach (var colour in ColoursOf(label))
                yield return (colour, text[..Math.Min(text.Length, ExampleLength)]);
        }
    }

    /// <summary>
    /// A colour set by the markup takes precedence over the label's tint, and either goes through
    /// the palette. Spaces and line breaks are left out, as they show no colour.
    /// </summary>
    private static List<string> ColoursOf(Label label)
    {
        List<string> colours = [];
        var markup = new Markup(label.Text);
        while (markup.Next(out int sign))
        {
            var shown = label.World.Interface.TextPalette.Of(markup.Look.Colour ?? label.Tint);
            if (sign > ' ')
                colours.Add($"{Part(shown.R)}{Part(shown.G)}{Part(shown.B)}");
        }
        return colours;
    }

    /// <summary>
    /// Expects 0 to 1, which gives two hex digits: 0.5 becomes 127.5, is rounded to 128 and written
    /// as "80".
    /// </summary>
    private static string Part(float value) => $"{(int)MathF.Round(value * 255):X2}";
}
