using System.Globalization;
using System.Text.RegularExpressions;
using Engine;

namespace ContentBuild.Rigs;

/// <summary>Reads how a value changes in rig files: "5" is constant, "2~3*2@30" is a wave, and "0:0 50:-20i" lists percent, value and a letter for the ease.</summary>
internal static partial class Curves
{
    /// <param name="rest">The middle of a wave that names none: the value that changes nothing, such as 1 for a scale.</param>
    public static Curve Read(string text, float rest)
    {
        if (WavePattern().Match(text) is { Success: true } wave)
        {
            float Or(int group, float other) =>
                wave.Groups[group].Success ? Number(wave.Groups[group].Value) : other;
            return Curve.Wave(
                middle: Or(group: 1, rest),
                swing: Or(group: 2, other: 0),
                times: (int)Or(group: 3, other: 1),
                peak: Or(group: 4, other: 0)
            );
        }
        return text.Contains(':')
            ? new([.. text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Select(Key)])
            : new(new CurveKey(0, Number(text)));
    }

    private static CurveKey Key(string text)
    {
        int colon = text.IndexOf(':');
        var way = text[^1] switch
        {
            'l' => Ease.Linear,
            'i' => Ease.InCubic,
            'o' => Ease.OutCubic,
            'b' => Ease.OutBack,
            'j' => Ease.Jump,
            _ => Ease.Smooth,
        };
        return new(Number(text[..colon]), Number(text[(colon + 1)..].TrimEnd('l', 'i', 'o', 'b', 'j')), way);
    }

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    [GeneratedRegex(@"^([-+]?[\d.]+)?~([-+]?[\d.]+)(?:\*(\d+))?(?:@([-+]?[\d.]+))?$")]
    private static partial Regex WavePattern();
}
